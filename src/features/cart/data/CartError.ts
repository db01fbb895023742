import { t } from "@/core/i18n/translator";
import { type CodedUserError, LocalizableError } from "@/shop/cart/LocalizableError";

const texts: Record<string, () => string> = {
  CART_PRODUCT_NOT_FOUND: () => t("Cart.LocalizedErrorMessage.CartProductNotFound"),
  CART_PRODUCT_OUT_OF_STOCK: () => t("Cart.LocalizedErrorMessage.CartProductOutOfStock"),
  CART_REZE_INELIGIBLE: () => t("Cart.LocalizedErrorMessage.RezeNotEligible"),
  CART_PRODUCT_NOT_ENOUGH_STOCK: () => t("Cart.LocalizedErrorMessage.CartProductNotEnoughStock"),
  CART_PRODUCT_QUANTITY_INVALID: () => t("Cart.LocalizedErrorMessage.CartProductQuantityInvalid"),
  CART_PRODUCT_STOCK_LIMIT_REACHED: () => t("Cart.LocalizedErrorMessage.CartProductStockLimitReached"),
};

/** The server refused a change of the cart. */
export class CartError extends LocalizableError {
  override name = "CartError";
  readonly code: string;
  /** It can happen to anybody, such as when the last one has just been sold. */
  readonly isExpected: boolean;

  constructor({ code, message }: CodedUserError) {
    super(message ?? "");
    this.code = code ?? "";
    const text = Object.hasOwn(texts, this.code) ? texts[this.code] : undefined;
    this.isExpected = text !== undefined;
    if (text) {
      this.localizedString = text();
      this.localizedMessage = this.localizedString;
    }
  }
}
