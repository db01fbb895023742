import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { Text } from "@/shared/components/text/Text";

/** Tells who hesitates that little is left. */
export function LowStockDetails() {
  const { lowStockIndicatorViewed } = useProductDetailsReportingProvider();
  return (
    <TrackingPixel id="PDP-LOW-STOCK-INDICATOR" onImpression={() => lowStockIndicatorViewed()}>
      <Text variant="bodyTitleSmall" textAlign="left">
        {t("Products.LowStockQuantity.TitlePrimary")}{" "}
        <Text variant="bodySmall">{t("Products.LowStockQuantity.TitleSecondary")}</Text>
      </Text>
    </TrackingPixel>
  );
}
