import { NavigationContainerRefContext } from "@react-navigation/native";
import { useContext, useRef } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { setAppOpenTriggeredExternally } from "@/network/links/appBootPriorityLink";
import { useDismissAllModals } from "@/shared/components/modal/useModal";
import type { FormattedNotification } from "./formattedNotification";
import * as is from "./notificationTypes";
import { useAbandonedCartNotification } from "./useAbandonedCartNotification";
import { useAuthenticationNotification } from "./useAuthenticationNotification";
import { useAuthenticationResponse } from "./useAuthenticationResponse";
import { useCarbonOffsetNotification } from "./useCarbonOffsetNotification";
import { useDeeplinkNotification } from "./useDeeplinkNotification";
import { useEscrowVerificationNotification } from "./useEscrowVerificationNotification";
import { useHandleInstallmentOrderNotification } from "./useHandleInstallmentOrderNotification";
import { useHandleOrderNotification } from "./useHandleOrderNotification";
import { useHandleProductReviewCollectNotification } from "./useHandleProductReviewCollectNotification";
import { useHandleSearchingOrdersNotification } from "./useHandleSearchingOrdersNotification";
import { useHandleTrackerNotification } from "./useHandleTrackerNotification";
import { useProductDropNotification } from "./useProductDropNotification";
import { useBackInStockNotification, usePriceDropNotification } from "./useProductOfferNotification";
import { useReportPushNotification } from "./useReportPushNotification";
import { useTovoCashEarnedNotification } from "./useTovoCashEarnedNotification";

type Handler = (notification: FormattedNotification) => unknown;

/**
 * Gives the function that every push goes through, be it that it comes in or that the user opens it. What it leads
 * to waits for the tabs: the app's start and onboarding would throw it away.
 */
export function useNotificationHandler() {
  const report = useReportPushNotification();
  const dismissAllModals = useDismissAllModals();
  const container = useContext(NavigationContainerRefContext);
  const handlers = useHandlers();
  const waiting = useRef<FormattedNotification[]>([]);

  const hasTabs = () => container?.getRootState()?.routes.some(({ name }) => name === "App");

  async function dispatch(notification: FormattedNotification) {
    dismissAllModals();
    const [, handle] = handlers.find(([test]) => test(notification)) ?? [];
    await handle?.(notification);
  }

  const { send } = useActions(() => ({
    async handle(notification: FormattedNotification) {
      safeFireAndForget(() => report(notification));
      setAppOpenTriggeredExternally();
      // Whoever waits for the answer to a purchase shall have it at once.
      if (hasTabs() || is.isAuthenticationUserResponse(notification)) return dispatch(notification);
      const { foreground } = notification;
      // The user can only be led to one place: that of the push which they opened last.
      waiting.current = [
        ...waiting.current.filter((earlier) => earlier.foreground || foreground),
        notification,
      ];
    },
    dispatchWaiting() {
      if (!waiting.current.length || !hasTabs()) return;
      const due = waiting.current;
      waiting.current = [];
      for (const notification of due) safeFireAndForget(() => dispatch(notification));
    },
  }));
  useEventBusConsumer({ eventId: "navigation_state_change", observer: send.dispatchWaiting });

  return send.handle;
}

/** The first whose test holds is the one. */
function useHandlers(): [test: (notification: FormattedNotification) => boolean, handle: Handler][] {
  const { navigateAutoImportOrders } = useNavigateAutoImportOrders();
  const showEscrow = useEscrowVerificationNotification();
  const handleProductDrop = useProductDropNotification();
  return [
    [is.isDeliveryNotification, useHandleTrackerNotification()],
    [is.isCarbonOffsetNotification, useCarbonOffsetNotification()],
    [is.isInstallmentsOrderNotification, useHandleInstallmentOrderNotification()],
    [is.isProductReviewCollectNotification, useHandleProductReviewCollectNotification()],
    [is.isOrderNotification, useHandleOrderNotification()],
    [is.isVerifyAccountNotification, () => navigateAutoImportOrders()],
    [is.isProductDropLiveNotification, handleProductDrop],
    [is.isProductDropAccessGrantedNotification, handleProductDrop],
    [is.isDeeplinkNotification, useDeeplinkNotification()],
    [is.isAuthenticationUserResponse, useAuthenticationResponse()],
    [is.isAuthenticationNotification, useAuthenticationNotification()],
    [is.isSearchingOrdersNotification, useHandleSearchingOrdersNotification()],
    [is.isBackInStockNotification, useBackInStockNotification()],
    [is.isPriceDropNotification, usePriceDropNotification()],
    [is.isAbandonedCartNotification, useAbandonedCartNotification()],
    [is.isTovoCashEarnedNotification, useTovoCashEarnedNotification()],
    [
      (notification) => is.isPushType(notification, "EscrowVerificationRequired"),
      ({ foreground }) => !foreground && showEscrow(),
    ],
  ];
}
