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
  const { referral, referralPageType, referralPageValue } = params;
  const pageType = waysIn.find((way) => way === (referral?.pageType ?? referralPageType));
  if (!pageType || taken.has(params)) return undefined;
  taken.add(params);
  return { params: { pageType, pageValue: referral?.pageValue ?? referralPageValue } };
}
