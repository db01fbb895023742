import { createContext, type ReactNode, useContext, useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import type { FeedSectionItemReporter } from "@/features/store/sections/FeedSectionItemReporter";

/** The page of an older shopping feed, such as the order page. What is unknown here only passes through. */
export interface FeedContextValue {
  pageType: PageType;
  pageValue?: string;
  feedId?: string;
  queryVersionId?: string;
  /** For sections that report their items only when they are seen themselves. */
  itemReporter?: FeedSectionItemReporter;
  contextualData?: unknown;
  singleBrokerContext?: unknown;
  theme?: unknown;
}

export const FeedContext = createContext<FeedContextValue>({ pageType: PageType.Unknown });

export const useFeedContext = () => useContext(FeedContext);

export function FeedContextProvider({
  pageType,
  pageValue,
  feedId,
  queryVersionId,
  itemReporter,
  contextualData,
  singleBrokerContext,
  theme,
  children,
}: FeedContextValue & { children?: ReactNode }) {
  const page = useMemo(
    () => ({
      pageType,
      pageValue,
      feedId,
      queryVersionId,
      itemReporter,
      contextualData,
      singleBrokerContext,
      theme,
    }),
    [pageType, pageValue, feedId, queryVersionId, itemReporter, contextualData, singleBrokerContext, theme],
  );
  return <FeedContext value={page}>{children}</FeedContext>;
}
