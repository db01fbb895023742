import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { isEqualFilter } from "../filters/filtersState";
import { useInTabbedModularSearch } from "../inTabbedModularSearch";
import { TabbedSearchEmptyView } from "../screen/TabbedSearchEmptyView";
import { useModularSearch } from "./modularSearch";

export const EmptySearchResults = () =>
  useInTabbedModularSearch() ? <TabbedSearchEmptyView /> : <NothingFound />;

/** Leads on to the same search without its filters, or else to the categories. */
function NothingFound() {
  const navigation = useTovoNavigation();
  const { defaultFilters, selectedFilters, setSelectedFilters } = useModularSearch();
  const unfiltered = { ...defaultFilters, query: selectedFilters.query };
  const isFiltered = !isEqualFilter(unfiltered, selectedFilters);
  const wayOn = t(`DiscoverySearch.NoResults.${isFiltered ? "ClearFilters" : "SeeCategories"}`);
  return (
    <ErrorView
      paddingVertical="space-64"
      title={t("DiscoverySearch.NoResults.Title")}
      description={t(`DiscoverySearch.NoResults.${isFiltered ? "DescriptionFiltered" : "Description"}`)}
      callToAction={{
        label: wayOn,
        a11yLabel: wayOn,
        onPress: () => (isFiltered ? setSelectedFilters(unfiltered) : navigation.push("Category")),
      }}
    />
  );
}
