import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { PromotionLineFragment } from "./promotions.generated";
import { textLook } from "./textLook";
import { useReportPromotionImpression } from "./useReportPromotionImpression";

interface Props
  extends Partial<Pick<PromotionLineFragment, "primaryText" | "secondaryText" | "displayHints">> {
  handle?: string;
  componentId?: string;
  testID?: string;
}

/** A promotion in one line. */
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
      <HStack
        testID={testID}
        alignItems="center"
        justifyContent="center"
        gap="space-4"
        paddingTop="space-12"
        paddingHorizontal="screen-margin"
      >
        {primaryText && (
          <Text
            numberOfLines={1}
            flexShrink={1}
            {...textLook(displayHints?.primaryText, { variant: "bodyTitleSmall", color: "text-brand" })}
          >
            {primaryText}
          </Text>
        )}
        {secondaryText && (
          <Text
            numberOfLines={1}
            flexShrink={1}
            {...textLook(displayHints?.secondaryText, { variant: "bodySmall", color: "text-tertiary" })}
          >
            {secondaryText}
          </Text>
        )}
      </HStack>
    </TrackingPixel>
  );
}
