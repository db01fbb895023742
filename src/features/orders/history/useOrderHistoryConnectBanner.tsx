import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { hasExternalOrderSource, hasOrderSource } from "@/network/session/accounts";
import { Banner } from "@/shared/components/banner/Banner";

type Accounts = Parameters<typeof hasOrderSource>[0];

/** Only who has orders here, and no mailbox that brings others, is asked for one. */
export const hideConnectAccountBanner = (accounts: Accounts) =>
  !hasOrderSource(accounts) || hasExternalOrderSource(accounts);

/**
 * The header of the history. Nothing for who isn't asked: a list that has measured an empty header scrolls past what
 * comes into it.
 */
export function useOrderHistoryConnectBanner(accounts: Accounts) {
  const [isDismissed, setDismissed] = usePersistedState("orderHistoryConnectBannerDismissed", {
    defaultValue: false,
  });
  // Unknown until it is read.
  if (isDismissed !== false || hideConnectAccountBanner(accounts)) return undefined;
  return <OrderHistoryConnectBanner onDismiss={() => setDismissed(true)} />;
}

function OrderHistoryConnectBanner({ onDismiss }: { onDismiss: () => void }) {
  const { reportEvent } = useQuillet();
  const { navigateAutoImportOrders } = useNavigateAutoImportOrders();
  const reportImpression = useImpression(() => ({
    type: "order_entity_impression",
    entityId: "-1",
    entityType: OrderEntityType.OrderHistoryConnectAccountsBanner,
    yPos: -1,
  }));
  const report = (interactionType: InteractionType) => reportEvent({ type: "interaction", interactionType });
  return (
    <TrackingPixel id="OrderHistoryConnectBanner" onImpression={reportImpression}>
      <Banner
        testID="OrderHistoryConnectBanner"
        marginBottom="space-16"
        variant="secondary"
        title={t("OrderHistory.AccountSection.ConnectAccountsBanner.Title")}
        text={t("OrderHistory.AccountSection.ConnectAccountsBanner.Description")}
        iconProps={{ name: "email", color: "text-brand", wrapperColor: "bg-fill-brand-tertiary" }}
        hideChevron
        onBannerPress={() => {
          report(InteractionType.OrderHistoryConnectAccountsBannerTapped);
          navigateAutoImportOrders();
        }}
        onClose={() => {
          report(InteractionType.OrderHistoryConnectAccountsBannerDismissed);
          onDismiss();
        }}
      />
    </TrackingPixel>
  );
}
