import { omit } from "es-toolkit/object/omit";
import { type FiltersState, getSelectedFilterCount } from "@/features/search/filters/filtersState";

/** Stores leave out what is sold out without being asked. */
export const ONLY_AVAILABLE = {
  inStock: true,
  dynamicFilterVAvailability: '{"available":true}',
} satisfies FiltersState;

/** Whether the user has narrowed anything. The words and the order that they search with count too. */
export const hasChosenFilters = (filters: FiltersState) =>
  getSelectedFilterCount(omit(filters, Object.keys(ONLY_AVAILABLE))) > 0;
