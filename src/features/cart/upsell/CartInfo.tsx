import { t } from "@/core/i18n/translator";
import type { Cart } from "@/features/cart/data/cart";
import { useCartUpsell } from "@/features/cart/useCartUpsell";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { ProductPriceLine } from "@/shop/product/ProductPriceLine";
import { CartUpsellRow } from "./CartUpsellRow";

/** A cart's offer and its total. */
export function CartInfo({ cart }: { cart: Cart }) {
  const { actions } = useCartUpsell();
  const { flexDirection } = useTextScaleSettings();
  const [offer] = cart.offers ?? [];
  const total = cart.cartCost?.totalPrice;
  return (
    <Box testID="CART_INFO" gap="space-12">
      {offer && (
        <CartUpsellRow
          offer={offer}
          canAnimateProgressBar
          hasProductRecommendations={!!cart.recommendations?.length}
          overrideColor="text"
          featuredIn={cart.reze.featuredIn}
          onPress={() => actions.handleUpsellRowClicked(cart)}
          onShowUpsellPress={() => actions.handleShowUpsellProductsPressed({ cart })}
          testID="CART_INFO_UPSELL_ROW"
        />
      )}
      {total && (
        <Box flexDirection={flexDirection} justifyContent="space-between" columnGap="space-12">
          <Text variant="bodyTitleLarge">{t("Cart.Subtotal")}</Text>
          <ProductPriceLine price={total} textVariant="bodyTitleLarge" testID="CART_INFO_TOTAL_PRICE" />
        </Box>
      )}
    </Box>
  );
}
