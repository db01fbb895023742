/*
 * Registers the routes for the connection list, a single connection, connecting a partner and a
 * mailbox. Each screen's module is imported lazily, under the name that it exports.
 */
import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

/**
 * Shared by the routes here, so they count as account settings pages.
 */
const initialParams = { pageType: PageType.AccountSettings, autoReportPageView: true };

/**
 * The names stay literal types, while the entries are still checked against StackScreen.
 */
export default [
  {
    name: "Account.Connection",
    getComponent: lazyScreen(
      () => import("./AccountConnectionDetailsScreen"),
      "AccountConnectionDetailsScreen",
    ),
    initialParams,
  },
  {
    name: "Account.Connections",
    getComponent: lazyScreen(() => import("./AccountConnectionsScreen"), "AccountConnectionsScreen"),
    initialParams,
  },
  {
    name: "Account.ConnectPartner",
    getComponent: lazyScreen(
      () => import("./AccountConnectionsConsentScreen"),
      "AccountConnectionsConsentScreen",
    ),
    initialParams,
  },
  {
    name: "Account.Mailbox",
    getComponent: lazyScreen(
      () => import("./AccountTrackingSourceDetailsScreen"),
      "AccountTrackingSourceDetailsScreen",
    ),
    initialParams,
  },
] as const satisfies readonly StackScreen[];
