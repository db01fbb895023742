import { TextVariants } from "@/core/theme/textVariants";
import { useProductDetails } from "@/features/product/context";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { VariantSelectionMethod } from "@/features/product/reports/variantSelectionMethod";
import { Box } from "@/shared/components/box/Box";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { ProductDetailsExposedOptionPicker } from "./PillPicker";
import { type PickerOption, type ProductOption, pickerOptionsOf, withValue } from "./pickerOptions";
import { ProductDetailsImageSwatchPicker } from "./SwatchPicker";
import { useOptionPickerSheet } from "./useOptionPickerSheet";

/** The sizes, colours and other options of the product. */
export function ProductDetailsVariantPicker() {
  const { product, storefrontProductLoading, showVariantPicker } = useProductDetails();
  if (storefrontProductLoading.value) return <ProductDetailsVariantPickerPlaceholder />;
  if (!showVariantPicker.value) return null;
  return (
    <Box paddingHorizontal="screen-margin" testID="variant-picker">
      {product.value?.options
        ?.filter(({ values }) => values.length > 1)
        .map((option) => (
          <OptionPicker key={option.name} option={option} />
        ))}
    </Box>
  );
}

const ProductDetailsVariantPickerPlaceholder = () => (
  <Box
    marginTop="space-16"
    marginHorizontal="screen-margin"
    paddingVertical="space-16"
    borderTopWidth={1}
    borderColor="border-secondary"
  >
    <Box paddingVertical="space-4">
      <PlaceholderBox isText height={TextVariants.bodyTitleLarge.fontSize.phone} width="20%" />
    </Box>
  </Box>
);

function OptionPicker({ option }: { option: ProductOption }) {
  const { optionsTree, chosenOptions, actions } = useProductDetails();
  const reporter = useProductDetailsReportingProvider();
  const showAllValues = useOptionPickerSheet();
  const tree = optionsTree.value;
  if (!tree) return null;

  const { name, swatches } = option;
  const options = pickerOptionsOf(option, tree, chosenOptions.value);
  const method = swatches?.length ? VariantSelectionMethod.Swatch : VariantSelectionMethod.OptionPill;

  const select = (
    { value }: PickerOption,
    index: number,
    selectionMethod: VariantSelectionMethod = method,
  ) => {
    const wanted = withValue(chosenOptions.peek(), name, value);
    const found = tree.find(wanted);
    const variant = typeof found === "object" ? found : undefined;
    const variantId = variant?.id;
    reporter.variantInteraction({ action: "selected", selectionMethod, optionName: name, variantId, index });
    if (variant) actions.setSelectedVariant(variant);
    else void actions.setAndFetchVariantByOptions(wanted);
  };
  const viewMore = () => {
    reporter.variantInteraction({ action: "opened", selectionMethod: method, optionName: name });
    showAllValues({
      title: name,
      data: options,
      showPreviewImage: !!swatches?.length,
      onOptionsChanged: (chosen, selectionMethod, index) => select(chosen, index, selectionMethod),
    });
  };

  const Picker = swatches?.length ? ProductDetailsImageSwatchPicker : ProductDetailsExposedOptionPicker;
  return (
    <Picker
      options={options}
      optionName={name}
      selectedText={options.find((each) => each.selected)?.value}
      onSelect={select}
      onViewMore={viewMore}
    />
  );
}
