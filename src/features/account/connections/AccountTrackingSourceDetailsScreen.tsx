import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import {
  type ConnectedAccount,
  emailOf,
  hasLapsed,
} from "@/features/order-import/mailboxes/connectedAccounts";
import { useAutoImportOrdersQuery } from "@/features/order-import/mailboxes/useAutoImportOrdersQuery";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { BenefitRow } from "./BenefitRow";
import { ClientLogo } from "./ClientLogo";
import { ConnectionsSection } from "./ConnectionsSection";
import { ConnectionVisual } from "./ConnectionVisual";
import { getClientTrackingSourceCopy } from "./clientCopy";
import { DataRow } from "./DataRow";
import { dateOf } from "./dateOf";
import { NothingConnected } from "./NothingConnected";
import { useTrackingSourceActions } from "./useTrackingSourceActions";

const textOf = (name: string) => t(`Account.AccountConnections.Details.${name}`);

interface Props {
  route: { params: { accountId: string } };
}

/** A connected mailbox: what the app does with it, and the ways to reconnect and to disconnect it. */
export function AccountTrackingSourceDetailsScreen({ route: { params } }: Props) {
  const query = useAutoImportOrdersQuery();
  // What was just taken away stays until the screen has gone.
  const account = useDataOnError(
    query.accounts.find(({ id }) => id === params.accountId),
    undefined,
  );
  return (
    <ScrollableLayout
      screenName={PageType.AccountSettings}
      headerOptions={{ title: getClientTrackingSourceCopy(account?.__typename)?.clientName ?? "" }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"] }}
      loading={!query.data && !query.error}
      LoadingComponent={<FullscreenSpinner />}
    >
      {account ? <Details account={account} /> : <NothingConnected {...query} />}
    </ScrollableLayout>
  );
}

function Details({ account }: { account: ConnectedAccount }) {
  const { busyWith, reconnect, disconnect } = useTrackingSourceActions(account);
  const copy = getClientTrackingSourceCopy(account.__typename);
  const connectedAt = "connectedAt" in account ? account.connectedAt : undefined;
  const isReadable = "authenticated" in account && account.authenticated !== false;
  if (!copy) return null;

  return (
    <VStack gap="space-32">
      <ConnectionVisual arc size={56} disconnected={!isReadable}>
        <ClientLogo clientName={copy.clientName} size="xxl" />
      </ConnectionVisual>
      <VStack gap="space-12">
        <DataRow label={textOf("Email")} value={emailOf(account)} />
        {connectedAt && <DataRow label={textOf("ConnectedOnDate")} value={dateOf(connectedAt)} />}
      </VStack>
      <ConnectionsSection title={textOf("TovoCan")}>
        <BenefitRow icon="order" text={copy.tovoCan.capabilityOne} />
      </ConnectionsSection>
      <ConnectionsSection title={textOf("HowItWorks")}>
        <Text variant="bodySmall" color="text-secondary">
          {copy.howItWorks.description}
        </Text>
      </ConnectionsSection>
      <VStack gap="space-8">
        {hasLapsed(account) && (
          <Button
            size="l"
            text={t("Account.AccountConnections.ReconnectCTA")}
            loading={busyWith === "reconnect"}
            disabled={busyWith === "disconnect"}
            onPress={reconnect}
          />
        )}
        {isReadable && !account.primary && (
          <Button
            size="l"
            variant="outlined-dangerous"
            text={t("Account.AccountConnections.Details.TrackingSource.Removal.Destructive")}
            loading={busyWith === "disconnect"}
            disabled={busyWith === "reconnect"}
            onPress={disconnect}
          />
        )}
        {account.primary && (
          <Text variant="caption" color="text-tertiary" textAlign="center">
            {textOf("TrackingSource.Primary")}
          </Text>
        )}
      </VStack>
    </VStack>
  );
}
