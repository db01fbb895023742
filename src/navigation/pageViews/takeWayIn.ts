import { PageType } from "@/core/currentPage/pageType";
import type { PageParams } from "./getPageViewConfig";

const waysIn = [
  PageType.AdsLanding,
  PageType.DeepLinkUrl,
  PageType.MultiBrokerDeepLinkUrl,
  PageType.PushNotification,
] as const;

const taken = new WeakSet<PageParams>();

/**
 * The link or notification by which a page was opened, in place of the page before. Only once: whoever comes back to
 * the page comes from another one.
 */
export function takeWayIn(params: PageParams = {}): { params: PageParams } | undefined {
  const { referral, referralPageType, referralPageValue, navigationSource } = params;
  const told = referral?.pageType ?? referralPageType ?? (navigationSource && PageType.PushNotification);
  const pageType = waysIn.find((way) => way === told);
  if (!pageType || taken.has(params)) return undefined;
  taken.add(params);
  const pageValue = referral?.pageValue ?? referralPageValue ?? navigationSource?.notificationId;
  return { params: { pageType, pageValue } };
}
