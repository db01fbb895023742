import { omit } from "es-toolkit/object/omit";
import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import { hasChosenFilters } from "@/features/store/filters/chosenFilters";
import { useProductSearch } from "@/features/store/search/productSearch";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";

/** In the place of products that a store doesn't have, or that the chosen filters leave out. */
export function NoSearchResults() {
  const { selectedFilters, defaultFilters, setSelectedFilters } = useProductSearch();
  // Stays what was not found while something else is looked for.
  const { query, isNarrowed } = useConst({
    query: selectedFilters.query,
    isNarrowed: hasChosenFilters(omit(selectedFilters, ["query", "sortBy"])),
  });
  const name = isNarrowed ? "Store.NoSearchResults.Narrowed" : "Store.NoSearchResults";
  const label = t(`${name}.CallToAction`);
  return (
    <Box flex={1} justifyContent="center" paddingVertical="space-40">
      <ErrorView
        title={query ? t(`${name}.Description`, { query }) : t(`${name}.DescriptionNoQuery`)}
        description={t(`${name}.Suggestion`)}
        callToAction={{
          label,
          a11yLabel: label,
          onPress: () => setSelectedFilters({ ...defaultFilters, query: isNarrowed ? query : "" }),
        }}
      />
    </Box>
  );
}
