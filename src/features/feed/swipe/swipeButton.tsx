import { DeliveryFlag, SwipeActionKind } from "@app/schema";
import {
  isDeliveryCard,
  isFeedOrderDeliveryCard,
  isFeedThreadCard,
} from "@/features/feed/nodes/contentNodeTypes";
import type { TrackedDelivery } from "@/features/feed/serverTypes";
import type { ContentNode, FeedSection } from "@/features/feed/types";
import { hasArrived } from "@/shop/orders/status/deliveryStatus";
import { DeleteThreadButton } from "./DeleteThreadButton";
import { ArchiveDeliveryButton, MarkAsDeliveredButton } from "./DeliverySwipeButtons";

/** What the actions of a section act on. */
export const subjectItem = (section: FeedSection): ContentNode | undefined =>
  section.__typename === "SingleSection" ? section.item : section.items.nodes?.[0];

/** The button for an action that the server offers, unless it makes no sense for the item now. */
export function swipeButton(kind: string, section: FeedSection) {
  const item = subjectItem(section);
  const delivery =
    isFeedOrderDeliveryCard(item) && isDeliveryCard(item.trackedItem) ? item.trackedItem : null;

  switch (kind) {
    case SwipeActionKind.DELIVERY_ARCHIVE:
      if (!delivery?.deliveryFlags?.includes(DeliveryFlag.CAN_BE_ARCHIVED)) return undefined;
      return <ArchiveDeliveryButton key={kind} section={section} delivery={delivery} />;
    case SwipeActionKind.DELIVERY_MARK_AS_DELIVERED:
      if (!delivery || !canBeMarkedAsDelivered(delivery)) return undefined;
      return <MarkAsDeliveredButton key={kind} section={section} delivery={delivery} />;
    case SwipeActionKind.THREAD_DELETE:
      if (!isFeedThreadCard(item) || !item.conversation) return undefined;
      return <DeleteThreadButton key={kind} section={section} conversationId={item.conversation.id} />;
    default:
      return undefined;
  }
}

const canBeMarkedAsDelivered = ({ status, deliveryFlags }: TrackedDelivery) =>
  !hasArrived(status) && !!deliveryFlags?.includes(DeliveryFlag.CAN_BE_MARKED_AS_DELIVERED);
