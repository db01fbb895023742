import { SearchReferrer } from "@/analytics/vocabulary";
import { queryText } from "@/core/url";
import type { DiscoverySearchParams } from "@/features/search/searchParams";
import type { LinkContext } from "../types";
import { openScreen, withWayIn } from "./openScreen";
import { genderOf, isOn } from "./query";

export const openSearch = (context: LinkContext) =>
  showResults(context, { filtersState: { query: queryText(context.queryParams, "searchTerm") } });

export const openSearchByGender = (context: LinkContext) =>
  showResults(context, {
    filtersState: {
      query: queryText(context.queryParams, "searchTerm"),
      gender: genderOf(context.queryParams),
    },
  });

export const openSimilarProducts = (context: LinkContext) =>
  showResults(context, { similarTo: [context.uriParams.productId ?? ""] });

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

/** Another search than the one in front opens above it. */
const showResults = (context: LinkContext, what: DiscoverySearchParams) =>
  openScreen(context, "DiscoverySearch", {
    referralPageType: context.hooks.currentPage.getPageType(),
    referrer: SearchReferrer.DeepLink,
    ...what,
  });

/** The categories have a tab, unless the agent has taken its place. */
export function openCategories(context: LinkContext) {
  if (context.hooks.isNativeAgentEnabled) openScreen(context, "Category");
  else context.navigation.navigate("Search", { screen: "Category", params: withWayIn(context) });
}
