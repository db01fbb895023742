import { isThisYear } from "date-fns/isThisYear";
import { parseISO } from "date-fns/parseISO";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { OrderTrackingCondensedImageCollage } from "@/features/orders/cards/OrderTrackingCondensedView";
import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import { imagesFromLineItems } from "@/features/orders/rows/lineItemImages";
import { ReviewStarsInput } from "@/features/reviews/stars/ReviewStarsInput";
import { useReviewableOrder } from "@/features/reviews/stars/useReviewableOrder";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { formatDay, MMM_d, MMM_d_comma_yyyy } from "@/shop/orders/status/datePatterns";
import { getRefundDisplayPrice } from "@/shop/orders/status/orderStatus";
import { formatHistoryStatus } from "./formatHistoryStatus";
import type { HistoryMode } from "./OrderHistoryItem";

interface Props {
  order: OrderInListFragment;
  mode: HistoryMode;
  onPress: () => void;
}

export function OrderHistoryItemOrder({ order, mode, onPress }: Props) {
  const { reze, displayStatus, lineItems, createdAt } = order;
  const isNormal = mode === "normal";
  return (
    <VStack gap="space-8">
      <Touchable isListItem accessibilityRole="button" testID="OrderHistoryItemOrder" onPress={onPress}>
        <HStack gap="space-12" justifyContent="space-between">
          <VStack flex={1} gap="space-8">
            <HStack testID="OrderHistoryItemHeader" alignItems="center" gap="card-row-gutter">
              <MerchantAvatar size="s" rezeName={reze?.name ?? ""} image={reze?.visualTheme?.logoImage} />
              <Box flex={1}>
                <Text testID="OrderHistoryItemRezeName" variant="bodyTitleSmall" numberOfLines={1}>
                  {reze?.name ?? order.name}
                </Text>
                {displayStatus && (
                  <Text
                    testID="OrderHistoryItemStatus"
                    variant="caption"
                    color="text-tertiary"
                    numberOfLines={1}
                  >
                    {formatHistoryStatus(displayStatus)}
                  </Text>
                )}
              </Box>
            </HStack>
            {isNormal && <OrderHistoryInformationPrice order={order} />}
          </VStack>
          <VStack alignItems="flex-end" justifyContent="space-between" gap="space-8">
            <OrderTrackingCondensedImageCollage images={imagesFromLineItems(lineItems?.nodes)} />
            {isNormal && createdAt && (
              <Text testID="OrderHistoryPlaced" variant="caption" color="text-tertiary">
                {formatCreatedAt(createdAt)}
              </Text>
            )}
          </VStack>
        </HStack>
      </Touchable>
      {/* Beside what opens the order: stars take the finger themselves. */}
      {isNormal && <OrderHistoryReview order={order} />}
    </VStack>
  );
}

/** How many things an order had, and what they cost; after a refund also what they cost before. */
function OrderHistoryInformationPrice({ order }: { order: OrderInListFragment }) {
  const { totalItemCount, effectiveTotalPrice } = order;
  const priceBefore = getRefundDisplayPrice(order);
  const known = [
    !!totalItemCount && t("OrderHistory.InformationPrice.Items", { count: totalItemCount }),
    effectiveTotalPrice && formatMoneyV2(effectiveTotalPrice),
  ].filter(Boolean);
  if (!known.length) return null;
  return (
    <HStack testID="OrderHistoryInformationPrice">
      <Box
        paddingHorizontal="space-8"
        paddingVertical="space-2"
        borderRadius="radius-max"
        backgroundColor="bg-fill-secondary"
      >
        <Text variant="captionBold">
          {known.join(" · ")}
          {priceBefore && " "}
          {priceBefore && (
            <Text variant="caption" textDecorationLine="line-through">
              {formatMoneyV2(priceBefore)}
            </Text>
          )}
        </Text>
      </Box>
    </HStack>
  );
}

function OrderHistoryReview({ order: { id, lineItems } }: { order: OrderInListFragment }) {
  const { rating, itemToReview, onReviewPress } = useReviewableOrder(id, lineItems, "order_history");
  return (
    itemToReview && (
      // The stars bring their own room.
      <Box marginVertical="-space-8">
        <ReviewStarsInput value={rating} onChange={(picked) => onReviewPress(itemToReview.id, picked)} />
      </Box>
    )
  );
}

const formatCreatedAt = (createdAt: string) =>
  formatDay(createdAt, isThisYear(parseISO(createdAt.slice(0, 10))) ? MMM_d : MMM_d_comma_yyyy);
