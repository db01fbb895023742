import { signal } from "@preact/signals-react";
import { colord } from "colord";
import { randomUUID } from "@/platform/random";
import type { CurrentPage, PageSearchContext, TabName } from "./context";
import { stackOverTabs } from "./currentStack";
import { PageType } from "./pageType";

/** Late components of a page further back get a newer uuid. */
const REMEMBERED_ROUTES = 200;

type SharedValues = Pick<
  CurrentPage,
  "bottomTabBarColor" | "isScrolling" | "isOverscrolled" | "scrollPosition" | "lastScrollEndPosition"
>;

export function createCurrentPage(sharedValues: SharedValues): CurrentPage {
  let page: { type: PageType; value?: string; uuid: string } = { type: PageType.Unknown, uuid: "" };
  let referral = page;
  let activeTab: TabName = "Home";
  const stackNavigators = new Map<TabName, unknown>();
  const pageViewUuidSignal = signal("");
  const pageViewCount = signal(0);
  const isBottomTabBarColorDark = signal(false);
  const pageSearchContext = signal<PageSearchContext | undefined>(undefined);

  const uuidsOfRoutes = new Map<string, string>();
  /** Of the page view that is about to begin, as soon as somebody asks for it. */
  let nextUuid: string | undefined;

  function setUuidOfRoute(routeKey: string, uuid: string) {
    uuidsOfRoutes.delete(routeKey);
    uuidsOfRoutes.set(routeKey, uuid);
    const [oldest] = uuidsOfRoutes.keys();
    if (uuidsOfRoutes.size > REMEMBERED_ROUTES && oldest) uuidsOfRoutes.delete(oldest);
    return uuid;
  }

  function takeNextUuid() {
    nextUuid ??= randomUUID();
    return nextUuid;
  }

  return {
    ...sharedValues,
    getPageType: () => page.type,
    getPageValue: () => page.value,
    getActiveTab: () => activeTab,
    getPageViewUuid: (routeKey) =>
      routeKey
        ? (uuidsOfRoutes.get(routeKey) ?? setUuidOfRoute(routeKey, takeNextUuid()))
        : pageViewUuidSignal.peek(),
    getReferralPageType: () => referral.type,
    getReferralPageValue: () => referral.value,
    getReferralPageViewUuid: () => referral.uuid,
    setPageType: (type) => {
      page = { ...page, type };
    },
    setPageValue: (value) => {
      page = { ...page, value };
    },
    setStackNavigator: (tab, navigator) => {
      stackNavigators.set(tab, navigator);
    },
    getCurrentTabStackNavigator: () => stackNavigators.get(activeTab),
    setActiveTab: (tab) => {
      activeTab = tab;
    },
    resetPageViewUuid: () => {
      pageViewUuidSignal.value = takeNextUuid();
    },
    beginPageView: ({ pageType, pageValue, referralType, referralPageValue, routeKeys }) => {
      const known = uuidsOfRoutes.get(routeKeys.at(-1) ?? "");
      const isReturn = known !== undefined && known !== nextUuid;
      const uuid = takeNextUuid();
      nextUuid = undefined;
      for (const key of routeKeys) setUuidOfRoute(key, uuid);
      referral = { type: referralType ?? PageType.Unknown, value: referralPageValue, uuid: page.uuid };
      page = { type: pageType, value: pageValue, uuid };
      pageViewUuidSignal.value = uuid;
      pageViewCount.value += 1;
      return isReturn;
    },
    canNavigateToTargetScreenFromCurrentStack: ({ navigationState, screenName }) =>
      stackOverTabs(navigationState)?.screenNames.includes(screenName) ?? false,
    getCurrentStackName: (navigationState) => stackOverTabs(navigationState)?.name,
    isBottomTabBarColorDark,
    setBottomTabBarColor: (color) => {
      sharedValues.bottomTabBarColor.value = color;
      isBottomTabBarColorDark.value = colord(color).isDark();
    },
    pageSearchContext,
    setPageSearchContext: (context) => {
      pageSearchContext.value = context;
    },
    pageViewUuidSignal,
    pageViewCount,
  };
}
