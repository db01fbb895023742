import { NetworkStatus } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useMemo } from "react";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { useCurrentPageData } from "@/core/currentPage/context";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { isSame } from "@/core/lib/globalIds";
import { useConst, useOnValueChange } from "@/core/state/hooks";
import { FeedContextProvider } from "@/features/feed/legacy/FeedContext";
import { OrderConfirmationOrderDetails } from "@/features/orders/confirmation/OrderConfirmationOrderDetails";
import { OrderInListFragmentDoc } from "@/features/orders/data/ordersList.generated";
import { TrackerScreenConfetti } from "@/features/orders/delivery-screen/TrackerScreenConfetti";
import { OrderManagementHeader } from "@/features/orders/order-menu/OrderManagementHeader";
import { useOrderOverflowMenu } from "@/features/orders/order-menu/useOrderOverflowMenu";
import { ClaimReturn } from "@/features/orders/promise/ClaimReturn";
import type { ScreenHeaderOptions } from "@/navigation/chrome/ScreenHeader";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { askOnceConnected } from "@/network/hooks/askUntilAnswered";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { useOnAppActivate } from "@/platform/appState";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { AskableItem } from "@/shop/agent/AskableItem";
import { NotificationWinbackBanner } from "./NotificationWinbackBanner";
import { OrderManagementOrderNotFound } from "./OrderManagementOrderNotFound";
import { OrderManagementScreenPlaceholder } from "./OrderManagementScreenPlaceholder";
import { OrderPageQuestions } from "./OrderPageQuestions";
import { OrderPageSections } from "./OrderPageSections";
import { useOrderManagementFeedVersionReporter } from "./useFeedVersionReporter";
import { useOrderManagement } from "./useOrderManagement";
import { useOrderManagementConfetti } from "./useOrderManagementConfetti";

interface Props {
  route: {
    params: {
      orderId: string;
      /** A link leads to the claim of a late order. */
      displayClaimPromiseSheet?: boolean;
      /** The order may not have come into the app yet. */
      ignoreOrderNotFound?: boolean;
    };
  };
}

/** One order: how far it is, what is in it and what can be done about it. */
export function OrderPageScreen({ route: { params } }: Props) {
  const { orderId, displayClaimPromiseSheet, ignoreOrderNotFound } = params;
  const { data, isWhole, error, interactive, networkStatus, orderNotFound, refetch, startPolling } =
    useOrderManagement(orderId);
  const measured = useReactivePerformanceMeasurePropsSignal({ interactive, error });
  const { getPageViewUuid } = useCurrentPageData();
  const order = data.value?.order;
  const listed = useListedOrder(orderId);
  useOrderManagementFeedVersionReporter({ order, pageViewUuid: getPageViewUuid() });
  const { shouldShowConfetti, endConfetti } = useOrderManagementConfetti(order);

  const isThisOrder = ({ orderId: changed }: { orderId?: string }) => !!changed && isSame(orderId, changed);
  const renew = () => void refetch().catch(() => askOnceConnected(refetch));
  useEventBusConsumer({
    eventIds: [
      "installments_order_notification_received",
      "order_management_refetch",
      "order_notification_received",
    ],
    observer: (changed) => isThisOrder(changed) && renew(),
  });
  // Returns are also made in minis. News of a package don't say whose it is.
  useEventBusConsumer({ eventIds: ["mini_app_closed", "tracker_notification_received"], observer: renew });
  // Packages travel on while the app is away.
  useOnAppActivate(renew);
  // One that is marked on its own screen changes what can be done here, such as a review.
  const arrivals = order?.deliveries?.nodes.map(({ id, deliveredAt }) => `${id}: ${deliveredAt}`).join();
  useOnValueChange(arrivals, (_now, before) => before !== undefined && renew());
  useEventBusConsumer({
    eventIds: ["order_marked_as_delivered", "order_marked_as_delivered_undo", "branded_promise_claimed"],
    observer: (changed) => isThisOrder(changed) && startPolling(),
  });

  const openMenu = useOrderOverflowMenu(order);
  const hasMenu = !!order;
  const headerOptions = useMemo(
    (): ScreenHeaderOptions => ({
      rightActions: hasMenu
        ? [
            {
              icon: "overflow",
              accessibilityLabel: t("OrderManagement.Overflow.A11yLabel"),
              onPress: openMenu,
            },
          ]
        : undefined,
    }),
    [hasMenu, openMenu],
  );

  const contents = () => {
    if (order) {
      return (
        <>
          <OrderManagementHeader order={order} />
          <NotificationWinbackBanner order={order} />
          <ClaimReturn order={order} isAskedFor={displayClaimPromiseSheet} />
          <OrderPageSections
            sections={order.orderManagementFeed?.nodes ?? []}
            isWhole={isWhole}
            orderId={order.id}
            corvaneOrderId={order.corvaneOrderId}
            rezeId={order.reze?.id}
          >
            <Box marginHorizontal="screen-margin" marginTop="section-gap">
              <OrderConfirmationOrderDetails order={order} />
            </Box>
          </OrderPageSections>
        </>
      );
    }
    if (error.value) return <QueryErrorView refetch={() => void refetch().catch(() => undefined)} />;
    // Also one that was here a moment ago, and was deleted elsewhere.
    const isGone = networkStatus.value === NetworkStatus.ready && !!data.value;
    if (isGone && (ignoreOrderNotFound || !orderNotFound.value)) {
      return (
        <ErrorView
          title={t("OrderManagement.NotFound.Title")}
          description={t("OrderManagement.NotFound.Description")}
        />
      );
    }
    return (
      <>
        {listed && <OrderManagementHeader order={listed} />}
        <OrderManagementScreenPlaceholder isBelowHeader={!!listed} />
      </>
    );
  };

  return (
    <FeedContextProvider pageType={PageType.OrderManagement} pageValue={orderId}>
      <VirtualizedTrackingProvider>
        {order && <AskableItem item={{ type: "order", id: `order ${order.id}`, orderId: order.id }} />}
        <ScrollableLayout
          screenName={PageType.OrderManagement}
          headerOptions={headerOptions}
          performanceMeasurePropsSignal={measured}
          hideGutters
        >
          {contents()}
        </ScrollableLayout>
        <OrderManagementOrderNotFound
          orderNotFound={orderNotFound.value}
          ignoreOrderNotFound={ignoreOrderNotFound}
        />
        {shouldShowConfetti && <TrackerScreenConfetti onConfettiFinished={endConfetti} />}
        <OrderPageQuestions
          order={order}
          networkStatus={networkStatus.value}
          isCelebrating={shouldShowConfetti}
        />
      </VirtualizedTrackingProvider>
    </FeedContextProvider>
  );
}

/** What the list that the user comes from knows of the order already. */
function useListedOrder(orderId: string) {
  const { cache } = useApolloClient();
  return useConst(() =>
    cache.readFragment({
      fragment: OrderInListFragmentDoc,
      fragmentName: "OrderInList",
      id: `Order:${orderId}`,
    }),
  );
}
