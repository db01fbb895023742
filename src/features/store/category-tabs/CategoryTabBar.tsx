import { type Ref, useMemo } from "react";
import type { ScrollViewInstance } from "react-native";
import { useProductSearch } from "@/features/store/search/productSearch";
import { useProductSearchAnalytics } from "@/features/store/search/productSearchAnalytics";
import { TabBar } from "@/shared/components/header/TabBar";
import { ALL_CATEGORY_ID, getCategoryTabsFromFilters } from "./categoryTabs";

interface Props {
  ref?: Ref<ScrollViewInstance>;
  /** Gets how far the row has moved sideways, in points. */
  onScroll?: (x: number) => void;
  /** The user has chosen a category. */
  onSelected?: () => void;
}

/** Narrows the search around it to one of the store's categories. */
export function CategoryTabBar({ ref, onScroll, onSelected }: Props) {
  const { productFilters, selectedFilters, setSelectedFilters } = useProductSearch();
  const { onSearchFilterTapped } = useProductSearchAnalytics();
  const tabs = useMemo(() => getCategoryTabsFromFilters({ productFilters }), [productFilters]);
  if (tabs.length === 0) return null;

  const { category } = selectedFilters;
  const selected = tabs.find(({ id }) => String(id) === String(category));
  const select = (id: string | number) => {
    onSearchFilterTapped("category");
    setSelectedFilters(({ category: _, ...others }) =>
      id === ALL_CATEGORY_ID ? others : { ...others, category: Number(id) },
    );
    onSelected?.();
  };
  return (
    <TabBar
      ref={ref}
      tabs={tabs}
      selectedTabId={selected?.id ?? ALL_CATEGORY_ID}
      onTabSelected={({ id }) => select(id)}
      onScroll={onScroll}
    />
  );
}
