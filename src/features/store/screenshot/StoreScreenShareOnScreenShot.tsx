import { type StoreReze, useStoreScreenContext } from "@/features/store/page/context";
import { getRezeReviewsAnalytics } from "@/features/store/page/reviewsAnalytics";
import { useShareOnScreenshot } from "./useShareOnScreenshot";

/** Lets the user share the store whose page this is, instead of a picture of it. */
export function StoreScreenShareOnScreenShot() {
  const { reze } = useStoreScreenContext();
  return reze.value ? <Offer reze={reze.value} /> : null;
}

function Offer({ reze }: { reze: StoreReze }) {
  const { sections, error, ineligible } = useStoreScreenContext();
  useShareOnScreenshot({
    rezeId: reze.id,
    rezeName: reze.name,
    rezeReviewsAnalytics: getRezeReviewsAnalytics(reze.productReviewAnalytics),
    rezeLogoImage: reze.visualTheme?.logoImage,
    rezeShareUrl: reze.shareUrl,
    canShowSheet: () => !ineligible.peek() && !(error.peek() && sections.peek().length === 0),
  });
  return null;
}
