import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import { isReviewableOrder, sortReviewableLineItems } from "@/features/reviews/stars/reviewableOrder";
import { Text } from "@/shared/components/text/Text";
import { OrderSectionItemOrder } from "./OrderSectionItemOrder";
import { OrderSectionItemReviewable } from "./OrderSectionItemReviewable";
import { OrderSectionItemWrapper } from "./OrderSectionItemWrapper";
import { OrderSectionPastOrder } from "./OrderSectionPastOrder";
import { orderA11yLabel } from "./orderA11yLabel";
import { useOrderCardPressAction } from "./useOrderCardPressAction";
import { useOrderSwipeActions } from "./useOrderSwipeActions";

export interface RowProps<Item> {
  item: Item;
  yPos: number;
  onInteraction: (interactionType: InteractionType, interactionValue?: string) => void;
  referralSectionName: string;
}

export function OrderComponent(props: RowProps<OrderInListFragment>) {
  const { item, yPos, onInteraction, referralSectionName } = props;
  const { onPress } = useOrderCardPressAction({ order: item, referralSectionName });
  const { markAsArchived, markAsDelivered, canBeMarkedAsDelivered } = useOrderSwipeActions(item);
  const row = {
    isFirstItem: yPos === 0,
    accessibilityLabel: orderA11yLabel(item),
    onPress() {
      onInteraction(InteractionType.OrderEntityPress);
      onPress();
    },
  };
  if (item.displayAsPastOrder || item.archived) return <OrderSectionPastOrder item={item} {...row} />;

  const actions = {
    markAsArchived() {
      void markAsArchived();
      onInteraction(InteractionType.OrderEntityPress, "archive");
    },
    markAsDelivered: canBeMarkedAsDelivered
      ? () => {
          markAsDelivered();
          onInteraction(InteractionType.OrderEntityPress, "mark_as_delivered");
        }
      : undefined,
  };
  if (!isReviewableOrder(item) || !item.lineItems) {
    return (
      <OrderSectionItemWrapper item={item} {...row} {...actions}>
        <OrderSectionItemOrder item={item} />
      </OrderSectionItemWrapper>
    );
  }
  return (
    <OrderSectionItemWrapper
      item={{ ...item, lineItems: sortReviewableLineItems(item.lineItems) }}
      footer={<OrderSectionItemReviewable item={item} />}
      {...row}
      {...actions}
    >
      <Text variant="bodyTitleLarge" marginTop="space-8">
        {t("OrdersList.Reviewable.Title")}
      </Text>
    </OrderSectionItemWrapper>
  );
}
