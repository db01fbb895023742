import { omit } from "es-toolkit/object/omit";
import { pick } from "es-toolkit/object/pick";
import { t } from "@/core/i18n/translator";
import { hasChosenFilters } from "@/features/store/filters/chosenFilters";
import { useProductSearch } from "@/features/store/search/productSearch";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";

/** In the place of products: the filters have left none, or there never were any. */
export function NoCollectionProducts() {
  const { selectedFilters, defaultFilters, setSelectedFilters } = useProductSearch();
  const navigation = useTovoNavigation();
  // The kind of product stays, unless it is all that there is to clear.
  const isMoreThanKind = hasChosenFilters(omit(selectedFilters, ["collection", "category"]));
  const kept = isMoreThanKind ? pick(selectedFilters, ["category"]) : {};
  const [name, onPress] = hasChosenFilters(omit(selectedFilters, ["collection"]))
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
