import { PageType } from "@/core/currentPage/pageType";
import { useFeedScreen } from "@/features/feed/screens/useFeedScreen";
import { CATEGORY_FEED_ID, CATEGORY_FEED_PAGE_SIZE } from "@/features/home/data/prefetchFeeds";

/** The feed of all categories. */
export const useCategoryFeed = () =>
  useFeedScreen({
    id: CATEGORY_FEED_ID,
    initialPageSize: CATEGORY_FEED_PAGE_SIZE,
    pageType: PageType.Category,
  });
