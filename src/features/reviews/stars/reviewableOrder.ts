import { ReviewableStatus } from "@app/schema";

interface LineItem {
  id: string;
  reviewableStatus: ReviewableStatus | null;
}
interface LineItems {
  nodes: readonly LineItem[];
}

const isOpen = ({ reviewableStatus }: LineItem) => reviewableStatus === ReviewableStatus.REVIEWABLE;

/** Whether there is something left to review, and nothing that hasn't come yet. */
export function isReviewableOrder({ lineItems }: { lineItems: LineItems | null | undefined }): boolean {
  const nodes = lineItems?.nodes ?? [];
  return (
    nodes.some(isOpen) &&
    nodes.every((item) => isOpen(item) || item.reviewableStatus === ReviewableStatus.REVIEWED)
  );
}

/** Begins with the item to review; the others keep their order. */
export function sortReviewableLineItems<Items extends LineItems>(lineItems: Items): Items {
  const first = lineItems.nodes.findIndex(isOpen);
  if (first < 0) return lineItems;
  return { ...lineItems, nodes: [...lineItems.nodes.slice(first), ...lineItems.nodes.slice(0, first)] };
}

/** The star under the finger, from 1 to `stars`, also for a finger that has left them. */
export function ratingAt(x: number, width: number, stars: number): number {
  "worklet";
  return width > 0 ? Math.min(stars, Math.max(1, Math.floor((x / width) * stars) + 1)) : 1;
}
