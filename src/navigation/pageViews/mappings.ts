import { PageType } from "@/core/currentPage/pageType";
import type { PageViewConfig } from "./getPageViewConfig";
import { type NavigationSource, NavigationSourceType } from "./navigationSource";

interface OrderParams {
  orderId: string;
  referral?: { pageType?: PageType; pageValue?: string };
  navigationSource?: NavigationSource;
}

/** An order page was reached from where its opener says, or from nowhere. */
export const mapOrderPageView = ({ orderId, referral, navigationSource }: OrderParams): PageViewConfig => ({
  pageType: PageType.OrderManagement,
  pageValue: orderId,
  ...(navigationSource?.type === NavigationSourceType.Notification
    ? { referralType: PageType.PushNotification, referralPageValue: navigationSource.notificationId }
    : { referralType: referral?.pageType, referralPageValue: referral?.pageValue }),
});

interface ReviewParams {
  orderId: string;
  lineItemId: string;
  entryPointType?: string;
  referralType?: PageType;
  rating?: number;
}

const referralsOfEntryPoints: { [entryPointType: string]: PageType | undefined } = {
  push_notification: PageType.PushNotification,
  in_app_notification: PageType.NotificationsCenter,
  email: PageType.ReviewEmailNotification,
};

/** The opener's own `referralType` counts before that of the entry point. */
export function mapReviewPageView(params: ReviewParams): PageViewConfig {
  const referralType = referralsOfEntryPoints[params.entryPointType ?? ""];
  return {
    pageType: PageType.ReviewLineItem,
    pageValue: params.lineItemId,
    ...(referralType && { referralType }),
    ...params,
  };
}
