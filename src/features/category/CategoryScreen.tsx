import { useRoute } from "@react-navigation/native";
import type { ReactNode } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useShoppingEventBannerEnabled } from "@/features/home/headerAnimation";
import { SearchBarWithTypeahead } from "@/features/search/SearchBarWithTypeahead";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { useGoBack } from "@/shared/components/header/useGoBack";
import { CategoryFeed } from "./CategoryFeed";
import { CategoryFeedUnderBanner } from "./CategoryFeedUnderBanner";
import { CategoryResults, type ChosenCategory } from "./CategoryResults";

export interface CategoryParams {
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

/** For the tab bar that has the search input. */
function UnderStatusBar({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  return (
    <Box flex={1} backgroundColor="bg-fill">
      {goBack ? <NavigationHeader /> : <Box height={top} />}
      {children}
    </Box>
  );
}
