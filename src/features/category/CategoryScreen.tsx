import { useRoute } from "@react-navigation/native";
import { SearchBarWithTypeahead } from "@/features/search/SearchBarWithTypeahead";
import { useShoppingEventBannerEnabled } from "@/features/shopping-event/banner/headerAnimation";
import { UnderStatusBar } from "@/navigation/chrome/UnderStatusBar";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { CategoryFeed } from "./CategoryFeed";
import { CategoryFeedUnderBanner } from "./CategoryFeedUnderBanner";
import { CategoryResults, type ChosenCategory } from "./CategoryResults";

interface CategoryParams {
  /** Without one the screen shows them all. */
  category?: ChosenCategory;
}

/** The categories, or the products of one. A shopping event stands above all of them. */
export function CategoryScreen() {
  const { category } = (useRoute().params ?? {}) as CategoryParams;
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const { topBannerOnExploreAndCategoryPagesEnabled: hasBanner } = useShoppingEventBannerEnabled();

  const content = category ? <CategoryResults category={category} /> : <CategoryFeed />;
  if (hasDynamicTabBar) return <UnderStatusBar>{content}</UnderStatusBar>;
  if (hasBanner && !category) return <CategoryFeedUnderBanner />;
  return <SearchBarWithTypeahead hideCashButton>{content}</SearchBarWithTypeahead>;
}
