import { useRezeOffers } from "@/features/store/offers/useRezeOffers";
import { Box } from "@/shared/components/box/Box";
import { AutomaticDiscountBanner } from "./AutomaticDiscountBanner";
import { OfferBanner } from "./OfferBanner";

/** What buying from the store saves, now and the next time. */
export function StoreOffers({ rezeId }: { rezeId: string }) {
  const { postPurchaseOffer, automaticDiscountOffer } = useRezeOffers(rezeId, {
    // The products can be shown without them.
    useDefaultErrorHandling: false,
  });
  if (!postPurchaseOffer && !automaticDiscountOffer) return null;
  return (
    <Box paddingHorizontal="screen-margin" paddingTop="space-12">
      <OfferBanner chromeless offer={postPurchaseOffer} rezeId={rezeId} />
      {automaticDiscountOffer && (
        <AutomaticDiscountBanner discount={automaticDiscountOffer} rezeId={rezeId} />
      )}
    </Box>
  );
}
