import { createElement } from "react";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { PressableText } from "@/shared/components/text/PressableText";
import { type CodedUserError, LocalizableError } from "@/shop/cart/LocalizableError";

const cartUnavailable = () => t("Cart.LocalizedErrorMessage.CartUnavailable");
const productNotEligible = () => t("Cart.LocalizedErrorMessage.ProductNotEligible");

const texts: Record<string, () => string> = {
  CART_UNAVAILABLE: cartUnavailable,
  DEVICE_ATTESTATION_TOKEN_INVALID: cartUnavailable,
  REZE_NOT_ELIGIBLE: () => t("Cart.LocalizedErrorMessage.RezeNotEligible"),
  DEVICE_NOT_ELIGIBLE: () => t("Cart.LocalizedErrorMessage.DeviceNotEligible"),
  PRODUCT_NOT_ELIGIBLE: productNotEligible,
  PRODUCT_VARIANT_ID_INVALID: productNotEligible,
  PURCHASE_LIMIT_EXCEEDED: () => t("Cart.LocalizedErrorMessage.PurchaseLimitExceeded"),
  CART_PRODUCT_NOT_FOUND: () => t("Cart.LocalizedErrorMessage.CartProductNotFound"),
  CART_PRODUCT_OUT_OF_STOCK: () => t("Cart.LocalizedErrorMessage.CartProductOutOfStock"),
  CART_PRODUCT_NOT_ENOUGH_STOCK: () => t("Cart.LocalizedErrorMessage.CartProductNotEnoughStock"),
  CART_PRODUCT_QUANTITY_INVALID: () => t("Cart.LocalizedErrorMessage.CartProductQuantityInvalid"),
};

/** The server refused to make a checkout. */
export class CheckoutError extends LocalizableError {
  override name = "CheckoutError";
  readonly code: string;

  constructor({ code, message }: CodedUserError) {
    super(message ?? "");
    this.code = code ?? "";
    const text = Object.hasOwn(texts, this.code) ? texts[this.code] : undefined;
    if (!text) return;
    this.localizedString = text();
    this.localizedMessage =
      this.code === "DEVICE_NOT_ELIGIBLE"
        ? i18nWithReact("LocalizedErrorMessage.DeviceNotEligible", {
            link: createElement(SupportLink, { key: "link" }),
          })
        : this.localizedString;
  }
}

function SupportLink() {
  const openInAppLink = useOpenInAppLink();
  const label = t("LocalizedErrorMessage.ContactSupportLink");
  return (
    <PressableText
      variant="bodyTitleSmall"
      color="text-fixed-light"
      textDecorationLine="underline"
      accessibilityLabel={label}
      onPress={() => void openInAppLink(EXTERNAL_LINKS.CONTACT_SUPPORT_FORM)}
    >
      {label}
    </PressableText>
  );
}
