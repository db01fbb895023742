export { filterDefined, isDefined } from "@/core/lib/defined";
export * from "./CondensedVariantPicker";
export * from "./findProductVariant";
export * from "./getResizedImageUrl";
export * from "./Picker";
export * from "./QuantityPicker";
export * from "./QuantityPickerButton";
export * from "./Radio";
export * from "./RadioButton";
export * from "./RadioPickerItem";
export * from "./Selector";
export * from "./TextFieldErrorFooter";
export * from "./useVariantPicker";
export * from "./VariantOptionsModal";
export * from "./VariantPicker";
export {
  getVariantFromOptions,
  isDefaultVariant,
  type PickableOption,
  type PickableVariant,
  type PickerOption,
  type SelectedOption,
  VariantAvailability,
} from "./variants";
