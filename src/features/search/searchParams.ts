import type { SearchReferrer } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import type { FiltersState } from "./filters/filtersState";
import type { SearchMode } from "./searchModes";

/** What the search screen is opened with. */
export interface DiscoverySearchParams {
  filtersState?: FiltersState;
  /** Of the search that it leads on from: what the user has chosen there, and can take back here. */
  selectedFilters?: FiltersState;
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

/**
 * What is searched for, so that another search opens a screen of its own above the one that it starts from. One with
 * the user's filters always does: they may have changed on the screen that began with the same.
 */
export function searchIdOf(params?: SearchRouteParams) {
  const { filtersState = {}, selectedFilters, similarTo = [] } = searchParamsOf(params);
  if (selectedFilters) return undefined;
  return JSON.stringify([filtersState, similarTo.map((each) => (typeof each === "string" ? each : each.id))]);
}
