import { type ReadonlySignal, signal } from "@preact/signals-react";
import { createContext, type RefObject, useContext } from "react";
import { PageType } from "@/core/currentPage/pageType";
import type { ProductList, Reze } from "@/features/feed/serverTypes";

export interface FeedListHandle {
  scrollToTop: () => void;
  isAtTop: () => boolean;
  /** At once unless `animated`, and as far as the list goes. Gives whether it goes further. */
  scrollTo: (offset: number, animated?: boolean) => boolean;
}

export interface SectionSheetRequest {
  /** Of the section, as the cache knows it. */
  id: string;
  typename: string;
  /** What the section is about. */
  reze?: Reze | null;
  productList?: ProductList | null;
}

export interface FeedContextValue {
  pageType: PageType;
  pageValue?: string;
  /** As the server names the feed, once it has. */
  feedId: ReadonlySignal<string | undefined>;
  listRef?: RefObject<FeedListHandle | null>;
  sectionActions: {
    /** Opens the section's menu. */
    showSectionSheet: (request: SectionSheetRequest) => void;
  };
  /** Cards are as high as the screen allows. */
  dynamicHeightsEnabled?: boolean;
}

export const FeedContext = createContext<FeedContextValue>({
  pageType: PageType.Unknown,
  feedId: signal(undefined),
  sectionActions: { showSectionSheet: () => undefined },
});

/** The server-driven feed that a view is part of. */
export const useFeed = () => useContext(FeedContext);
