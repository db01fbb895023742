import { t } from "@/core/i18n/translator";

/** A search among some of the products only. Without a mode it is among all. */
export const SearchMode = { TovoCashOffers: 0 } as const;
export type SearchMode = (typeof SearchMode)[keyof typeof SearchMode];

export const placeholderForMode = (mode?: SearchMode) =>
  mode === SearchMode.TovoCashOffers
    ? t("Search.ExclusiveOffersPlaceholder")
    : t("DiscoverySearch.SearchInputPlaceholder");
