import { t } from "@/core/i18n/translator";
import type { CartWarningTextFragment } from "@/shop/cart/cart.generated";

type Warning = Pick<CartWarningTextFragment, "code" | "message">;

const texts: Record<string, () => string> = {
  MERCHANDISE_NOT_ENOUGH_STOCK: () => t("Cart.Warnings.NotEnoughStock"),
  MERCHANDISE_OUT_OF_STOCK: () => t("Cart.Warnings.OutOfStock"),
  DISCOUNT_CODE_NOT_HONOURED: () => t("Cart.Warnings.DiscountNotHonoured"),
  DISCOUNT_CURRENTLY_INACTIVE: () => t("Cart.Warnings.DiscountInactive"),
  DISCOUNT_CUSTOMER_NOT_ELIGIBLE: () => t("Cart.Warnings.CustomerNotEligible"),
};

/** The server's own words where it has some. */
const getWarningMessage = ({ code, message }: Warning) =>
  message || (texts[code ?? ""]?.() ?? t("Cart.Warnings.Generic"));

/** What is wrong with a cart or a line of it, as the user reads it, each thing once. */
export const warningTexts = (warnings: readonly Warning[] | null | undefined) => [
  ...new Set(warnings?.map(getWarningMessage)),
];
