import { EntryPointImpressionTrackingPixel } from "@/features/mini-entry-points/EntryPointImpressionTrackingPixel";
import { EntryPointProvider } from "@/features/mini-entry-points/EntryPointProvider";
import { ProductOfferCardView } from "@/features/mini-entry-points/ProductOfferCardView";
import { offerOnOrder, type ProductOffer } from "@/features/mini-entry-points/productOffer";
import { useEntryPointNavigation } from "@/features/mini-entry-points/useEntryPointNavigation";
import { useEntryPointVisibility } from "@/features/mini-entry-points/useEntryPointVisibility";
import { Box } from "@/shared/components/box/Box";
import { SectionHeader } from "@/shared/components/section-header/SectionHeader";
import type { OrderMinisOfferFragment } from "./orderOffers.generated";

interface Props {
  section: OrderMinisOfferFragment;
  orderId: string;
  corvaneOrderId: string | null | undefined;
}

/** What a mini offers with the order, until the user takes it. */
export function MinisEntryPoint({ section: { title, minisEntryPoints }, orderId, corvaneOrderId }: Props) {
  const { entryPointIsHidden } = useEntryPointVisibility();
  const entryPoint = minisEntryPoints?.nodes[0];
  if (entryPoint?.__typename !== "MiniProductOfferCardEntryPoint") return null;
  const placed = offerOnOrder({ entryPoint, location: "ORDER_MANAGEMENT_PAGE", orderId, corvaneOrderId });
  if (entryPointIsHidden(placed.entryPointKey)) return null;
  return (
    <Box marginHorizontal="screen-margin" marginTop="section-gap">
      {!!title && <SectionHeader title={title} />}
      <EntryPointProvider {...placed}>
        <EntryPointImpressionTrackingPixel>
          <Offer {...entryPoint} />
        </EntryPointImpressionTrackingPixel>
      </EntryPointProvider>
    </Box>
  );
}

const Offer = (offer: ProductOffer) => (
  <ProductOfferCardView {...offer} onPress={useEntryPointNavigation()} marginTop="space-12" />
);
