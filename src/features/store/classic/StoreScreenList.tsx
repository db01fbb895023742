import { useRoute } from "@react-navigation/native";
import { useRef } from "react";
import { useAnimatedReaction, useAnimatedStyle } from "react-native-reanimated";
import { CategoryTabBar } from "@/features/store/category-tabs/CategoryTabBar";
import { useAnimatedCategoryTabBar } from "@/features/store/category-tabs/useAnimatedCategoryTabBar";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { useStoreScreenContext } from "@/features/store/page/context";
import { StoreContentsPlaceholder } from "@/features/store/page/StoreContentsPlaceholder";
import { useShowsContents } from "@/features/store/page/useShowsContents";
import { useTwinRows } from "@/features/store/page/useTwinRows";
import { MessageFormatter, ProductCountFormat } from "@/features/store/results/messageFormats";
import { NoFilterResults } from "@/features/store/results/NoFilterResults";
import { ProductSearchResults } from "@/features/store/results/ProductSearchResults";
import { SearchResultsCount } from "@/features/store/results/SearchResultsCount";
import { useProductSearch } from "@/features/store/search/productSearch";
import { Box } from "@/shared/components/box/Box";
import { ShownWhile } from "@/shared/components/motion/ShownWhile";
import type { RecyclingListHandle } from "@/shared/components/recycling-list/types";
import { StoreScreenListHeader } from "./StoreScreenListHeader";
import { StoreScreenSections } from "./StoreScreenSections";
import { useTrackOnStorePageView } from "./useTrackOnStorePageView";

const counts = new MessageFormatter([ProductCountFormat]);

/** All that a store has to show: who it is, its sections, and its products by category. */
export function StoreScreenList() {
  const { reze, onScroll, scrollY, refetch, navigationBarHeight, showStickyCategoryTabBar } =
    useStoreScreenContext();
  const backgroundColor = useStoreScreenColors().adjustedBackgroundColor.value;
  const list = useRef<RecyclingListHandle>(null);
  const { setCategoryTabBarY, resetProductListScrollOffset, setStickyTabBar } = useAnimatedCategoryTabBar({
    productListRef: list,
    showStickyTabBar: showStickyCategoryTabBar,
    headerHeight: navigationBarHeight,
  });
  useAnimatedReaction(() => scrollY.get(), setStickyTabBar);
  const underNavigationBar = useAnimatedStyle(() => ({ paddingTop: navigationBarHeight.get() }));

  const { promotedProductId } = useRoute().params as { promotedProductId?: string };
  const { products, loading } = useProductSearch();
  useTrackOnStorePageView({
    store: reze.value,
    promotedProduct: products.find(({ id }) => id === promotedProductId),
    loading,
  });

  const showsContents = useShowsContents();
  const tabs = useTwinRows(showStickyCategoryTabBar);
  return (
    <Box flex={1}>
      <ProductSearchResults
        ref={list}
        onScroll={onScroll}
        onRefresh={() => void refetch()}
        ListEmptyComponent={<NoFilterResults />}
        placeholder={showsContents ? undefined : <StoreContentsPlaceholder />}
        ListHeaderComponent={
          <Box>
            <Box onLayout={({ nativeEvent }) => setCategoryTabBarY(nativeEvent.layout.height)}>
              <StoreScreenListHeader />
              {showsContents && <StoreScreenSections />}
            </Box>
            {showsContents && (
              <>
                <ShownWhile signal={showStickyCategoryTabBar} is={false}>
                  <CategoryTabBar {...tabs.inList} onSelected={resetProductListScrollOffset} />
                </ShownWhile>
                <Box paddingBottom="space-16">
                  <SearchResultsCount formatter={counts} />
                </Box>
              </>
            )}
          </Box>
        }
      />
      <ShownWhile
        signal={showStickyCategoryTabBar}
        is
        position="absolute"
        top={0}
        left={0}
        right={0}
        style={[{ backgroundColor }, underNavigationBar]}
      >
        <CategoryTabBar {...tabs.sticky} onSelected={resetProductListScrollOffset} />
      </ShownWhile>
    </Box>
  );
}
