import { t } from "@/core/i18n/translator";
import { useStoreOverflowPress } from "@/features/store/overflow/useStoreOverflowPress";
import { useStoreScreenContext } from "@/features/store/page/context";
import { useProductSearchAnalytics } from "@/features/store/search/productSearchAnalytics";

/** What the page's header offers: the search in the store, and a menu about it. */
export function useStoreButtons() {
  const { rezeId, reze, ineligible, showTypeahead } = useStoreScreenContext();
  const { onSearchBarTapped } = useProductSearchAnalytics();
  const { onOverflowPress } = useStoreOverflowPress({ rezeId, store: reze.value });
  if (!reze.value) return [];
  const search = {
    icon: "search",
    accessibilityLabel: t("Store.Search.Open"),
    onPress() {
      onSearchBarTapped();
      showTypeahead.value = true;
    },
  } as const;
  const more = {
    icon: "overflow",
    accessibilityLabel: t("Store.Overflow.OpenA11yLabel"),
    onPress: onOverflowPress,
  } as const;
  return ineligible.value ? [more] : [search, more];
}
