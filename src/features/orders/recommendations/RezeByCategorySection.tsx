import { EntityType, SearchReferrer } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useFeedContext } from "@/features/feed/legacy/FeedContext";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { Section } from "@/features/orders/order-page/Section";
import { CategoryGrid, type CategoryPress } from "@/features/search/CategoryGrid";
import { SectionHeader } from "@/shared/components/section-header/SectionHeader";
import type { CategoriesSectionRecord, SectionFeedAction } from "./sections";
import { useFeedNavigation } from "./useFeedNavigation";

interface Props {
  section: CategoriesSectionRecord;
  action: SectionFeedAction;
}

/** Categories that lead into the search. */
export function RezeByCategorySection({ section: { title, categories }, action }: Props) {
  const { pageType } = useFeedContext();
  const { entityViewed, entityPressed } = useFeedTracking();
  const { goToCategorySearch } = useFeedNavigation();
  const isHome = pageType === PageType.TovoHome;

  const search = ({ viewProps: { xPos, yPos, item }, referrer }: CategoryPress) => {
    entityPressed({ xPos, yPos, entityId: item.categoryGid, entityType: EntityType.SearchCategory });
    goToCategorySearch({ category: item, referrer });
  };
  if (!categories?.nodes?.length) return null;
  return (
    <Section>
      <SectionHeader
        testID="CATEGORY_SECTION_HEADER"
        title={title || t("Feed.RezeByCategory.Title")}
        accessibilityHint={title || t("Feed.RezeByCategory.TitleA11yHint")}
        action={action && { ...action, onPress: () => action.onPress() }}
      />
      <CategoryGrid
        hideGutters
        categories={categories.nodes}
        referrer={isHome ? SearchReferrer.CategoryBrowsingHome : SearchReferrer.CategoryBrowsing}
        handleCategoryPress={search}
        onCategoryView={entityViewed}
      />
    </Section>
  );
}
