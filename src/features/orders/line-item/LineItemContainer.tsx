import { ReviewableStatus } from "@app/schema";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { Box } from "@/shared/components/box/Box";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { DescriptionText } from "./DescriptionText";
import type { OrderLineItemFragment } from "./lineItem.generated";
import { ReviewButton } from "./ReviewButton";
import { useReportReviewCTAImpression } from "./useReportReviewCTAImpression";

interface Props {
  lineItem: OrderLineItemFragment;
  /** Without it the line can't be pressed. */
  onPress?: () => void;
  /** Without it there is no way to a review. */
  onReviewLineItemPress?: () => void;
}

/** One thing that was ordered: what it is, how many, what they cost, and the way to its review. */
export function LineItemContainer({ lineItem, onPress, onReviewLineItemPress }: Props) {
  const { flexDirection, maxLines } = useTextScaleSettings();
  const reportReviewCTAImpression = useReportReviewCTAImpression();
  const { image, productTitle, variantTitle, quantity, totalPrice, reviewableStatus } = lineItem;
  const isReviewable = !!reviewableStatus && reviewableStatus !== ReviewableStatus.NOT_REVIEWABLE;
  return (
    <Box gap="space-12">
      <ConditionalTouchable isListItem onPress={onPress && (() => onPress())}>
        <Box flexDirection={flexDirection} gap="space-12">
          <LineItemImage image={image} />
          <Box flexGrow={1} flexShrink={1}>
            <Text variant="bodyTitleSmall" numberOfLines={maxLines(2)}>
              {productTitle}
            </Text>
            {!!variantTitle && <DescriptionText description={variantTitle} numberOfLines={maxLines(1)} />}
            {!!quantity && quantity > 1 && (
              <DescriptionText description={t("OrderManagement.LineItemCard.Quantity", { quantity })} />
            )}
          </Box>
          {totalPrice && <Text variant="bodyTitleSmall">{formatMoneyV2(totalPrice)}</Text>}
        </Box>
      </ConditionalTouchable>
      {isReviewable && onReviewLineItemPress && (
        <TrackingPixel
          id={`review-${lineItem.id}`}
          eventData={lineItem}
          onImpression={reportReviewCTAImpression}
        >
          <ReviewButton lineItem={lineItem} onReviewLineItemPress={onReviewLineItemPress} />
        </TrackingPixel>
      )}
    </Box>
  );
}
