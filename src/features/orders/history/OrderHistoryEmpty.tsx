import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { Box } from "@/shared/components/box/Box";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { PackagePicture } from "@/shop/orders/PackagePicture";

export function OrderHistoryEmpty() {
  const { reportEvent } = useQuillet();
  const { navigateAutoImportOrders } = useNavigateAutoImportOrders();
  const reportImpression = useImpression(() => ({
    type: "order_entity_impression",
    entityId: "-1",
    entityType: OrderEntityType.Order,
    sectionId: "OrderHistoryEmpty",
    yPos: -1,
  }));
  return (
    <Box testID="OrderHistoryEmpty" flexGrow={1} justifyContent="center">
      <TrackingPixel id="OrderHistoryEmpty" onImpression={reportImpression}>
        <EmptyState
          image={<PackagePicture size={96} borderRadius="radius-20" />}
          title={t("OrderHistory.NoOrders.Title")}
          description={t("OrderHistory.NoOrders.Description")}
          ctaLabel={t("OrderHistory.NoOrders.Actions.ConnectAccounts")}
          onCtaPress={() => {
            const interactionType = InteractionType.OrderHistoryEmptyConnectAccountsTapped;
            reportEvent({ type: "interaction", interactionType });
            navigateAutoImportOrders();
          }}
        />
      </TrackingPixel>
    </Box>
  );
}
