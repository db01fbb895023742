import { useConst } from "@/core/state/hooks";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { DiscountOfferBanner, type ShownDiscountOffer } from "@/features/store/offers/DiscountOfferBanner";

/** Reports the offer that it comes with, and none after that. */
export function ProductDiscountOfferBanner({ offer }: { offer: ShownDiscountOffer }) {
  const { offerBannerMount } = useProductDetailsReportingProvider();
  const onMount = useConst(() => () => offerBannerMount(offer));
  return <DiscountOfferBanner offer={offer} onMount={onMount} />;
}
