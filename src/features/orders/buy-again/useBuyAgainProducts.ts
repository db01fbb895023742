import { useEventBusConsumer } from "@/core/eventBus";
import { usePagedList } from "@/features/orders/data/usePagedList";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { BuyAgainProductsDocument } from "./buyAgain.generated";

/** Everybody asks for the same first page, and so shares one list. */
const FIRST_PAGE = { first: 10 };

/** What the user has bought before, the last first, page by page. */
export function useBuyAgainProducts({ pageSize = 10 } = {}) {
  const query = useQuerySignal(BuyAgainProductsDocument, {
    variables: FIRST_PAGE,
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // The shelf does without, and the screen shows the failure.
    useDefaultErrorHandling: false,
  });
  const list = usePagedList(query, "buyAgainProducts", {
    sizeVariable: "first",
    nextPage: (after) => ({ first: pageSize, after }),
  });
  useEventBusConsumer({
    eventIds: ["buy_again_add_to_cart_failed", "refetch_buy_again_products"],
    // The user didn't ask for it, and what is shown stays.
    observer: () => void query.refetch().catch(() => undefined),
  });
  return list;
}
