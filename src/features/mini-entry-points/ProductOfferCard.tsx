import { useEffect, useState } from "react";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { useQuery } from "@/network/hooks/useQuery";
import { EntryPointImpressionTrackingPixel } from "./EntryPointImpressionTrackingPixel";
import { EntryPointProvider } from "./EntryPointProvider";
import { ProductOfferCardView } from "./ProductOfferCardView";
import { offerOnOrder, type ProductOffer } from "./productOffer";
import { OrderMiniOffersDocument } from "./productOffer.generated";
import { useEntryPointNavigation } from "./useEntryPointNavigation";
import { useEntryPointVisibility } from "./useEntryPointVisibility";

interface Props {
  orderId: string;
  corvaneOrderId: string;
  /** Once it has been shown it stays. */
  show?: boolean;
}

/** What a mini offers to whoever has just paid. */
export function ProductOfferCard({ orderId, corvaneOrderId, show = true }: Props) {
  const entryPoint = useFirstOffer(orderId);
  const { entryPointIsHidden } = useEntryPointVisibility();
  const [wasShown, setWasShown] = useState(false);
  const isOffer = entryPoint?.__typename === "MiniProductOfferCardEntryPoint";
  if (isOffer && show && !wasShown) setWasShown(true);
  if (!isOffer || !(show || wasShown)) return null;

  const placed = offerOnOrder({ entryPoint, location: "ORDER_CONFIRMATION_PAGE", orderId, corvaneOrderId });
  if (entryPointIsHidden(placed.entryPointKey)) return null;
  return (
    <EntryPointProvider {...placed}>
      <EntryPointImpressionTrackingPixel>
        <Offer {...entryPoint} />
      </EntryPointImpressionTrackingPixel>
    </EntryPointProvider>
  );
}

function Offer(offer: ProductOffer) {
  const { reportEvent, page } = useQuillet();
  const { entityClicked } = useBuyerEvent();
  const openMini = useEntryPointNavigation();
  const open = () => {
    const pressed = {
      pageType: PageType.OrderConfirmation,
      pageViewUuid: page.getPageViewUuid(),
      entityType: EntityType.MiniExtension,
      entityId: offer.mini?.handle,
      sectionId: "mini_app_extension",
      xPos: -1,
      yPos: -1,
    };
    reportEvent({ type: "entity_recommendation_clicks", ...pressed });
    entityClicked(pressed);
    openMini();
  };
  return <ProductOfferCardView {...offer} onPress={open} animateIn />;
}

/** Minis need a moment for their offers, and some come late. */
const SOON = { interval: 250, milliseconds: 5_000 };
const LATER = 5_000;

function useFirstOffer(orderId: string) {
  const [pollInterval, setPollInterval] = useState(SOON.interval);
  const { data, refetch } = useQuery(OrderMiniOffersDocument, {
    variables: { orderId },
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
    pollInterval,
  });
  const first = data?.order?.minisEntryPoints?.nodes[0];
  if (first && pollInterval) setPollInterval(0);

  useEffect(() => {
    const timer = setTimeout(
      () => setPollInterval((interval) => (interval ? LATER : interval)),
      SOON.milliseconds,
    );
    return () => clearTimeout(timer);
  }, []);
  // The mini may have sold what it offered.
  useEventBusConsumer({
    eventId: "mini_app_closed",
    observer: () => void refetch().catch(() => undefined),
  });
  return first;
}
