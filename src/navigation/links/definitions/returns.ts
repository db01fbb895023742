import { Platform } from "react-native";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { isSame } from "@/core/lib/globalIds";
import { parseUrl, queryText } from "@/core/url";
import { hasAppFor, openInOtherApp } from "@/platform/otherApps";
import type { LinkContext } from "../types";
import { openModal, withWayIn } from "./openScreen";

/** Some stores take returns on a page or in an app of their own, which the link then names. */
export async function requestReturn(context: LinkContext) {
  const { orderId = "" } = context.uriParams;
  const { currentPage } = context.hooks;
  if (currentPage.getActiveTab() !== "Orders") openOrdersTab(context, orderPage(orderId));
  else if (
    currentPage.getPageType() !== PageType.OrderManagement ||
    !isSame(currentPage.getPageValue(), orderId)
  ) {
    const { name, params } = orderPage(orderId);
    context.navigation.navigate("Orders", { screen: name, params });
  }

  try {
    if (await openExternalReturn(context, orderId)) return;
  } catch (error) {
    console.error("Error opening external URL", error);
  }
  openModal(context, "RequestReturn", { orderId });
}

async function openExternalReturn(context: LinkContext, orderId: string) {
  const url = queryText(context.queryParams, "url");
  const appScheme = queryText(context.queryParams, "app_scheme");
  if (!url) return false;
  if (appScheme && (await hasAppFor(appScheme))) {
    safeFireAndForget(() => openInOtherApp(url));
    return true;
  }
  // A page of the app itself may show it, so it has to be a web page.
  if (!/^https?:$/.test(parseUrl(url).protocol)) return false;
  // Anybody can write a link and name any page in it. The browser shows whose it is.
  if (Platform.OS !== "ios" || context.fromDeeplink) await context.hooks.openInAppLink(url);
  else openModal(context, "RequestExternalReturn", { orderId, externalUrl: url });
  return true;
}

export function openReturn(context: LinkContext) {
  const { orderId = "", returnId } = context.uriParams;
  const params = withWayIn(context, { returnId: `gid://corvane/Return/${returnId}`, orderId });
  openOrdersTab(context, orderPage(orderId), { name: "ReturnDetails", params });
}

const orderPage = (orderId: string) => ({
  name: "OrderManagement",
  params: { orderId, ignoreOrderNotFound: true },
});

/**
 * Shows the pages above the list of orders. All in one go: a tab that was never open keeps only the last of
 * several.
 */
const openOrdersTab = ({ navigation }: LinkContext, ...pages: { name: string; params?: object }[]) =>
  navigation.navigate("App", {
    screen: "Orders",
    params: { state: { routes: [{ name: "Orders.Index" }, ...pages] } },
  });
