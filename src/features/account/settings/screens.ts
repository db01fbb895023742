import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

const page = (pageType: PageType) => ({ pageType, autoReportPageView: true });

export default [
  {
    name: "Account.About",
    getComponent: lazyScreen(() => import("./AboutScreen"), "AboutScreen"),
    initialParams: page(PageType.About),
  },
  {
    name: "Account.Appearance",
    getComponent: lazyScreen(() => import("./AppearanceSettingsScreen"), "AppearanceSettingsScreen"),
    initialParams: page(PageType.AppearanceSettings),
  },
  {
    name: "Account.Currency",
    getComponent: lazyScreen(() => import("./CurrencyScreen"), "CurrencyScreen"),
    initialParams: page(PageType.AccountSettings),
  },
  {
    name: "Account.DevelopmentMode",
    getComponent: lazyScreen(() => import("./DevelopmentModeScreen"), "DevelopmentModeScreen"),
    initialParams: page(PageType.AccountSettings),
  },
  {
    name: "Account.Minis",
    getComponent: lazyScreen(() => import("./AccountMinisFeedScreen"), "AccountMinisFeedScreen"),
    initialParams: page(PageType.AccountMinisList),
  },
  {
    name: "Account.Pass",
    getComponent: lazyScreen(() => import("./MyTovoPassScreen"), "MyTovoPassScreen"),
    initialParams: page(PageType.AccountSettings),
    options: { headerShown: false },
  },
  {
    name: "Account.Settings",
    getComponent: lazyScreen(() => import("./AccountSettingsScreen"), "AccountSettingsScreen"),
    initialParams: page(PageType.AccountSettings),
  },
  {
    name: "Account.Support",
    getComponent: lazyScreen(() => import("./AccountSupportScreen"), "AccountSupportScreen"),
    initialParams: page(PageType.AccountSupport),
  },
  {
    name: "Support.Chat",
    getComponent: lazyScreen(() => import("./SupportChatScreen"), "SupportChatScreen"),
    initialParams: page(PageType.AccountSupport),
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
