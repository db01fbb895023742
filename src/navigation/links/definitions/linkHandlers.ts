import { isPublicFacingApp } from "@/core/build";
import { PageType } from "@/core/currentPage/pageType";
import { sleep } from "@/core/lib/sleep";
import { queryText } from "@/core/url";
import type { LinkName } from "../table";
import type { LinkContext, LinkHandler } from "../types";
import { openList, openListRecommendations } from "./lists";
import { openMini, openMiniContent } from "./minis";
import { openScreen, withWayIn } from "./openScreen";
import { openBuyerTokenOrder, openDelivery, openOrderByCorvaneId, reviewLineItem } from "./orders";
import { openAdsLanding, openAdvertisedProduct, openProduct, openProductVariant } from "./products";
import { openReturn, requestReturn } from "./returns";
import { claimPromotion, collectCampaign, collectCash, openShoppingEvent } from "./rewards";
import { openCategories, openCategory, openSearch, openSearchByGender, openSimilarProducts } from "./search";
import {
  openCheckout,
  openOffers,
  openPromotedShops,
  openStore,
  openStoreByCorvaneId,
  openStoreByHandle,
  openStoreCollection,
  openStoreProducts,
} from "./stores";

/** What each link of the table does. */
export const linkHandlers: Record<LinkName, LinkHandler> = {
  DELIVERY: openDelivery,
  REVIEW_LINE_ITEM: reviewLineItem,
  ORDER_RECEIPT: (context) => openScreen(context, "OrderReceipt", { orderId: context.uriParams.orderId }),
  REQUEST_RETURN: requestReturn,
  RETURN: openReturn,
  ORDERS: ({ navigation }) => navigation.navigate("Orders", { screen: "Orders.Index" }),
  BUYER_TOKEN_ORDER: openBuyerTokenOrder,
  ORDER_BY_CORVANE_ID: openOrderByCorvaneId,
  PACKAGE_EMAIL: ({ queryParams, hooks }) =>
    hooks.navigateFromPackageEmail.navigateFromPackageEmail(queryParams),

  STORE: openStore,
  STORE_PRODUCTS: openStoreProducts,
  STORE_COLLECTION: openStoreCollection,
  STORE_BY_HANDLE: openStoreByHandle,
  STORE_BY_CORVANE_ID: openStoreByCorvaneId,
  PRODUCT: openProduct,
  ADVERTISED_PRODUCT: openAdvertisedProduct,
  PRODUCT_VARIANT: openProductVariant,
  ADS_LANDING: openAdsLanding,
  CHECKOUT: openCheckout,

  SEARCH: openSearch,
  SEARCH_BY_GENDER: openSearchByGender,
  SIMILAR_PRODUCTS: openSimilarProducts,
  CATEGORY: openCategory,
  CATEGORIES: openCategories,

  OFFERS: openOffers,
  PROMOTED_SHOPS: openPromotedShops,
  CASH_CAMPAIGN: collectCampaign,
  CASH_CLAIM: collectCash,
  PROMOTION_CLAIM: claimPromotion,
  PROMOTION_DETAILS: ({ uriParams, hooks }) =>
    hooks.showPromotionDetails({ promotionId: uriParams.promotionId ?? "" }),
  SHOPPING_EVENT: openShoppingEvent,

  PRODUCT_LIST: openList,
  PRODUCT_LIST_RECOMMENDATIONS: openListRecommendations,
  FAVORITES: (context) => openScreen(context, "Favorites"),

  ACCOUNT: (context) =>
    context.navigation.navigate("Account", { screen: "Account.Home", params: withWayIn(context) }),
  NOTIFICATIONS: (context) => openScreen(context, "Home.Notifications"),

  MINI: openMini,
  MINI_CONTENT: openMiniContent,
  AGENT: openAgent,
  CART: openCart,

  EMAIL_VERIFICATION: ({ queryParams, hooks }) =>
    hooks.handleEmailVerificationLink({ token: queryText(queryParams, "token") ?? "" }),
  EMAIL_LINK: ({ url, hooks }) => hooks.resolveEmailLink(url),
  WEB_SIGN_IN: ({ queryParams, hooks }) =>
    hooks.webSignIn({ emailHint: queryText(queryParams, "email"), pageType: PageType.DeepLinkUrl }),
  BUYER_TOKEN_FROM_CLIPBOARD: ({ hooks }) => hooks.handleBuyerTokenFromClipboard(),

  COMPONENT_CATALOGUE: openComponentCatalogue,
  FEATURE_PREVIEW: openFeaturePreview,
};

function openAgent(context: LinkContext) {
  const query = queryText(context.queryParams, "query");
  if (context.hooks.isNativeAgentEnabled) openScreen(context, "Agent.Index", { query });
  else context.navigation.navigate("App", { screen: "Home" });
}

/** The cart lies under the tabs. */
function openCart(context: LinkContext) {
  context.navigation.navigate("App");
  context.hooks.openUnderCart(withWayIn(context));
}

async function openComponentCatalogue({ navigation, uriParams, url }: LinkContext) {
  if (isPublicFacingApp()) return;
  navigation.navigate("App", { screen: "Home" });
  await sleep(100);
  navigation.push("Storybook", { initialSelection: `${uriParams.kind}--${uriParams.story}`, url });
}

/** In the home tab, where the screen makes way by itself. */
function openFeaturePreview({ navigation, queryParams, url }: LinkContext) {
  const params = { url, redirectUrl: queryText(queryParams, "redirect_url") };
  navigation.navigate("App", { screen: "Home", params: { screen: "FeaturePreview", params } });
}
