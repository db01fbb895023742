import type { RefObject } from "react";
import type { FeedListHandle } from "@/features/feed/context/FeedContext";

/**
 * Whether a feed's fresh first page may take the place of all that its list shows. A late answer must not take the
 * later pages from under a user who reads there; the next opening asks again.
 */
export const canStartAnew = (
  shown: number | undefined,
  first: number | null | undefined,
  { current: list }: RefObject<FeedListHandle | null>,
) => (shown ?? 0) <= (first ?? 0) || !list || list.isAtTop();
