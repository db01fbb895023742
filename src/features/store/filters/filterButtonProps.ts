import {
  DefaultButtonPropsFactory,
  type FilterBarEntry,
  type PillConfiguration,
} from "@/features/search/filter-bar/filterButtons";
import type { FiltersState } from "@/features/search/filters/filtersState";
import { hasChosenFilters } from "./chosenFilters";

/** The button of a filter. The one that leads to all filters is lit as soon as the user has narrowed anything. */
export const FiltersBarButtonPropsFactory = (
  entry: FilterBarEntry,
  configuration: PillConfiguration,
  filters: FiltersState,
) => DefaultButtonPropsFactory(entry, configuration, hasChosenFilters(filters));
