import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { InteractionType } from "@/analytics/vocabulary";
import type { ListedNode } from "@/features/orders/data/useOrdersPages";
import { getOrderEntityInfo } from "@/features/orders/reports/getOrderEntityInfo";
import { useOrderEntityReporting } from "@/features/orders/reports/useOrderEntityReporting";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Divider } from "@/shared/components/layout/Divider";
import { OrderHistoryItemDelivery } from "./OrderHistoryItemDelivery";
import { OrderHistoryItemOrder } from "./OrderHistoryItemOrder";

/** Compact is only who, how far, and what. */
export type HistoryMode = "normal" | "compact";

/** In points. */
export const ESTIMATED_ITEM_SIZE = 65;

interface Props {
  item: ListedNode;
  /** In the list, from 0. */
  index: number;
  mode?: HistoryMode;
}

/** An order or a package in a list of all that there were. */
export function OrderHistoryItem({ item, index, mode = "normal" }: Props) {
  const navigation = useTovoNavigation();
  const { reportImpression, reportInteraction } = useOrderEntityReporting();
  const { __typename, id } = item;
  // The server can know more kinds than the app.
  if (__typename !== "Order" && __typename !== "Delivery") return null;

  const { entityStatus, ...entity } = getOrderEntityInfo(item);
  const about = { ...entity, entityStatus: entityStatus ?? "", yPos: index };
  const open = () => {
    reportInteraction({ ...about, interactionType: InteractionType.OrderHistoryItemTapped });
    if (__typename === "Order") navigation.navigate("OrderManagement", { orderId: id });
    else navigation.navigate("Delivery", { deliveryId: id });
  };
  return (
    <TrackingPixel
      id={`order-history-item-${__typename.toLowerCase()}-${id}`}
      onImpression={() => reportImpression(about)}
    >
      {item.__typename === "Order" ? (
        <OrderHistoryItemOrder order={item} mode={mode} onPress={open} />
      ) : (
        <OrderHistoryItemDelivery delivery={item} onPress={open} />
      )}
    </TrackingPixel>
  );
}

export const OrderHistoryDivider = ({ mode = "normal" }: Pick<Props, "mode">) => (
  <Divider variant="list_divider" marginVertical={mode === "normal" ? "space-16" : "space-12"} />
);

/** An item with what parts it from the one above. */
export const OrderHistoryRow = (props: Props) => (
  <>
    {props.index > 0 && <OrderHistoryDivider mode={props.mode} />}
    <OrderHistoryItem {...props} />
  </>
);
