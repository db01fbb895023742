export const deliveryIsOrder = (delivery: { type?: string | null }) => delivery.type === "order";
export const deliveryIsTracker = (delivery: { type?: string | null }) => delivery.type === "tracker";

/** A tracker has a field for its order, also while it has no order. */
export const isTracker = (item: object) => "order" in item;
