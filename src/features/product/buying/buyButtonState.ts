import { t } from "@/core/i18n/translator";
import { VariantAvailability } from "@/shop/product/variantAvailability";

export type BuyButtonState = "initial" | "available" | "sold_out" | "unavailable" | "partial-product";

/** "initial" while nobody knows yet. */
export function getBuyButtonState(availability: VariantAvailability | undefined): BuyButtonState {
  switch (availability) {
    case VariantAvailability.Unavailable:
      return "unavailable";
    case VariantAvailability.SoldOut:
      return "sold_out";
    case VariantAvailability.Available:
      return "available";
    default:
      return "initial";
  }
}

export function labelForVariant(state: BuyButtonState, label: string) {
  if (state === "sold_out") return t("Products.BuyButton.Label.SoldOut");
  return state === "unavailable" ? t("Products.BuyButton.Label.Unavailable") : label;
}
