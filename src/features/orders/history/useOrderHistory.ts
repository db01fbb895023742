import { OrdersAndTrackingSortBy } from "@app/schema";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { BRING_ORDERS_LATER, UNTIL_THEY_COME } from "@/features/orders/data/ordersToCome";
import { usePagedList } from "@/features/orders/data/usePagedList";
import { usePollingEnhancerSignal } from "@/network/hooks/usePollingEnhancerSignal";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { log } from "@/observability/metrics";
import { useToast } from "@/shared/components/toast/useToast";
import { OrderHistoryDocument } from "./orderHistory.generated";

const INITIAL_PAGINATION_SIZE = 20;
const PAGINATION_SIZE = 10;

const wanted = { archived: false, sortBy: OrdersAndTrackingSortBy.PLACED_AT_DESC };

/** All that the user has ordered and not archived, the last order first, page by page. */
export function useOrderHistory() {
  const toast = useToast();
  const query = useQuerySignal(OrderHistoryDocument, {
    variables: { ...wanted, pageSize: INITIAL_PAGINATION_SIZE },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // The screen shows the failure while it has nothing else.
    useDefaultErrorHandling: false,
  });
  const { startPolling } = usePollingEnhancerSignal(query);
  // The history asks for a mailbox itself, and promises what is in it.
  useEventBusConsumer({ eventIds: BRING_ORDERS_LATER, observer: () => startPolling(UNTIL_THEY_COME) });
  const list = usePagedList(query, "deliveriesOrdersList", {
    sizeVariable: "pageSize",
    nextPage: (after) => ({ ...wanted, pageSize: PAGINATION_SIZE, after }),
    onNextPageError(error, variables) {
      toast.showErrorWithNetworkCheck(t("OrderHistory.FetchMore.Error"));
      log(error, { query: "OrderHistory", variables });
    },
  });
  return { ...list, query };
}
