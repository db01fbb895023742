import { t } from "@/core/i18n/translator";
import { hasChosenFilters } from "@/features/store/filters/chosenFilters";
import { useProductSearch } from "@/features/store/search/productSearch";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";

/** In the place of products that the chosen filters have left out. Nothing for a store that has none. */
export function NoFilterResults() {
  const { defaultFilters, selectedFilters, setSelectedFilters } = useProductSearch();
  if (!hasChosenFilters(selectedFilters)) return null;
  const label = t("Store.NoFilterResults.CallToAction");
  return (
    <Box justifyContent="center" paddingVertical="space-40">
      <ErrorView
        title={t("Store.NoFilterResults.Description")}
        description={t("Store.NoFilterResults.Suggestion")}
        callToAction={{
          label,
          a11yLabel: label,
          // A copy searches anew even where nothing differs.
          onPress: () => setSelectedFilters({ ...defaultFilters }),
        }}
      />
    </Box>
  );
}
