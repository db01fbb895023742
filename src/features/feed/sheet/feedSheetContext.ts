import { createContext, useContext } from "react";
import type { ProductDetails } from "@/features/feed/types";

export interface FeedSheetRequest {
  /** The feed: its name, what it is about as JSON, and how many sections its first page has. */
  options: { id: string; args?: string; first?: number };
  /** Stands above the feed. */
  highlightedProduct: ProductDetails;
}

export interface FeedSheetActions {
  /** In place of an open one. */
  showSheet: (request: FeedSheetRequest) => void;
  handleDismiss: () => void;
}

export const FeedSheetContext = createContext<FeedSheetActions | undefined>(undefined);

/** The sheet that shows a feed about one product. */
export function useFeedSheet() {
  const actions = useContext(FeedSheetContext);
  if (!actions) throw new Error("useFeedSheet must be used within a FeedSheetProvider");
  return actions;
}
