import { DiscountCodeWillApplyNotice } from "@/features/cart/card/discounts";
import { useDefaultCartOfferSheet } from "@/features/cart/upsell/useDefaultCartOfferSheet";
import { usePDPCheckoutProvider } from "@/features/product/buying/ProductDetailsCheckoutProvider";
import { useProductDetails } from "@/features/product/context";
import { useCarts } from "@/shop/cart/carts";
import { ProductAutomaticDiscountLabel } from "./ProductAutomaticDiscountLabel";
import { ProductBanners, showCartUpsellOnProductDetails } from "./ProductBanners";

const row = { marginTop: "space-12", marginHorizontal: "screen-margin" } as const;

/** What the user saves by buying here now. */
export function ProductDetailsDiscounts() {
  const { product, incentive, showDropSection, route } = useProductDetails();
  const { cartForStore } = useCarts();
  const { handleShowUpsell } = usePDPCheckoutProvider();
  const { showDefaultCartOfferSheet } = useDefaultCartOfferSheet();
  if (showDropSection.value) return null;

  const { brokerId, discountCode } = route.value.params ?? {};
  const cart = brokerId ? cartForStore(brokerId) : undefined;
  const loaded = product.value;
  return (
    <>
      <ProductBanners
        cart={cart}
        handleShowUpsell={handleShowUpsell}
        handleShowCartOffer={showDefaultCartOfferSheet}
        incentive={incentive.value}
        isFeatured={!!loaded?.reze?.featuredIn?.length}
        isReferral={!!loaded?.referral}
        {...row}
      />
      {loaded && (
        <ProductAutomaticDiscountLabel
          product={loaded}
          hasCartUpsell={showCartUpsellOnProductDetails(cart)}
          {...row}
        />
      )}
      {discountCode && <DiscountCodeWillApplyNotice discountCode={discountCode} {...row} />}
    </>
  );
}
