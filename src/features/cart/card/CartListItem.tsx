import { isEqual } from "es-toolkit/predicate/isEqual";
import { memo, type ReactNode } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import type { Cart, CartOffer } from "@/features/cart/data/cart";
import { CartWarnings } from "@/features/cart/line/CartWarnings";
import { CartUpsellRow } from "@/features/cart/upsell/CartUpsellRow";
import { useCartUpsell } from "@/features/cart/useCartUpsell";
import { normalizeTovoCashIncentive } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { ProductPriceLine } from "@/shop/product/ProductPriceLine";
import { MerchantLockup } from "@/shop/store/MerchantLockup";
import { CartBundles } from "./CartBundles";
import { CartSyncTag } from "./CartSyncTag";
import { ContinueToCheckoutButton } from "./ContinueToCheckoutButton";
import { StoreLevelDiscountLine } from "./discounts";

interface Props {
  cart: Cart;
  /** Draws the cart's lines; the same function from render to render. */
  renderLines: (cart: Cart) => ReactNode;
  onCheckout: (request: { cart: Cart }) => void;
  /** A quantity is on its way: paying now would pay another one. */
  cartUpdating: boolean;
  onRezePress: (cart: Cart) => void;
  onUpsellRowViewed: (cart: Cart, offer: CartOffer) => void;
}

/** One store's cart. */
export const CartListItem = memo(function CartListItem({
  cart,
  renderLines,
  onCheckout,
  cartUpdating,
  onRezePress,
  onUpsellRowViewed,
}: Props) {
  const { actions } = useCartUpsell();
  const {
    reze,
    offers,
    cartCost,
    cartMetadata,
    discountAllocations,
    recommendations,
    warnings,
    updatedByFlow,
  } = cart;
  const offer = offers?.[0];
  const total = cartCost?.totalPrice;
  return (
    <Box
      marginHorizontal="screen-margin"
      marginBottom="space-16"
      borderRadius="radius-20"
      borderWidth={1}
      borderColor="border"
      overflow="hidden"
      backgroundColor="bg-fill"
      testID="cart-card"
    >
      <Box padding="card-padding" paddingBottom="space-4">
        <MerchantLockup
          rezeName={reze.name ?? ""}
          image={reze.visualTheme?.logoImage}
          featuredIn={reze.featuredIn}
          showTovoCash={normalizeTovoCashIncentive(cart.incentive) !== null}
          secondaryLabel={
            updatedByFlow === "CART_SYNC" && reze.websiteUrl && <CartSyncTag websiteUrl={reze.websiteUrl} />
          }
          onPress={() => onRezePress(cart)}
        />
      </Box>
      {renderLines(cart)}
      {offer && (
        <TrackingPixel id={`${cart.id}-offer`} onImpression={() => onUpsellRowViewed(cart, offer)}>
          <CartUpsellRow
            marginHorizontal="card-padding"
            offer={offer}
            canAnimateProgressBar
            hasProductRecommendations={!!recommendations?.length}
            featuredIn={reze.featuredIn}
            onPress={() => actions.handleUpsellRowClicked(cart)}
            onShowUpsellPress={() => actions.handleShowUpsellProductsPressed({ cart })}
          />
        </TrackingPixel>
      )}
      <CartBundles cart={cart} />
      <Box padding="card-padding" gap="space-12">
        <CartWarnings warnings={warnings} />
        {discountAllocations?.map((discount, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: reductions have no ids.
          <StoreLevelDiscountLine key={index} discount={discount} />
        ))}
        {total && (
          <HStack justifyContent="space-between" alignItems="baseline" gap="space-12">
            <Text variant="bodyLargeBold">{t("Cart.Subtotal")}</Text>
            <ProductPriceLine price={total} originalPrice={cartMetadata?.originalSubtotalPrice} />
          </HStack>
        )}
        <ContinueToCheckoutButton cart={cart} loading={cartUpdating} onPress={onCheckout} />
      </Box>
    </Box>
  );
}, isEqual);
