import type { Cart } from "@/features/cart/data/cart";
import { CartUpsellRow } from "@/features/cart/upsell/CartUpsellRow";
import type { NormalizedIncentive } from "@/features/feed/types";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { TovoCashIncentiveBanner } from "./TovoCashIncentiveBanner";

/** The offer of the user's cart is on its way, and worth showing. */
export const showCartUpsellOnProductDetails = (cart: Cart | undefined): cart is Cart =>
  !!cart?.offers?.[0] && !cart.offers[0].hideProgressBar;

interface Props extends Omit<BoxProps, "children"> {
  /** Of the product's store. */
  cart: Cart | undefined;
  /** Shows what goes well with the cart. */
  handleShowUpsell: (cart: Cart) => void;
  handleShowCartOffer: (cart: Cart) => void;
  incentive: NormalizedIncentive | null | undefined;
  isFeatured: boolean;
  /** The store's own web shop sells it, where the app's rewards don't count. */
  isReferral: boolean;
}

/** One banner: what the user's cart is close to, else what the store gives back. */
export function ProductBanners({
  cart,
  handleShowUpsell,
  handleShowCartOffer,
  incentive,
  isFeatured,
  isReferral,
  ...box
}: Props) {
  const offer = cart?.offers?.[0];
  if (offer && showCartUpsellOnProductDetails(cart)) {
    return (
      <CartUpsellRow
        testID="PRODUCT_CART_UPSELL"
        offer={offer}
        hasProductRecommendations={!!cart.recommendations?.length}
        featuredIn={cart.reze.featuredIn}
        onPress={() => handleShowCartOffer(cart)}
        onShowUpsellPress={() => handleShowUpsell(cart)}
        {...box}
      />
    );
  }
  if (!incentive || isReferral) return null;
  return (
    <Box {...box}>
      <TovoCashIncentiveBanner incentive={incentive} isFeatured={isFeatured} />
    </Box>
  );
}
