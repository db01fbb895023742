import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import type { FiltersState } from "./filters/filtersState";

/** A search among some of the products only. Without a mode it is among all. */
export const SearchMode = { TovoCashOffers: 0 } as const;
export type SearchMode = (typeof SearchMode)[keyof typeof SearchMode];

export const placeholderForMode = (mode?: SearchMode) =>
  mode === SearchMode.TovoCashOffers
    ? t("Search.ExclusiveOffersPlaceholder")
    : t("DiscoverySearch.SearchInputPlaceholder");

/** The filters that make the mode. */
export const defaultFilters = (mode?: SearchMode): FiltersState =>
  mode === SearchMode.TovoCashOffers ? { tovoCashOffer: true } : {};

interface ContinuingMode {
  continuingSearchMode: SearchMode | undefined;
  selectedFilters: FiltersState;
}

/** The mode, as long as the user has taken out none of its filters. */
export function validSearchMode({ continuingSearchMode, selectedFilters }: ContinuingMode) {
  const forced = Object.entries(defaultFilters(continuingSearchMode));
  return forced.every(([key, value]) => selectedFilters[key] === value) ? continuingSearchMode : undefined;
}

/** A new search in the mode of the one that it starts from. */
export const continuingSearch = <Params extends { filtersState?: FiltersState }>(
  params: Params,
  searchMode: SearchMode | undefined,
) => ({ ...params, searchMode, filtersState: { ...defaultFilters(searchMode), ...params.filtersState } });

/** Whether the user comes from results, whose mode then holds on. */
export const isFromSearch = ({ referralPageType }: { referralPageType?: PageType | null }) =>
  referralPageType === PageType.DiscoverySearchScreen || referralPageType === PageType.BoostedShops;
