import { NotificationFeedCategory } from "@app/schema";
import { useSignal } from "@preact/signals-react";
import { useScrollToTop } from "@react-navigation/native";
import { useMemo, useRef } from "react";
import type { NativeScrollEvent } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { useQuillet } from "@/analytics/useQuillet";
import { OrdersTrackingInteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { sleep } from "@/core/lib/sleep";
import { useActions, useOnValueChange } from "@/core/state/hooks";
import { useConnectEmailBanner } from "@/features/order-import/connect/useConnectEmailBanner";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { useDeliveriesOrdersListFilteredQuery } from "@/features/orders/data/useDeliveriesOrdersListFilteredQuery";
import {
  isNode,
  isPast,
  type OrdersSection,
  type OrdersSectionItem,
  useOrdersListSections,
} from "@/features/orders/data/useOrdersListSections";
import { keyOfNode } from "@/features/orders/data/useOrdersPages";
import { OrdersNotifications } from "@/features/orders/notices/OrdersNotifications";
import { useOrdersNotices } from "@/features/orders/notices/useOrdersNotices";
import { useReportInitialUnreadNotifications } from "@/features/orders/notices/useReportInitialUnreadNotifications";
import { useNavigateToAddDelivery } from "@/features/orders/useNavigateToAddDelivery";
import { useOrderManagementPrefetch } from "@/features/orders/useOrderManagementPrefetch";
import { SectionListLayout } from "@/navigation/chrome/SectionListLayout";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { showQueryError } from "@/network/hooks/showQueryError";
import { hasExternalOrderSource } from "@/network/session/accounts";
import { useAuthentication } from "@/network/session/authentication";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import type { RecyclingListHandle } from "@/shared/components/recycling-list/types";
import { OrdersEventBusConsumers } from "./OrdersEventBusConsumers";
import { OrdersHeader } from "./OrdersHeader";
import { OrdersListLoadingPlaceholder } from "./OrdersListLoadingPlaceholder";
import { OrdersListSectionFooterContainer, OrdersListSectionHeaderContainer } from "./OrdersListSectionEdges";
import { OrdersListSectionItemContainer } from "./OrdersListSectionItemContainer";
import { OrdersScreenListEmpty } from "./OrdersScreenListEmpty";
import { OrdersScreenListFooter } from "./OrdersScreenListFooter";
import { reportOrdersTrackingEvent } from "./reportOrdersTrackingEvent";
import { SectionDisappearProvider } from "./sectionDisappear";
import { useOrdersMenuSheet } from "./useOrdersMenuSheet";
import { useOrdersRefetch } from "./useOrdersRefetch";

/** Milliseconds. */
const SCROLL_TO_TOP_DELAY = 200;
const PREFETCH_DELAY = 1000;

const keyOf = (item: OrdersSectionItem, section: OrdersSection) =>
  isNode(item) ? keyOfNode(item) : section.key;

/** The orders tab: all that the user has bought and waits for. */
export function OrdersScreen() {
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const { accounts, isGuestUser } = useAuthentication();
  const { navigateToAddDelivery } = useNavigateToAddDelivery();
  const { navigateAutoImportOrders } = useNavigateAutoImportOrders();
  const connectEmailBanner = useConnectEmailBanner();
  const list = useDeliveriesOrdersListFilteredQuery();
  const { notices, areReady: areNoticesReady, refetchNotices } = useOrdersNotices(list.isLoading);
  const { sections, showArchivedOrdersButton } = useOrdersListSections({
    orders: list.nodes.value,
    hasMoreOrders: list.hasNextPage.value,
  });
  const arePaymentsKnown = useSignal(false);
  const nodes = list.nodes.value;
  // The next ones that the user may open.
  const ordersIds = useMemo(
    () => nodes.flatMap((node) => (node.__typename === "Order" && !isPast(node) ? node.id : [])).slice(0, 3),
    [nodes],
  );
  useOrderManagementPrefetch({ ordersIds, delay: PREFETCH_DELAY });
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive: list.query.interactive,
    error: list.query.error,
  });
  useReportInitialUnreadNotifications(PageType.OrdersList, NotificationFeedCategory.ORDERS);

  const view = useRef<RecyclingListHandle>(null);
  useScrollToTop(view);
  const scrollEvent = useSharedValue<NativeScrollEvent | undefined>(undefined);
  const { refetch, reportAndRefetch } = useOrdersRefetch({
    refetchOrders: list.refetch,
    refetchNotices,
    reportEvent,
  });
  // A guest who signs in has other orders, and other notices.
  useOnValueChange(isGuestUser.value, (isGuest) => !isGuest && void refetch().catch(() => undefined));

  const { send } = useActions(() => ({
    handleSearchPress: () => navigation.navigate("OrdersSearch"),
    onViewArchivedOrders: () => navigation.navigate("ArchivedOrders"),
    onViewPastOrders: () => navigation.navigate("Orders.Past"),
    onAddDelivery() {
      reportOrdersTrackingEvent(OrdersTrackingInteractionType.OrdersListEmptyStateAddDelivery, reportEvent);
      navigateToAddDelivery({ referral: { pageType: PageType.OrdersList } });
    },
    onAutoImport() {
      reportOrdersTrackingEvent(OrdersTrackingInteractionType.OrdersListEmptyStateAutoImport, reportEvent);
      navigateAutoImportOrders();
    },
    /** The notices open in their place, which has to be on the screen. */
    async handleBeforeOpen() {
      if ((scrollEvent.get()?.contentOffset.y ?? 0) <= 0) return;
      void view.current?.scrollToOffset({ offset: 0, animated: true });
      await sleep(SCROLL_TO_TOP_DELAY);
    },
    renderSectionHeader: ({ section }: { section: OrdersSection }) =>
      section.headerText && (
        <OrdersListSectionHeaderContainer
          section={section}
          action={
            section.key === "past_orders"
              ? { text: t("OrdersList.PastOrdersCTA"), onPress: send.onViewPastOrders }
              : undefined
          }
        />
      ),
    // A section that loads itself keeps its own distance: it can turn out to be empty.
    renderSectionFooter: ({ section }: { section: OrdersSection }) =>
      section.data.every(isNode) && <OrdersListSectionFooterContainer section={section} />,
  }));

  const openMenu = useOrdersMenuSheet({
    navigateToAccounts: navigateAutoImportOrders,
    isConnectAccountsDisabled: !accounts.value,
  });
  const isLoggedInUser = !isGuestUser.value;
  const hasNotices = notices.some(({ interactedWithAt }) => interactedWithAt === null);

  return (
    <SectionDisappearProvider sections={sections}>
      <OrdersHeader
        actions={[
          {
            key: "search",
            icon: "search",
            accessibilityLabel: t("OrdersHome.Search"),
            onPress: send.handleSearchPress,
          },
          {
            key: "menu",
            icon: "overflow",
            accessibilityLabel: t("OrdersHome.MoreOptions"),
            onPress: openMenu,
          },
        ]}
      />
      <SectionListLayout
        ref={view}
        screenName={PageType.OrdersList}
        // The skeleton comes at once.
        renderAfterInteraction={false}
        performanceMeasurePropsSignal={measured}
        data={sections}
        keyExtractor={keyOf}
        estimatedItemSize={96}
        scrollEvent={scrollEvent}
        ListHeaderComponent={
          // None where there is nothing to say: what an empty list says then stands in the middle of the screen.
          hasNotices || connectEmailBanner ? (
            <>
              <OrdersNotifications data={notices} onStackOpenStart={send.handleBeforeOpen} />
              {connectEmailBanner}
            </>
          ) : undefined
        }
        renderItem={(row) => <OrdersListSectionItemContainer {...row} arePaymentsKnown={arePaymentsKnown} />}
        renderSectionHeader={send.renderSectionHeader}
        renderSectionFooter={send.renderSectionFooter}
        loading={list.isLoading.value || !areNoticesReady}
        LoadingComponent={OrdersListLoadingPlaceholder}
        error={list.hasFailed.value}
        ListEmptyComponent={
          <OrdersScreenListEmpty
            isLoggedInUser={isLoggedInUser}
            hasExternalOrderSourceAccount={hasExternalOrderSource(accounts.value ?? [])}
            onAutoImport={send.onAutoImport}
            onAddDelivery={send.onAddDelivery}
            onViewArchivedOrders={send.onViewArchivedOrders}
          />
        }
        ListFooterComponent={
          // The empty view says the same.
          sections.length > 0 && (
            <OrdersScreenListFooter
              isLoggedInUser={isLoggedInUser}
              onViewArchivedOrders={send.onViewArchivedOrders}
              showArchivedOrdersButton={showArchivedOrdersButton}
            />
          )
        }
        hasNextPage={list.hasNextPage.value}
        onEndReached={list.fetchMore}
        onRefresh={() => void refetch().catch(showQueryError)}
        refreshing={list.refreshing.value}
      />
      <TabBarContextSetter searchTargetType="orders_search" />
      <OrdersEventBusConsumers
        reportEvent={reportEvent}
        startPolling={list.startPolling}
        removeFromStore={list.removeFromStore}
        updateOrderInStore={list.updateOrderInStore}
        reportAndRefetch={reportAndRefetch}
        refetchNotifications={() => void refetchNotices().catch(() => undefined)}
      />
    </SectionDisappearProvider>
  );
}
