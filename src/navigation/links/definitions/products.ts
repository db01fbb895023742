import { PageType } from "@/core/currentPage/pageType";
import { createVariantGidFromId } from "@/core/lib/globalIds";
import { queryText } from "@/core/url";
import {
  adsLandingFallbackNavigation,
  isLandingPageDisplayType,
  isMarketingUtmSource,
  productLandingNavigation,
} from "../ads";
import type { LinkContext } from "../types";
import { land } from "./landing";
import { openScreen } from "./openScreen";
import { adTokenOf, getRouteAttributes } from "./query";

export function openProduct(context: LinkContext) {
  const attributes = getRouteAttributes(context.queryParams);
  openProductPage(context, {
    variantId: queryText(context.queryParams, "variantId"),
    ...(attributes.length > 0 && { attributes }),
    ...withoutAnimation(context),
  });
}

export function openAdvertisedProduct(context: LinkContext) {
  const { queryParams } = context;
  const isFromMarketing = isMarketingUtmSource(queryText(queryParams, "utm_source"));
  openProductPage(context, {
    variantId: queryText(queryParams, "variantId"),
    ...(isFromMarketing && { referralPageType: PageType.MultiBrokerDeepLinkUrl }),
  });
}

export const openProductVariant = (context: LinkContext) =>
  openProductPage(context, {
    variantId: createVariantGidFromId(context.uriParams.variantId ?? ""),
    ...withoutAnimation(context),
  });

const openProductPage = (context: LinkContext, params: object) =>
  land(context, productLandingNavigation, {
    productId: context.uriParams.productId,
    webUrl: "",
    referralPageType: PageType.DeepLinkUrl,
    dropRegistrationToken: queryText(context.queryParams, "registrationToken"),
    discountCode: queryText(context.queryParams, "discountCode"),
    adToken: adTokenOf(context.queryParams) ?? undefined,
    ...params,
  });

/** A link from outside finds its page there already. */
export const withoutAnimation = ({ fromDeeplink }: LinkContext) =>
  fromDeeplink ? { animation: "none" } : undefined;

export function openAdsLanding(context: LinkContext) {
  const { displayType, sourceId } = context.uriParams;
  if (!isLandingPageDisplayType(displayType)) return;
  const landing = { displayType, productId: sourceId, rezeHandle: sourceId };
  const adToken = adTokenOf(context.queryParams);
  if (adToken !== null) return openScreen(context, "Ads.Landing", { ...landing, adToken });
  const target = adsLandingFallbackNavigation(landing);
  if (target) openScreen(context, target.name, target.params);
}
