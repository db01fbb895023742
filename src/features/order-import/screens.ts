import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "EmailForwardingInfo",
    getComponent: lazyScreen(
      () => import("./forwarding/EmailForwardingInfoScreen"),
      "EmailForwardingInfoScreen",
    ),
    initialParams: { pageType: PageType.EmailForwardingInfo, autoReportPageView: true },
  },
  {
    name: "EmailPreview",
    getComponent: lazyScreen(() => import("./emails/EmailPreviewScreen"), "EmailPreviewScreen"),
    getId: ({ params }) => params?.emailId,
    initialParams: { pageType: PageType.EmailPreview, autoReportPageView: true },
  },
  {
    name: "EmailsList",
    getComponent: lazyScreen(() => import("./emails/EmailsListScreen"), "EmailsListScreen"),
    getId: ({ params }) => params?.mailbox.email,
    initialParams: { autoReportPageView: false },
  },
  {
    name: "FindTrackingNumberInEmail",
    getComponent: lazyScreen(
      () => import("./emails/FindTrackingNumberInEmailScreen"),
      "FindTrackingNumberInEmailScreen",
    ),
    initialParams: { autoReportPageView: false },
  },
  {
    name: "ProgressiveOnboarding.AutoImportOrdersProfile",
    getComponent: lazyScreen(
      () => import("./mailboxes/AutoImportOrdersProfileScreen"),
      "AutoImportOrdersProfileScreen",
    ),
    initialParams: {
      pageType: PageType.AccountSettings,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ referralType }) => (referralType ? { referralType } : {}),
    },
  },
] as const satisfies readonly StackScreen[];
