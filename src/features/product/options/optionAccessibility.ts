import { Platform } from "react-native";
import { t } from "@/core/i18n/translator";
import { VariantAvailability } from "@/shop/product/variantAvailability";
import type { PickerOption } from "./pickerOptions";

/** How screen readers hear a value that can be chosen. A sold-out one can too: it says where it might come back. */
export function optionAccessibility({ value, availability }: PickerOption, selected: boolean) {
  const isSoldOut = availability === VariantAvailability.SoldOut;
  return {
    accessibilityRole: Platform.OS === "ios" ? "button" : "radio",
    accessibilityState: { selected, checked: selected },
    accessibilityLabel: isSoldOut ? `${value}, ${t("Products.OptionPickerSheet.SoldOut")}` : value,
  } as const;
}
