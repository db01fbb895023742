import { SearchReferrer } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { queryText } from "@/core/url";
import type { LinkContext } from "../types";
import { openScreen, pushScreen } from "./openScreen";
import { genderOf, isOn } from "./query";

export const openSearch = (context: LinkContext) =>
  showResults(context, { filtersState: { query: queryText(context.queryParams, "searchTerm") } });

export function openSearchByGender(context: LinkContext) {
  const { queryParams, hooks } = context;
  const filtersState = { query: queryText(queryParams, "searchTerm"), gender: genderOf(queryParams) };
  const referralPageType = hooks.currentPage.getPageType();
  if (referralPageType !== PageType.DiscoverySearchScreen) return showResults(context, { filtersState });
  pushScreen(context, "Home.DiscoverySearch", {
    referralPageType,
    referrer: SearchReferrer.DeepLink,
    filtersState,
  });
}

export const openSimilarProducts = (context: LinkContext) =>
  showResults(context, { similarTo: [context.uriParams.productId] });

export function openCategory(context: LinkContext) {
  const { uriParams, queryParams } = context;
  const tovoCashOffer = queryText(queryParams, "tovoCashOffer");
  const ratings = Number.parseFloat(queryText(queryParams, "ratings") ?? "");
  showResults(context, {
    filtersState: {
      category: {
        categoryGid: atob(uriParams.categoryGid ?? ""),
        name: queryText(queryParams, "name"),
        hasChildren: isOn(queryParams, "hasChildren"),
      },
      ratings: Number.isNaN(ratings) ? undefined : ratings,
      tovoCashOffer: tovoCashOffer ? tovoCashOffer === "true" : undefined,
    },
  });
}

const showResults = (context: LinkContext, what: object) =>
  openScreen(context, "DiscoverySearch", {
    screen: "Home.DiscoverySearch",
    params: {
      referralPageType: context.hooks.currentPage.getPageType(),
      referrer: SearchReferrer.DeepLink,
      ...what,
    },
  });

/** The categories have a tab, unless the agent has taken its place. */
export function openCategories(context: LinkContext) {
  if (context.hooks.isNativeAgentEnabled) openScreen(context, "Category");
  else context.navigation.navigate("Search", { screen: "Category" });
}
