import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import { useProductSearch } from "@/features/store/search/productSearch";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";

/** In the place of products that a store doesn't have. */
export function NoSearchResults() {
  const { selectedFilters, defaultFilters, setSelectedFilters } = useProductSearch();
  // Stays what was not found while something else is looked for.
  const query = useConst(selectedFilters.query);
  const label = t("Store.NoSearchResults.CallToAction");
  return (
    <Box flex={1} justifyContent="center" paddingVertical="space-40">
      <ErrorView
        title={
          query
            ? t("Store.NoSearchResults.Description", { query })
            : t("Store.NoSearchResults.DescriptionNoQuery")
        }
        description={t("Store.NoSearchResults.Suggestion")}
        callToAction={{
          label,
          a11yLabel: label,
          onPress: () => setSelectedFilters({ ...defaultFilters, query: "" }),
        }}
      />
    </Box>
  );
}
