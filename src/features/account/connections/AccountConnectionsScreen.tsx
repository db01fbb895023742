import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { SectionNotLoaded } from "@/features/account/page/SectionNotLoaded";
import { sortConnectedAccounts } from "@/features/order-import/mailboxes/connectedAccounts";
import { InStorePurchasesRow } from "@/features/order-import/mailboxes/InStorePurchasesRow";
import { useAutoImportOrdersQuery } from "@/features/order-import/mailboxes/useAutoImportOrdersQuery";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { isGmail, isOutlook } from "@/network/session/accounts";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { VStack } from "@/shared/components/layout/Stack";
import { Spacing } from "@/shared/components/theme/sizes";
import { AccountConnectionsView } from "./AccountConnectionsView";
import { ConnectionScreenRowPlaceholder } from "./ConnectionScreenRowPlaceholder";
import { mailboxKinds } from "./clientCopy";
import { useAvailableConnections, useEstablishedConnections } from "./connectionLists";

/** The mailboxes, services and minis that are connected with the user's account. */
export function AccountConnectionsScreen() {
  const navigation = useTovoNavigation();
  const mailboxes = useAutoImportOrdersQuery();
  const established = useEstablishedConnections();
  const available = useAvailableConnections();
  const queries = [mailboxes, established, available];
  // Together, so that nothing moves under a finger.
  const missing = queries.filter(({ data }) => !data);
  const refetch = () => {
    for (const query of missing) query.refetch().catch(() => undefined);
  };

  return (
    <ScrollableLayout
      screenName={PageType.AccountSettings}
      headerOptions={{ title: t("AccountV2.Settings.ConnectionsView.Title") }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"] }}
      loading={missing.some(({ error }) => !error)}
      LoadingComponent={<ConnectionScreenRowPlaceholder />}
    >
      {missing.length === queries.length ? (
        <QueryErrorView refetch={refetch} />
      ) : (
        <VStack gap="space-24">
          <AccountConnectionsView
            establishedAccounts={sortConnectedAccounts(mailboxes.accounts).filter(
              (account) => isGmail(account) || isOutlook(account),
            )}
            establishedConnections={established.connections}
            availableAccounts={mailboxKinds}
            availableConnections={available.connections}
            onConnect={(handle) => navigation.navigate("Account.ConnectPartner", { handle })}
          />
          {missing.length > 0 && <SectionNotLoaded refetch={refetch} />}
          <VStack>
            <InStorePurchasesRow
              onInStorePurchasePress={() => navigation.navigate("Account.InStorePurchases")}
            />
          </VStack>
        </VStack>
      )}
    </ScrollableLayout>
  );
}
