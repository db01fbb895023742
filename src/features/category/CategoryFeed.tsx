import { PageType } from "@/core/currentPage/pageType";
import { Feed } from "@/features/feed/list/Feed";
import { FeedHeader } from "@/features/feed/screens/FeedHeader";
import { useShoppingEventBannerEnabled } from "@/features/shopping-event/banner/headerAnimation";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { CategoryScreenLoadingPlaceholder } from "./CategoryScreenLoadingPlaceholder";
import { useCategoryFeed } from "./useCategoryFeed";

/** A shelf for each category, under the feed's title. During a shopping event it has none. */
export function CategoryFeed() {
  const { feedProps, header, measured } = useCategoryFeed();
  const { topBannerOnExploreAndCategoryPagesEnabled: isDuringEvent } = useShoppingEventBannerEnabled();
  return (
    <BaseLayout screenName={PageType.Category} performanceMeasurePropsSignal={measured}>
      <Feed
        {...feedProps}
        headerComponent={<FeedHeader header={header} />}
        loadingComponent={<CategoryScreenLoadingPlaceholder showHeader={!isDuringEvent} />}
      />
    </BaseLayout>
  );
}
