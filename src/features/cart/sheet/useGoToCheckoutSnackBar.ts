import { useCallback } from "react";
import { t } from "@/core/i18n/translator";
import type { Cart } from "@/features/cart/data/cart";
import { useSnackBar } from "@/shared/components/snack-bar/useSnackBar";

interface Request {
  cart: Cart;
  currentVariant: {
    variantImage?: { image?: { url?: string | null; altText?: string | null } | null } | null;
  };
  onCartInfoPressed: (pressed: { cart: Cart }) => void;
  onNavigateToCheckoutPressed: (pressed: { cart: Cart }) => void;
}

/** Says that something went into a cart, with the way to pay it. */
export function useGoToCheckoutSnackBar(reporter: { goToCheckoutSnackBarShown: (cartId: string) => void }) {
  const { showSnackBar } = useSnackBar();
  return useCallback(
    ({ cart, currentVariant, onCartInfoPressed, onNavigateToCheckoutPressed }: Request) => {
      const picture = currentVariant.variantImage?.image;
      showSnackBar({
        title: cart.reze.name ?? undefined,
        body: t("Products.GoToCheckoutSnackbar.ItemCount", { count: cart.totalQuantity ?? 0 }),
        ctaText: t("Products.GoToCheckoutSnackbar.CTA"),
        ctaAccessibilityLabel: t("Products.GoToCheckoutSnackbar.CTAA11yLabel", {
          rezeName: cart.reze.name,
          subtotal: cart.cartCost?.subtotalPrice?.amount,
        }),
        productImageUri: picture?.url ?? undefined,
        productImageAltText: picture?.altText ?? "",
        onPress: () => onCartInfoPressed({ cart }),
        onCtaPress: () => onNavigateToCheckoutPressed({ cart }),
      });
      reporter.goToCheckoutSnackBarShown(cart.id);
    },
    [showSnackBar, reporter],
  );
}
