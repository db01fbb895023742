import { supportedFilters } from "@/features/search/filters/filtersState";

/** The parameters of a route to a store's products that filter them: those that links can have, and the app's own. */
export const filtersStateParams = [
  ...supportedFilters,
  "price",
  "shipsTo",
  "colors",
  "network",
  "sizes",
  "selectedAddressId",
  "extraSavings",
] as const;
