import { isDeliveryCard, isOrderCard } from "@/features/feed/nodes/contentNodeTypes";
import type { FeedCardProps } from "@/features/feed/registry";
import { CardSize } from "@/features/feed/sizes/cardSize";
import { DeliveryCard } from "./DeliveryCard";
import { DeliveryView } from "./DeliveryView";
import { OrderCard } from "./OrderCard";
import { OrderView } from "./OrderView";

/** What the user waits for, in a feed: an order or a package, as large as the server wants it. */
export function OrderDeliveryCard({ item }: Pick<FeedCardProps<"OrderDeliveryCard">, "item">) {
  const { trackedItem, cardSize } = item;
  if (isDeliveryCard(trackedItem)) {
    const isLarge = cardSize === CardSize.L || cardSize === CardSize.XS;
    const Card = isLarge ? DeliveryView : DeliveryCard;
    return <Card item={item} delivery={trackedItem} />;
  }
  if (isOrderCard(trackedItem)) {
    const Card = cardSize === CardSize.XS ? OrderView : OrderCard;
    return <Card item={item} order={trackedItem} />;
  }
  return null;
}
