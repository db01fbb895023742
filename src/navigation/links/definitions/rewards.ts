import { AppState } from "react-native";
import { sleep } from "@/core/lib/sleep";
import { queryText } from "@/core/url";
import { linkFeatures } from "../linkFeatures";
import type { LinkContext } from "../types";
import { openScreen } from "./openScreen";
import { isOn } from "./query";

export async function collectCampaign({ uriParams, queryParams, hooks }: LinkContext) {
  // The link has only just begun to bring the app to the front.
  if (AppState.currentState === "background") await sleep(500);
  await hooks.collectTovoCashRewardVoucherCampaignNavigation({
    campaignHandle: uriParams.campaignHandle ?? "",
    voucherCode: queryText(queryParams, "voucher_code") || queryText(queryParams, "gift_code"),
    skipInitialScreen: isOn(queryParams, "skipClaimScreen"),
    preClaimDestination: queryText(queryParams, "preClaimDestination"),
  });
}

export const collectCash = ({ queryParams, hooks }: LinkContext) =>
  hooks.collectTovoCashNavigation({ voucherCode: queryText(queryParams, "voucher_code") });

export const claimPromotion = ({ uriParams, queryParams, hooks }: LinkContext) =>
  hooks.claimPromotion({
    promotionId: uriParams.promotionId ?? "",
    destination: queryText(queryParams, "destination"),
  });

export async function openShoppingEvent(context: LinkContext) {
  const { queryParams, hooks } = context;
  if (!queryText(queryParams, "active-event")) return;
  const eventSlug = await linkFeatures.getActiveShoppingEvent({ apolloClient: hooks.apolloClient });
  if (!eventSlug) return;
  openScreen(context, "ShoppingEvent", { eventSlug, referralPageType: hooks.currentPage.getPageType() });
}
