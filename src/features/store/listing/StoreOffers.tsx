import { Box } from "@/shared/components/box/Box";
import { AutomaticDiscountBanner } from "./AutomaticDiscountBanner";
import { OfferBanner } from "./OfferBanner";
import type { Offers } from "./useOffersAbove";

/** What buying from the store saves, now and the next time. */
export const StoreOffers = ({
  rezeId,
  postPurchaseOffer,
  automaticDiscountOffer,
}: Offers & { rezeId: string }) => (
  <Box paddingHorizontal="screen-margin" paddingTop="space-12">
    <OfferBanner chromeless offer={postPurchaseOffer} rezeId={rezeId} />
    {automaticDiscountOffer && <AutomaticDiscountBanner discount={automaticDiscountOffer} rezeId={rezeId} />}
  </Box>
);
