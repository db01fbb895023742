import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { PromotionLineFragment } from "./promotions.generated";
import { textLook } from "./textLook";
import { useReportPromotionImpression } from "./useReportPromotionImpression";

interface Props
  extends Partial<Pick<PromotionLineFragment, "primaryText" | "secondaryText" | "displayHints">> {
  handle?: string;
  componentId?: string;
  testID?: string;
}

/** A promotion in one line. It is not for pressing. */
export function PromotionsInlineBanner({
  primaryText,
  secondaryText,
  displayHints,
  handle,
  componentId,
  testID = "PROMOTIONS_INLINE_BANNER",
}: Props) {
  const { reportEvent, page } = useQuillet();
  const reportImpression = useReportPromotionImpression();
  // Very large texts stand below each other, in full.
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  const numberOfLines = isAccessibleFontScale ? undefined : 1;
  const reportSeen = () => {
    reportEvent({
      type: "entity_card_impression",
      entityId: handle ?? "unknown",
      sectionId: "PromotionsInlineBanner",
      entityType: EntityType.PromotionInlineBanner,
      yPos: 0,
    });
    reportImpression({
      promotionHandle: handle ?? "unknown",
      componentId: componentId ?? EntityType.PromotionInlineBanner,
      screenName: page.getPageType() ?? "unknown",
    });
  };
  if (!primaryText && !secondaryText) return null;
  return (
    <TrackingPixel id={`promotion_${handle || "unknown"}`} onImpression={reportSeen}>
      <Box
        testID={testID}
        flexDirection={flexDirection}
        alignItems="center"
        justifyContent="center"
        gap="space-4"
        paddingTop="space-12"
        paddingHorizontal="screen-margin"
      >
        {primaryText && (
          <Text
            numberOfLines={numberOfLines}
            textAlign="center"
            flexShrink={1}
            {...textLook(displayHints?.primaryText, { variant: "bodyTitleSmall", color: "text-brand" })}
          >
            {primaryText}
          </Text>
        )}
        {secondaryText && (
          <Text
            numberOfLines={numberOfLines}
            textAlign="center"
            flexShrink={1}
            {...textLook(displayHints?.secondaryText, { variant: "bodySmall", color: "text-tertiary" })}
          >
            {secondaryText}
          </Text>
        )}
      </Box>
    </TrackingPixel>
  );
}
