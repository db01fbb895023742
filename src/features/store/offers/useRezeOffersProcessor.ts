import { useIsFocused } from "@react-navigation/native";
import { useEffect, useMemo, useState } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import type { StoreOfferFragment } from "@/features/store/page/store.generated";
import { getPostPurchaseOffer, getRezeAutomaticDiscount } from "./offerKinds";

interface OffersData {
  reze?: { id: string; offers?: readonly StoreOfferFragment[] | null } | null;
}

/**
 * The two offers of a store that its products are shown with, from any query that has its offers. When an order has
 * used up the first, they are asked for anew as soon as the user is back on the screen.
 */
export function useRezeOffersProcessor(
  data: OffersData | undefined,
  refetch: () => Promise<unknown>,
  loading: boolean,
  { ignoreCheckoutEvents = false }: { ignoreCheckoutEvents?: boolean } = {},
) {
  const isFocused = useIsFocused();
  const [isOutdated, setOutdated] = useState(false);
  const reze = data?.reze;
  const offers = reze?.offers;

  useEventBusConsumer({
    eventId: "order_confirmed",
    observer({ discountCode, brokerId }) {
      const code = getPostPurchaseOffer(offers)?.discount?.code ?? undefined;
      if (!ignoreCheckoutEvents && reze && brokerId === reze.id && discountCode === code) setOutdated(true);
    },
  });
  useEffect(() => {
    if (!isFocused || !isOutdated || !data) return;
    setOutdated(false);
    // The query tells of a failure.
    refetch().catch(() => undefined);
  }, [isFocused, isOutdated, data, refetch]);

  return useMemo(() => {
    const known = loading ? undefined : offers;
    return {
      postPurchaseOffer: getPostPurchaseOffer(known),
      automaticDiscountOffer: getRezeAutomaticDiscount(known),
      refetch,
    };
  }, [loading, offers, refetch]);
}
