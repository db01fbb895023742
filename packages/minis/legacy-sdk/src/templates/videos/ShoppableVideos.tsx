import { useMemo } from "react";
import type { ShoppableVideo } from "./CrossMerchantShoppableVideo";
import { ShoppableVideoFeed, type ShoppableVideoFeedProps } from "./ShoppableVideoFeed";

interface Props extends Pick<ShoppableVideoFeedProps<ShoppableVideo>, "ref" | "fetchMore"> {
  items: readonly ShoppableVideo[];
  rezeId: string;
}

/** One store's films, one a page, in their order. */
export function ShoppableVideos({ items, rezeId, ...feed }: Props) {
  const ofStore = useMemo(() => items.map((item) => ({ ...item, rezeId })), [items, rezeId]);
  return <ShoppableVideoFeed {...feed} items={ofStore} testID="shoppable-videos" />;
}
