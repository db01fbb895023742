import type { SearchReferrer } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import type { FiltersState } from "./filters/filtersState";
import type { SearchMode } from "./searchModes";

/** What the search screen is opened with. */
export interface DiscoverySearchParams {
  filtersState?: FiltersState;
  /** Products that the results shall resemble, or their ids. */
  similarTo?: readonly (string | { id: string })[];
  searchMode?: SearchMode;
  /** What started the search. */
  referrer?: SearchReferrer;
  referralPageType?: PageType | null;
  referralSectionName?: string;
}

/** Some openers name the search as a screen within another, with its parameters one level down. */
export type SearchRouteParams = DiscoverySearchParams & { params?: DiscoverySearchParams };

export const searchParamsOf = (params: SearchRouteParams = {}): DiscoverySearchParams =>
  params.params ?? params;

/** What is searched for, so that another search opens a screen of its own above the one that it starts from. */
export function searchIdOf(params?: SearchRouteParams) {
  const { filtersState = {}, similarTo = [] } = searchParamsOf(params);
  return JSON.stringify([filtersState, similarTo.map((each) => (typeof each === "string" ? each : each.id))]);
}
