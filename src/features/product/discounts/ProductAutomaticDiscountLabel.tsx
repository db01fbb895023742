import { PageType } from "@/core/currentPage/pageType";
import { getAutomaticDiscountForProduct } from "@/features/store/offers/offerKinds";
import type { StoreOfferFragment } from "@/features/store/page/store.generated";
import { usePageTypeOfScreen } from "@/navigation/pageViews/usePageTypeOfScreen";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { AutomaticDiscountLabel } from "./AutomaticDiscountLabel";

interface DiscountedProduct {
  offers?: readonly StoreOfferFragment[] | null;
  reze?: { id: string } | null;
}

/** A store's own pages tell of what it takes off whole orders by other means. */
const storePages: readonly (PageType | undefined)[] = [PageType.Store, PageType.ProductListing];

/** What the checkout takes off a product by itself: a discount on it comes before one on the whole order. */
export function useProductAutomaticDiscount(product: DiscountedProduct) {
  const isOnStorePage = storePages.includes(usePageTypeOfScreen());
  const ofProduct = getAutomaticDiscountForProduct(product);
  const ofOrder = isOnStorePage ? undefined : getAutomaticDiscountForProduct(product, "ORDER");
  return { automaticDiscount: ofProduct ?? ofOrder };
}

interface Props extends Omit<BoxProps, "children"> {
  product: DiscountedProduct;
  /** The user's cart tells of the same discount. */
  hasCartUpsell: boolean;
}

export function ProductAutomaticDiscountLabel({ product, hasCartUpsell, ...box }: Props) {
  const { automaticDiscount } = useProductAutomaticDiscount(product);
  if (hasCartUpsell || !automaticDiscount || !product.reze) return null;
  return (
    <Box {...box}>
      <AutomaticDiscountLabel discount={automaticDiscount} rezeId={product.reze.id} />
    </Box>
  );
}
