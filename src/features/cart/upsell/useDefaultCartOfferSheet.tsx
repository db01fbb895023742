import { useActions } from "@/core/state/hooks";
import type { Cart } from "@/features/cart/data/cart";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useNavigateToProductListing } from "@/shop/store/useNavigateToProductListing";
import { CartOfferSheet } from "./CartOfferSheet";
import { cartSheetHeader } from "./cartSheetHeader";

/** Opens the sheet about a cart's leading offer, which leads on to the products that it is for. */
export function useDefaultCartOfferSheet() {
  const showSheet = useSheet();
  const { navigateToProductListing } = useNavigateToProductListing();
  const { send } = useActions(() => ({
    showDefaultCartOfferSheet({ offers, reze }: Cart) {
      const offer = offers?.[0];
      if (!offer) return;
      showSheet(
        (dismiss) => (
          <CartOfferSheet
            offer={offer}
            onViewItemsPressed={() => {
              if (!dismiss()) return;
              navigateToProductListing({
                rezeId: reze.id,
                inStock: true,
                extraSavings: true,
                referralSectionName: "cart_offer_discount",
              });
            }}
          />
        ),
        { header: { ...cartSheetHeader, title: offer.title ?? "" } },
      );
    },
  }));
  return send;
}
