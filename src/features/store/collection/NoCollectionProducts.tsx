import { pick } from "es-toolkit/object/pick";
import { t } from "@/core/i18n/translator";
import { useProductSearch } from "@/features/store/search/productSearch";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";

/** In the place of products: the filters have left none, or there never were any. */
export function NoCollectionProducts() {
  const { selectedFilters, defaultFilters, setSelectedFilters } = useProductSearch();
  const navigation = useTovoNavigation();
  const { collection: _, ...chosen } = selectedFilters;
  const filters = Object.keys(chosen).filter((key) => chosen[key] !== undefined && chosen[key] !== null);
  // The kind of product stays, unless it is all that there is to clear.
  const kept = filters.length > 1 ? pick(selectedFilters, ["category"]) : {};
  const [name, onPress] = filters.length
    ? ["EmptyView", () => setSelectedFilters({ ...defaultFilters, ...kept })]
    : ["DynamicStoreEmptyView", () => navigation.goBack()];
  const textOf = (part: string) => t(`Store.CollectionDetails.${name}.${part}`);
  const label = textOf("CallToAction");
  return (
    <Box justifyContent="center" paddingVertical="space-40">
      <ErrorView
        title={textOf("Title")}
        description={textOf("Description")}
        callToAction={{ label, a11yLabel: label, onPress }}
      />
    </Box>
  );
}
