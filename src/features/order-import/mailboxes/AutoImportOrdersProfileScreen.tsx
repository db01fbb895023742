import { useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { PageType } from "@/core/currentPage/pageType";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { useSafeAddGmailAccount } from "@/features/order-import/gmail/useSafeAddGmailAccount";
import { useAddOutlookAccount } from "@/features/order-import/outlook/useAddOutlookAccount";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAlert } from "@/shared/components/alert/useAlert";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { VStack } from "@/shared/components/layout/Stack";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { useToast } from "@/shared/components/toast/useToast";
import { AccountCard } from "./AccountCard";
import { AutoImportSectionCard } from "./AutoImportSectionCard";
import { accountCardTypeOf } from "./accountCardTypes";
import { ConnectButton, type ConnectButtonDescriptor } from "./ConnectButton";
import { type ConnectedAccount, emailOf, hasLapsed, sortConnectedAccounts } from "./connectedAccounts";
import { EmailAccountTrustBanner } from "./EmailAccountTrustBanner";
import { getRemoveAccountAlertConfirmation } from "./getRemoveAccountAlertConfirmation";
import { InStorePurchasesRow } from "./InStorePurchasesRow";
import { useAutoImportOrdersQuery } from "./useAutoImportOrdersQuery";
import { useRemoveAccount } from "./useRemoveAccount";
import { useSafeReconnectAccount } from "./useSafeReconnectAccount";
import { useShowRedirectAlertMsg } from "./useShowRedirectAlertMsg";

interface Props {
  route: { params?: { redirectErrorType?: string } };
}

const textOf = (name: string) => t(`ProgressiveOnboarding.AutoImportOrdersProfile.${name}`);

/** The accounts from which the user's orders come, and the ways to connect more. */
export function AutoImportOrdersProfileScreen({ route: { params } }: Props) {
  useShowRedirectAlertMsg(params?.redirectErrorType);
  const { data, accounts, error, refetch } = useAutoImportOrdersQuery();
  return (
    <ScrollableLayout
      screenName={PageType.AccountSettings}
      headerOptions={{ title: textOf("Title") }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"], gap: Spacing["space-32"] }}
      loading={!data && !error}
      LoadingComponent={<FullscreenSpinner />}
    >
      {data ? <Accounts accounts={accounts} /> : <QueryErrorView refetch={refetch} />}
    </ScrollableLayout>
  );
}

function Accounts({ accounts }: { accounts: readonly ConnectedAccount[] }) {
  const navigation = useTovoNavigation();
  const openInAppLink = useOpenInAppLink();
  const safeAddGmailAccount = useSafeAddGmailAccount();
  const addOutlookAccount = useAddOutlookAccount();
  const safeReconnectAccount = useSafeReconnectAccount();
  /** One at a time: each opens a page of its provider. */
  const [busy, setBusy] = useState<string>();
  // Those that came with an order's status page have no address.
  const shown = sortConnectedAccounts(accounts).filter(emailOf);

  const connect = async (id: string, task: () => Promise<unknown>) => {
    setBusy(id);
    await task();
    setBusy(undefined);
  };
  const buttons: ConnectButtonDescriptor[] = [
    {
      name: "gmail",
      title: textOf("ConnectGmailCTA"),
      icon: "google-logo-colored",
      onPress: () => connect("gmail", safeAddGmailAccount),
    },
    {
      name: "outlook",
      title: textOf("ConnectOutlookCTA"),
      icon: "outlook-logo",
      onPress: () => connect("outlook", addOutlookAccount),
    },
  ];

  return (
    <>
      {shown.length > 0 && (
        <VStack>
          <Text variant="subtitle" accessibilityRole="header" marginBottom="space-8">
            {textOf("Accounts")}
          </Text>
          {shown.map((account, index) => (
            <ConnectedAccountRow
              key={account.id}
              account={account}
              bordered={index > 0}
              isReconnecting={busy === account.id}
              isDisabled={busy !== undefined && busy !== account.id}
              onReconnect={() => connect(account.id, () => safeReconnectAccount(account))}
            />
          ))}
        </VStack>
      )}
      <AutoImportSectionCard
        title={textOf(shown.some(isMailbox) ? "ConnectMoreTitle" : "ConnectTitle")}
        subtitle={textOf("ConnectSubtitle")}
        buttons={buttons.map((button) => ({
          ...button,
          isLoading: busy === button.name,
          isDisabled: busy !== undefined && busy !== button.name,
        }))}
        footer={
          <EmailAccountTrustBanner onPressLink={() => void openInAppLink(EXTERNAL_LINKS.TRACK_ORDERS)} />
        }
      />
      <VStack>
        <InStorePurchasesRow onInStorePurchasePress={() => navigation.navigate("Account.InStorePurchases")} />
      </VStack>
    </>
  );
}

const isMailbox = (account: ConnectedAccount) => accountCardTypeOf(account).name !== "tovo";

interface RowProps {
  account: ConnectedAccount;
  bordered: boolean;
  isReconnecting: boolean;
  isDisabled: boolean;
  onReconnect: () => void;
}

function ConnectedAccountRow({ account, bordered, isReconnecting, isDisabled, onReconnect }: RowProps) {
  const { showAlert } = useAlert();
  const { reportEvent } = useQuillet();
  const toast = useToast();
  const removeAccount = useRemoveAccount();
  const [isRemoving, setRemoving] = useState(false);
  const cardType = accountCardTypeOf(account);
  const actions = {
    toast,
    removeAccount: (removed: ConnectedAccount) => {
      setRemoving(true);
      return removeAccount(removed).finally(() => setRemoving(false));
    },
  };
  const remove = () => showAlert(getRemoveAccountAlertConfirmation(account, actions, reportEvent));
  return (
    <>
      <AccountCard
        cardType={cardType}
        email={emailOf(account)}
        bordered={bordered}
        // The user signs in with the primary one.
        onRemove={account.primary ? undefined : remove}
        isRemoving={isRemoving}
        onRemoveTestId={`remove_account_${cardType.name}`}
      />
      {hasLapsed(account) && (
        <ConnectButton
          isDisabled={isDisabled}
          button={{
            name: cardType.name,
            title: cardType.reconnectText,
            icon: cardType.iconName,
            isLoading: isReconnecting,
            onPress: onReconnect,
          }}
        />
      )}
    </>
  );
}
