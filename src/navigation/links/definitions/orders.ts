import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { queryText } from "@/core/url";
import type { LinkContext } from "../types";
import { openModal, openScreen } from "./openScreen";
import { isOn } from "./query";

export function openDelivery({ navigation, uriParams, queryParams }: LinkContext) {
  const { deliveryId = "" } = uriParams;
  produceEventBusEvent("deep_link_to_delivery", { deliveryId });
  const referral = { pageType: PageType.DeepLinkUrl, pageValue: queryText(queryParams, "referral") };
  navigation.navigate("App", {
    screen: "Home",
    params: { screen: "Delivery", params: { deliveryId, referral } },
  });
}

const MAX_STARS = 5;

export function reviewLineItem(context: LinkContext) {
  const { orderId, lineItemId } = context.uriParams;
  const stars = Number.parseInt(queryText(context.queryParams, "rating") ?? "", 10);
  openModal(context, "ReviewLineItem", {
    orderId,
    lineItemId,
    entryPointType: "in_app_notification",
    referralType: PageType.NotificationsCenter,
    rating: stars > 0 ? Math.min(stars, MAX_STARS) : undefined,
  });
}

/** The order that the user's buyer token gives them. */
export async function openBuyerTokenOrder(context: LinkContext) {
  const { useBuyerTokenOrderId: takeOrderId } = context.hooks;
  const orderId = await takeOrderId();
  if (!orderId) return;
  openScreen(context, "OrderManagement", {
    orderId,
    referral: { pageType: PageType.DeepLinkUrl },
    displayClaimPromiseSheet: isOn(context.queryParams, "display_claim_promise_sheet"),
  });
}

export async function openOrderByCorvaneId({ navigation, uriParams, hooks }: LinkContext) {
  const orderId = await hooks.orderIdByCorvaneOrderId(uriParams.corvaneOrderId ?? "");
  if (!orderId) return;
  produceEventBusEvent("deep_link_to_order_management", { orderId });
  const referral = { pageType: PageType.DeepLinkUrl };
  navigation.navigate("Orders", { screen: "OrderManagement", params: { orderId, referral } });
}
