import { createContext, type ReactNode, useContext } from "react";
import type { StoreInfo } from "./MinisMerchantBottomSheet";
import type { PostItem, ShoppablePostProps } from "./ShoppablePost";

type Posts = readonly PostItem[];

/** What the mini gives the template. */
export interface ShoppablePostsProps extends Pick<ShoppablePostProps, "renderMedia" | "renderMediaFooter"> {
  initialItems: Posts;
  /** More posts of many stores, for products that the user may like. */
  fetchMoreByProductIds?: (productIds: string[]) => Promise<Posts | null | undefined>;
  /** More posts of one store. The mini knows where it was. */
  fetchMoreByRezeId?: (rezeId: string) => Promise<Posts | null | undefined>;
  /** The store of a feed with a single one. */
  rezeId: string;
  /** In place of the store above each post. */
  renderHeader?: () => ReactNode;
  /** In place of all that stands below this. */
  renderItem?: (shown: { item: PostItem; index: number }) => ReactNode;
  /** Hears of the single store. */
  onRezeLoaded?: (reze: StoreInfo) => void;
}

export const ShoppablePostsContext = createContext<ShoppablePostsProps>({ initialItems: [], rezeId: "" });

export const useShoppablePostsContext = () => useContext(ShoppablePostsContext);

export type ShoppablePostsRoutes = {
  CrossMerchantFeed: undefined;
  /** As the first screen it has no parameters. */
  MerchantFeed: { externalID: string; initialItems: Posts; rezeGID: string } | undefined;
  MerchantGrid: { storeInfo: StoreInfo };
};
