import { type ReadonlySignal, signal } from "@preact/signals-react";
import type { NavigationState } from "@react-navigation/native";
import { createContext, useContext } from "react";
import type { SharedValue } from "react-native-reanimated";
import { PageType } from "./pageType";

export type TabName = "Home" | "Orders" | "Search" | "Threads" | "Account";

/** All products are searched without any target too; then no query is known. */
export type SearchTargetType =
  | "product_search"
  | "reze_search"
  | "orders_search"
  | "offers_search"
  | "agent_search"
  | "product_details"
  | "order_details";

/** What the tab bar's search entry searches on the current page. */
export interface PageSearchContext {
  searchTargetType: SearchTargetType;
  rezeId?: string;
  rezeName?: string;
  logoImageUrl?: string;
  query?: string;
  /** The key of the route that set it. */
  navigationRouteKey?: string;
}

/** A page view as it begins. */
interface PageView {
  pageType: PageType;
  pageValue?: string;
  referralType?: PageType;
  referralPageValue?: string;
  /** Of the route that shows the page, and before it those of the routes that hold it. */
  routeKeys: readonly string[];
}

/** Where the user is. Getters answer with the latest value whenever they are called. */
export interface CurrentPage {
  getPageType: () => PageType;
  getPageValue: () => string | undefined;
  getActiveTab: () => TabName;
  /**
   * Of the current page view; with a route's key, of the page view that the route has or is about to get. A new
   * screen renders before navigation reports it.
   */
  getPageViewUuid: (routeKey?: string) => string;
  getReferralPageType: () => PageType;
  getReferralPageValue: () => string | undefined;
  getReferralPageViewUuid: () => string;
  setPageType: (pageType: PageType) => void;
  setPageValue: (pageValue: string | undefined) => void;
  setStackNavigator: (tab: TabName, navigator: unknown) => void;
  getCurrentTabStackNavigator: () => unknown;
  setActiveTab: (tab: TabName) => void;
  /** Renews the uuid ahead of the page view that begins next, which keeps it: focus has moved to another tab. */
  resetPageViewUuid: () => void;
  /** Answers whether the route had a page view before, so that the user came back to it. */
  beginPageView: (pageView: PageView) => boolean;
  /** Whether a stack over the tabs is on screen, and has a screen of that name. */
  canNavigateToTargetScreenFromCurrentStack: (target: {
    navigationState: NavigationState | undefined;
    screenName: string;
  }) => boolean;
  /** The route that holds the stack on screen, when it lies over the tabs. */
  getCurrentStackName: (navigationState: NavigationState | undefined) => string | undefined;
  bottomTabBarColor: SharedValue<string>;
  isBottomTabBarColorDark: ReadonlySignal<boolean>;
  setBottomTabBarColor: (color: string) => void;
  pageSearchContext: ReadonlySignal<PageSearchContext | undefined>;
  setPageSearchContext: (context: PageSearchContext | undefined) => void;
  pageViewUuidSignal: ReadonlySignal<string>;
  /** How many page views have begun. A change of tab tells the next uuid before the page view of its screen begins. */
  pageViewCount: ReadonlySignal<number>;
  isScrolling: SharedValue<boolean>;
  isOverscrolled: SharedValue<boolean>;
  scrollPosition: SharedValue<number>;
  lastScrollEndPosition: SharedValue<number>;
}

const holder = <Value>(value: Value) => ({ value }) as SharedValue<Value>;
const nothing = () => undefined;

export const DEFAULT_CURRENT_PAGE_CONTEXT: CurrentPage = {
  getPageType: () => PageType.Unknown,
  getPageValue: nothing,
  getActiveTab: () => "Home",
  getPageViewUuid: () => "",
  getReferralPageType: () => PageType.Unknown,
  getReferralPageValue: nothing,
  getReferralPageViewUuid: () => "",
  setPageType: nothing,
  setPageValue: nothing,
  setStackNavigator: nothing,
  getCurrentTabStackNavigator: nothing,
  setActiveTab: nothing,
  resetPageViewUuid: nothing,
  beginPageView: () => false,
  canNavigateToTargetScreenFromCurrentStack: () => false,
  getCurrentStackName: nothing,
  bottomTabBarColor: holder("rgba(255, 255, 255, 0.85)"),
  isBottomTabBarColorDark: signal(false),
  setBottomTabBarColor: nothing,
  pageSearchContext: signal(undefined),
  setPageSearchContext: nothing,
  pageViewUuidSignal: signal(""),
  pageViewCount: signal(0),
  isScrolling: holder(false),
  isOverscrolled: holder(false),
  scrollPosition: holder(0),
  lastScrollEndPosition: holder(0),
};

export const CurrentPageContext = createContext(DEFAULT_CURRENT_PAGE_CONTEXT);

export const useCurrentPageData = () => useContext(CurrentPageContext);
