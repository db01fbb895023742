import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

/** What to do about a variant that is gone. */
export function SoldOutButtonDescriptor({ isFavorite }: { isFavorite: boolean }) {
  const { soldOutVariantViewed } = useProductDetailsReportingProvider();
  const { isAccessibleFontScale, scaledDimension } = useTextScaleSettings();
  const text = isFavorite ? "TitleFavorited" : "Title";
  return (
    <TrackingPixel id="sold-out-button-descriptor" onImpression={soldOutVariantViewed}>
      <Box
        flexDirection={isAccessibleFontScale ? "column" : "row"}
        alignItems={isAccessibleFontScale ? "center" : "flex-start"}
        justifyContent="center"
        gap="space-8"
      >
        {/* In the middle of the first line. */}
        <Box style={{ marginTop: scaledDimension(2) }}>
          <Icon name="about" sizeInPixels={scaledDimension(12)} color="text-secondary" />
        </Box>
        <Text variant="caption" color="text-secondary" flexShrink={1}>
          {t(`Products.SoldOutButtonDescriptor.${text}`)}
        </Text>
      </Box>
    </TrackingPixel>
  );
}
