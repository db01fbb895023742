import { useMemo } from "react";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { SectionFooterProps } from "@/features/feed/registry";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { isCartSubject } from "@/features/feed/vocabulary/sections";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useContinueToCheckout } from "@/shop/checkout/useContinueToCheckout";
import { cartReferrers } from "@/shop/checkout/useStartCheckout";
import { cartNodeToCart } from "./data/cart";
import { hasWaitingChoice } from "./data/quantityChoices";
import { CartInfo } from "./upsell/CartInfo";

const idle = { loading: false, lineItemLoading: () => false };

/** Under what the user has left in a cart: what it costs, and the way to pay it. */
export function SectionCartFooter({ footer: { action, subtitle } }: SectionFooterProps<"SectionCartFooter">) {
  const { subject } = useFeedSectionContext().trackingValues;
  const { sectionFooterPressed } = useFeedTracking();
  const { continueToCheckout } = useContinueToCheckout();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const node = isCartSubject(subject) ? subject.cart : undefined;
  // It has no lines any more once it is paid or emptied.
  const cart = useMemo(() => (node?.lines?.nodes.length ? cartNodeToCart(node, idle) : undefined), [node]);
  if (!cart) return null;

  const subtotal = cart.cartCost?.subtotalPrice;
  const pay = () => {
    sectionFooterPressed();
    void continueToCheckout({ cart, referrer: cartReferrers.feed });
  };
  return (
    <Box gap="space-12">
      <CartInfo cart={cart} />
      <Button
        variant="secondary"
        text={action?.label ?? t("Cart.CartCTA")}
        accessibilityLabel={t("Products.AddToCartUpsellSheet.CTAA11yLabel", {
          rezeName: cart.reze.name,
          subtotal: subtotal ? formatMoneyV2(subtotal) : "",
        })}
        // Another number would be paid.
        loading={hasWaitingChoice(cart.lines)}
        onPress={pay}
        testID="SECTION_CART_FOOTER_ACTION"
      />
      {!!subtitle && (
        <Box alignItems="center" testID="SECTION_CART_FOOTER_SUBTITLE">
          <Text
            variant="caption"
            color="text-secondary"
            textAlign="center"
            numberOfLines={isAccessibleFontScale ? undefined : 1}
            ellipsizeMode="tail"
          >
            {subtitle}
          </Text>
        </Box>
      )}
    </Box>
  );
}
