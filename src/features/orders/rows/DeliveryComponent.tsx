import { DeliveryFlag, DeliveryState } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useDeliveryArchivedStateUpdate } from "@/features/feed/swipe/useDeliveryArchivedStateUpdate";
import type { DeliveryInListFragment } from "@/features/orders/data/ordersList.generated";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useToast } from "@/shared/components/toast/useToast";
import { deliveryA11yLabel } from "@/shop/orders/status/deliveryTitle";
import { useMarkDeliveryAsDelivered } from "@/shop/orders/useMarkDeliveryAsDelivered";
import type { RowProps } from "./OrderComponent";
import { OrderSectionItemDelivery } from "./OrderSectionItemDelivery";
import { OrderSectionItemWrapper } from "./OrderSectionItemWrapper";
import { OrderSectionPastTracker } from "./OrderSectionPastTracker";
import { useRemoveRow } from "./useRemoveRow";

export function DeliveryComponent(props: RowProps<DeliveryInListFragment>) {
  const { item, yPos, onInteraction, referralSectionName } = props;
  const { id, state, deliveryFlags } = item;
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  const updateArchivedState = useDeliveryArchivedStateUpdate();
  const markDelivery = useMarkDeliveryAsDelivered();
  const removeRow = useRemoveRow();

  const row = {
    isFirstItem: yPos === 0,
    accessibilityLabel: deliveryA11yLabel(item),
    onPress() {
      onInteraction(InteractionType.DeliveryCardTapped);
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.DeliveryCardTapped,
        uiComponentId: id,
        uiComponentDescription: "delivery",
      });
      navigation.push("Delivery", { deliveryId: id, referralSectionName });
    },
  };
  if (state === DeliveryState.PAST || state === DeliveryState.ARCHIVED)
    return <OrderSectionPastTracker item={item} {...row} />;

  const archive = async () => {
    onInteraction(InteractionType.OrderEntityPress, "archive");
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.DeliveryCardArchived,
      uiComponentId: id,
    });
    // At once: it nearly always works. Otherwise the failure's toast takes its place.
    showInfo(t("OrderDetails.Order.OrderArchived"));
    if (!(await removeRow(() => updateArchivedState({ id, archived: true })))) showErrorWithNetworkCheck();
  };
  const markAsDelivered = () => {
    void markDelivery(id);
    onInteraction(InteractionType.OrderEntityPress, "mark_as_delivered");
  };
  const can = (flag: DeliveryFlag) => !!deliveryFlags?.includes(flag);
  return (
    <OrderSectionItemWrapper
      item={item}
      markAsArchived={can(DeliveryFlag.CAN_BE_ARCHIVED) ? () => void archive() : undefined}
      markAsDelivered={can(DeliveryFlag.CAN_BE_MARKED_AS_DELIVERED) ? markAsDelivered : undefined}
      {...row}
    >
      <OrderSectionItemDelivery item={item} />
    </OrderSectionItemWrapper>
  );
}
