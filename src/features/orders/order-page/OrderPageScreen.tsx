import { NetworkStatus } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useMemo } from "react";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import { FeedContextProvider } from "@/features/feed/legacy/FeedContext";
import { OrderConfirmationOrderDetails } from "@/features/orders/confirmation/OrderConfirmationOrderDetails";
import { OrderInListFragmentDoc } from "@/features/orders/data/ordersList.generated";
import { OrderManagementHeader } from "@/features/orders/order-menu/OrderManagementHeader";
import { useOrderOverflowMenu } from "@/features/orders/order-menu/useOrderOverflowMenu";
import { ClaimReturn } from "@/features/orders/promise/ClaimReturn";
import { UserSatisfactionElementReportingProvider } from "@/features/orders/survey/UserSatisfactionElementReportingProvider";
import type { ScreenHeaderOptions } from "@/navigation/chrome/ScreenHeader";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { AskableItem } from "@/shop/agent/AskableItem";
import { NotificationWinbackBanner } from "./NotificationWinbackBanner";
import { OrderManagementOrderNotFound } from "./OrderManagementOrderNotFound";
import { OrderManagementScreenPlaceholder } from "./OrderManagementScreenPlaceholder";
import { OrderPageQuestions } from "./OrderPageQuestions";
import { OrderPageSections } from "./OrderPageSections";
import { TrackerScreenConfetti } from "./TrackerScreenConfetti";
import { useFollowOrder } from "./useFollowOrder";
import { useOrderManagement } from "./useOrderManagement";
import { useOrderManagementConfetti } from "./useOrderManagementConfetti";
import { useOrderManagementFeedVersionReporter } from "./useOrderManagementFeedVersionReporter";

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
  const { pageViewUuid } = usePageViewUuid();
  const order = data.value?.order;
  const listed = useListedOrder(orderId);
  useOrderManagementFeedVersionReporter({ order, pageViewUuid });
  const { shouldShowConfetti, endConfetti } = useOrderManagementConfetti(order);
  useFollowOrder({ orderId, order, refetch, startPolling });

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
        : [],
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
    if (error.value) return <QueryErrorView refetch={refetch} />;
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
          <UserSatisfactionElementReportingProvider
            pageViewUuid={pageViewUuid}
            pageType={PageType.OrderManagement}
          >
            {contents()}
          </UserSatisfactionElementReportingProvider>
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
