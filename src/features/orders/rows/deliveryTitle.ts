import type { DeliveryInListFragment } from "@/features/orders/data/ordersList.generated";

type Named = Pick<DeliveryInListFragment, "customName" | "sellerName" | "name" | "tracker">;

/** What the user knows a package by. */
export const deliveryTitle = ({ customName, sellerName, name, tracker }: Named) =>
  customName || sellerName || name || tracker?.carrierInfo?.name || "";
