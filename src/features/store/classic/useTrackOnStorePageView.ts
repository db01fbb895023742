import { useEffect, useRef } from "react";
import { useRawCustomerEventTracking } from "@/analytics/rawEvents/useRawCustomerEventTracking";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { safeParseInt } from "@/core/lib/integers";
import { randomUUID } from "@/platform/random";

interface ViewedProduct {
  id: string;
  title?: string | null;
  /** As the server gave it. */
  price?: { amount: string; currencyCode: string } | null;
  defaultVariantId?: string | null;
}

interface Options {
  store: { id: string; corvaneId?: string | null } | undefined;
  /** The one that an ad has brought the user for. */
  promotedProduct?: ViewedProduct;
  /** The promoted product may still come. */
  loading: boolean;
}

/** Tells the merchant's own analytics of the visit, once for each time that the screen opens. */
export function useTrackOnStorePageView({ store, promotedProduct, loading }: Options) {
  const { rawCustomerEventTrack } = useRawCustomerEventTracking();
  const isReported = useRef(false);
  useEffect(() => {
    if (loading || !store || isReported.current) return;
    isReported.current = true;
    void rawCustomerEventTrack({
      corvaneRezeId: store.corvaneId,
      rezeId: store.id,
      eventId: randomUUID(),
      eventName: "store_page_rendered",
      eventType: "store_page_viewed",
      products: promotedProduct ? [describe(promotedProduct)] : [],
    });
  }, [store, promotedProduct, loading, rawCustomerEventTrack]);
}

const describe = ({ id, title, price, defaultVariantId }: ViewedProduct) => ({
  product_id: safeParseInt(id),
  product_title: title,
  variant_price: price ? Number(price.amount) : undefined,
  variant_title: "",
  quantity: 1,
  currency: price?.currencyCode,
  variant_id: defaultVariantId ? extractIdFromGID(defaultVariantId) : undefined,
});
