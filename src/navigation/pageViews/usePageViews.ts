import { NavigationContainerRefContext } from "@react-navigation/native";
import { useContext, useEffect, useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { pagePerformance } from "@/observability/pages/pagePerformance";
import { ignoreSecondTap } from "@/platform/secondTap";
import { UNDERCART_ROUTE, useAppState } from "../underCart/appState";
import { getPageViewConfig, type PageParams } from "./getPageViewConfig";
import { shownRoutes } from "./shownRoutes";
import { takeWayIn } from "./takeWayIn";
import { isFirstPageViewReported } from "./useOnFirstPageView";

interface PageRoute {
  key: string;
  params?: PageParams & { screen?: string };
}

/**
 * Begins a page view for each route that the user reaches, and tells of every change of the navigation state.
 * Mounted once, inside the navigation container.
 */
export function usePageViews() {
  const container = useContext(NavigationContainerRefContext);
  const { reportEvent, page } = useQuillet();
  const { underCartState } = useAppState();
  const shown = useRef<PageRoute>(undefined);

  const { send } = useActions(() => ({
    follow() {
      const cart = underCartState.peek();
      const routes = shownRoutes(container?.getRootState(), cart.open) as PageRoute[];
      const route = routes.at(-1);
      // In a browser a stack's file can be on its way, and with it the page that the stack begins with.
      if (!route?.params?.makesWay && !route?.params?.screen) {
        // Also when it leads to the page that is open already: the next return to that comes from another page.
        const wayIn = takeWayIn(route?.key === UNDERCART_ROUTE.key ? cart.params : route?.params);
        if (route && route.key !== shown.current?.key) begin(route, routes, wayIn);
        shown.current = route;
      }
      produceEventBusEvent("navigation_state_change");
    },
  }));

  function begin(route: PageRoute, routes: readonly PageRoute[], wayIn: ReturnType<typeof takeWayIn>) {
    ignoreSecondTap();
    const config = getPageViewConfig(route, wayIn ?? shown.current);
    const isReturn = page.beginPageView({ ...config, routeKeys: routes.map(({ key }) => key) });
    pagePerformance.setPageStartMark();
    if (isReturn) pagePerformance.markPageAsBackNavigation();
    const ours = route.params?.autoReportPageView;
    if (!(ours === "returns" ? isFirstPageViewReported(route.key) : ours)) return;
    reportEvent({
      type: "page_load",
      pageType: config.pageType,
      pageValue: config.pageValue,
      pageViewUuid: page.getPageViewUuid(),
      previousPageType: config.referralType,
      previousPageValue: config.referralPageValue,
      previousPageViewUuid: page.getReferralPageViewUuid(),
      previousSectionName: config.referralSectionName,
    });
  }

  useEffect(() => container?.addListener("state", send.follow), [container, send]);
  useEffect(() => underCartState.subscribe(() => send.follow()), [underCartState, send]);
}
