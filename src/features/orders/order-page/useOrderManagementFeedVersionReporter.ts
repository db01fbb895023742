import { useEffect, useRef } from "react";
import { log } from "@/observability/metrics";
import type { OrderManagementQuery } from "./orderPage.generated";

/** The only version of the sections that the page is built for. It draws others all the same. */
const ORDER_MANAGEMENT_FEED_VERSION = "order_management_v1";

interface Page {
  order: OrderManagementQuery["order"] | undefined;
  pageViewUuid: string;
}

/** Tells once a page that the server's sections are of another version. */
export function useOrderManagementFeedVersionReporter({ order, pageViewUuid }: Page) {
  const hasReported = useRef(false);
  useEffect(() => {
    const feed = order?.orderManagementFeed;
    if (!feed || feed.versionId === ORDER_MANAGEMENT_FEED_VERSION || hasReported.current) return;
    hasReported.current = true;
    log("Incompatible order management feed version", {
      feedVersionId: feed.versionId ?? undefined,
      expectedFeedVersionId: ORDER_MANAGEMENT_FEED_VERSION,
      orderId: order.id,
      pageViewUuid,
    });
  }, [order, pageViewUuid]);
}
