import { useMemo } from "react";
import { useMinisParams } from "../../hooks/MinisParamsProvider";
import { sortInitialItems } from "../sortInitialItems";
import type { ShoppableVideo } from "./CrossMerchantShoppableVideo";
import { ShoppableVideoFeed, type ShoppableVideoFeedProps } from "./ShoppableVideoFeed";

/** Films of many stores, one a page. The one that the shopper pressed comes first. */
export function CrossMerchantShoppableVideos<Item extends ShoppableVideo>({
  items,
  ...feed
}: Omit<ShoppableVideoFeedProps<Item>, "testID">) {
  const externalID = useMinisParams().entryPointParams?.externalID;
  const sorted = useMemo(() => sortInitialItems(items, externalID), [items, externalID]);
  return <ShoppableVideoFeed {...feed} items={sorted} testID="cross-merchant-shoppable-videos" />;
}
