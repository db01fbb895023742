export {
  CondensedVariantOption,
  CondensedVariantPicker,
  filterDefined,
  getVariantFromOptions,
  isDefaultVariant,
  isDefined,
  type PickableOption,
  type PickableVariant,
  type PickerOption,
  type SelectedOption,
  useVariantPicker,
  VariantAvailability,
  // Unlike that of the other SDK, its pictures come from any host.
  VariantOptionsModalView as VariantOptionsModal,
} from "@app/minis-sdk";
export * from "./CompactVariantPicker";
export * from "./DynamicHeightSheetContents";
export * from "./SelectVariantOption";
export * from "./SelectVariants";
export * from "./VariantPicker";
