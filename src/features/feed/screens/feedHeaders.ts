import { type ReadonlySignal, useComputed } from "@preact/signals-react";
import type { FeedQueryQuery } from "@/features/feed/graphql/feeds.generated";
import { isShoppingEventFeedHeader } from "@/features/feed/vocabulary/headers";
import {
  getShoppingEventMediaBackgroundColorByHandle,
  MediaHandle,
} from "@/features/shopping-event/shoppingEvent";
import { isDarkColor } from "@/shared/components/images/colorTests";

/** What stands above a whole feed. */
type FeedHeaderRecord = NonNullable<NonNullable<FeedQueryQuery["feed"]>["header"]>;
export type FeedHeaderSignal = ReadonlySignal<FeedHeaderRecord | null | undefined>;

export const useHasShoppingEventHeader = (header: FeedHeaderSignal) =>
  useComputed(() => isShoppingEventFeedHeader(header.value)).value;

/** The feed's spinner on the event's colour: "bg" on a dark one, "text" on a light one. */
export function useShoppingEventColorUtils(header: FeedHeaderSignal): { spinnerColor?: "bg" | "text" } {
  const spinnerColor = useComputed(() => {
    const record = header.value;
    if (record?.__typename !== "ShoppingEventFeedHeader") return undefined;
    const color = getShoppingEventMediaBackgroundColorByHandle(
      MediaHandle.TOP_BANNER_BACKGROUND_IMAGE_APP,
      record.shoppingEvent?.media,
    );
    return color && (isDarkColor(color) ? "bg" : "text");
  }).value;
  return { spinnerColor: spinnerColor || undefined };
}
