import { PageType } from "@/core/currentPage/pageType";
import type { NavigationSource } from "./navigationSource";

/** How a page view is described. */
export interface PageViewConfig {
  pageType: PageType;
  pageValue?: string;
  referralType?: PageType;
  referralPageValue?: string;
  referralSectionName?: string;
  pageCategory?: string;
}

/** What a route's parameters tell about its page views. */
export interface PageParams {
  pageType?: PageType;
  /**
   * The navigation reports the screen's page views; without it the screen does, if anybody. "returns" are all but the
   * first, of a screen that reports that one itself.
   */
  autoReportPageView?: boolean | "returns";
  /** The screen only leads on to another. It is no page that the user visits or comes from. */
  makesWay?: boolean;
  pageValue?: string | number;
  /** Stands for an absent `pageValue`. */
  id?: string | number;
  /** Where the user comes from, as the page's opener tells it: some pages take it whole, others in two. */
  referral?: { pageType?: PageType; pageValue?: string };
  referralPageType?: PageType | null;
  referralPageValue?: string;
  /** The notification that has led here. */
  navigationSource?: NavigationSource;
  referralSectionName?: string;
  pageCategory?: string;
  /** What the screen knows better, from its own parameters and those of the page before. */
  // biome-ignore lint/suspicious/noExplicitAny: a screen names the parameters that it takes.
  mapParamsToPageViewConfig?: (params: any, previousParams?: any) => Partial<PageViewConfig>;
}

interface PageRoute {
  params?: PageParams;
}

/** Describes the page view of a route that was reached from another. */
export function getPageViewConfig(route: PageRoute, previousRoute?: PageRoute): PageViewConfig {
  const { params = {} } = route;
  const previous = previousRoute?.params ?? {};
  const referral = previous.mapParamsToPageViewConfig?.(previous);
  return {
    pageType: params.pageType ?? PageType.Unknown,
    pageValue: pageValueOf(params),
    referralType: referral?.pageType ?? previous.pageType,
    referralPageValue: referral?.pageValue ?? pageValueOf(previous),
    referralSectionName: params.referralSectionName,
    pageCategory: params.pageCategory,
    // Also its absent fields count: an order page has no referral but the one that it was given.
    ...params.mapParamsToPageViewConfig?.(params, previous),
  };
}

const pageValueOf = ({ pageValue, id }: PageParams) => (pageValue ?? id)?.toString();
