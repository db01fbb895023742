import { PageType } from "@/core/currentPage/pageType";
import { useFeedScreen } from "@/features/feed/screens/useFeedScreen";
import { CATEGORY_FEED } from "./feeds";

export const useCategoryFeed = () =>
  useFeedScreen({
    id: CATEGORY_FEED.id,
    initialPageSize: CATEGORY_FEED.first,
    pageType: PageType.Category,
  });
