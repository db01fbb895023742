import { ReviewableStatus } from "@app/schema";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { ReviewButton } from "@/features/orders/line-item/ReviewButton";
import { useReportReviewCTAImpression } from "@/features/orders/line-item/useReportReviewCTAImpression";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { buttonSizeVariants } from "@/shared/components/buttons/buttonSizes";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import type { BoughtFromFragment, OrderPageLineItemFragment } from "./orderContents.generated";
import { useBuyAgain } from "./useBuyAgain";
import { useResponsiveValues } from "./useResponsiveValues";

interface Props {
  lineItem: OrderPageLineItemFragment;
  orderId: string;
  reze: BoughtFromFragment | null | undefined;
}

/** What can be done with something that has come: buy it again, and review it. */
export function LineItemButtons({ lineItem, orderId, reze }: Props) {
  const navigation = useTovoNavigation();
  const { getPageType } = useCurrentPageData();
  const reportReviewCTAImpression = useReportReviewCTAImpression();
  const { flexDirection } = useResponsiveValues();
  const { canBuyAgain, isLoading, isStarting, buyAgain } = useBuyAgain(lineItem, reze);
  const { id: lineItemId, reviewableStatus } = lineItem;
  const isReviewable = !!reviewableStatus && reviewableStatus !== ReviewableStatus.NOT_REVIEWABLE;
  if (isLoading) return <LineItemButtonsPlaceholder />;
  if (!canBuyAgain && !isReviewable) return null;

  const review = () =>
    navigation.navigate("Modals", {
      screen: "ReviewLineItem",
      params: { orderId, lineItemId, entryPointType: "organic", referralType: getPageType() },
    });
  // Beside each other both are as wide.
  const place = flexDirection === "row" ? { flex: 1 } : undefined;
  return (
    <Box flexDirection={flexDirection} gap="space-12">
      {canBuyAgain && (
        <Box {...place}>
          <Button
            variant="tertiary"
            text={t("OrderManagement.LineItemCard.BuyAgain")}
            loading={isStarting}
            onPress={() => void buyAgain()}
          />
        </Box>
      )}
      {isReviewable && (
        <Box {...place}>
          <TrackingPixel
            id={`review-${lineItemId}`}
            eventData={lineItem}
            onImpression={reportReviewCTAImpression}
          >
            <ReviewButton lineItem={lineItem} onReviewLineItemPress={review} />
          </TrackingPixel>
        </Box>
      )}
    </Box>
  );
}

/** While it isn't known how the store sells. */
function LineItemButtonsPlaceholder() {
  const { flexDirection } = useResponsiveValues();
  const button = (
    <PlaceholderBox
      borderRadius="radius-8"
      height={buttonSizeVariants.m.minHeight}
      {...(flexDirection === "row" && { flex: 1 })}
    />
  );
  return (
    <Box testID="LINE_ITEM_BUTTONS_PLACEHOLDER" flexDirection={flexDirection} gap="space-12">
      {button}
      {button}
    </Box>
  );
}
