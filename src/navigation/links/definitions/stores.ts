import { PageType } from "@/core/currentPage/pageType";
import { queryText } from "@/core/url";
import type { ScreenName } from "@/navigation/useTovoNavigation";
import { closeInAppBrowser } from "@/platform/inAppBrowser";
import { merchantLandingNavigation } from "../ads";
import type { LinkContext } from "../types";
import { land } from "./landing";
import { openInTab, openModal, openScreen, pushScreen, withWayIn } from "./openScreen";
import { withoutAnimation } from "./products";
import { adTokenOf, isOn, toFiltersState } from "./query";

export function openStoreProducts(context: LinkContext) {
  const { rezeId } = context.uriParams;
  const isListing = context.hooks.currentPage.getPageType() === PageType.ProductListing;
  const open = isListing ? pushScreen : openScreen;
  open(context, "Store.ProductListing", {
    rezeId,
    pageValue: rezeId,
    ...toFiltersState(context.queryParams),
  });
}

export function openStore(context: LinkContext) {
  const { rezeId } = context.uriParams;
  void closeInAppBrowser();
  pushScreen(context, "Store.Index", {
    rezeId,
    pageValue: rezeId,
    showTovoCashSpendableInfo: isOn(context.queryParams, "showTovoCashSpendableInfo"),
    ...toFiltersState(context.queryParams),
  });
}

export function openStoreCollection(context: LinkContext) {
  const { rezeId, collectionId } = context.uriParams;
  openScreen(context, "Store.Collection.Details", { rezeId, collectionId });
}

export function openStoreByHandle(context: LinkContext) {
  const { rezeHandle = "", collectionId } = context.uriParams;
  const record = storeByHandle(context, rezeHandle);
  land(context, merchantLandingNavigation, {
    ...record,
    params: {
      ...record.params,
      adToken: adTokenOf(context.queryParams) ?? undefined,
      ...(collectionId && { collectionId }),
    },
  });
}

export async function openStoreByCorvaneId(context: LinkContext) {
  const { corvaneRezeId = "" } = context.uriParams;
  const handle = await context.hooks.rezeHandleByCorvaneRezeId(corvaneRezeId);
  if (handle) openScreen(context, "Store.ByHandle", storeByHandle(context, handle));
}

const storeByHandle = ({ queryParams }: LinkContext, rezeHandle: string) => ({
  id: rezeHandle,
  source: PageType.DeepLinkUrl,
  params: {
    rezeHandle,
    showTovoCashSpendableInfo: isOn(queryParams, "showTovoCashSpendableInfo"),
    promotedProductId: queryText(queryParams, "promotedProduct"),
  },
});

/** A store's own checkout, which is a web page. A link can name any site, so nobody is signed in for it. */
export const openCheckout = (context: LinkContext) =>
  openModal(context, "StorefrontWebview", {
    uri: context.url,
    rezeName: queryText(context.queryParams, "reze_name") ?? "",
    context: PageType.DeepLinkUrl,
    allowUriQueryParams: true,
    disablePayAuthentication: true,
    variant: { type: "checkout", id: "" },
  });

export const openOffers = (context: LinkContext) =>
  openInTab(context, "Shops.Boosted", {
    ...withoutAnimation(context),
    adToken: adTokenOf(context.queryParams) ?? undefined,
  });

/** The shops with offers; with promoted ones among them where the stack on screen can show the page. */
export function openPromotedShops(context: LinkContext) {
  const { navigation, queryParams, hooks } = context;
  const screen = "Shops.Boosted";
  const navigationState = navigation.getState();
  const stack = hooks.currentPage.getCurrentStackName(navigationState);
  const canShow = hooks.currentPage.canNavigateToTargetScreenFromCurrentStack({
    navigationState,
    screenName: screen,
  });
  if (!canShow || !stack) return openOffers(context);
  const promoted = queryParams.promotedCorvaneRezeCorvaneIds;
  const promotedCorvaneRezeCorvaneIds = promoted === undefined ? undefined : [promoted].flat();
  navigation.navigate(stack as ScreenName, {
    screen,
    params: withWayIn(context, { ...withoutAnimation(context), promotedCorvaneRezeCorvaneIds }),
  });
}
