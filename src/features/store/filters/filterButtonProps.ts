import { omit } from "es-toolkit/object/omit";
import {
  DefaultButtonPropsFactory,
  type FilterBarEntry,
  type PillConfiguration,
} from "@/features/search/filter-bar/filterButtons";
import { type FiltersState, getSelectedFilterCount } from "@/features/search/filters/filtersState";

/** Stores leave out what is sold out without being asked. */
const BY_DEFAULT = ["inStock", "dynamicFilterVAvailability"];

/** The button of a filter. The one that leads to all filters is lit as soon as the user has narrowed anything. */
export const FiltersBarButtonPropsFactory = (
  entry: FilterBarEntry,
  configuration: PillConfiguration,
  filters: FiltersState,
) => DefaultButtonPropsFactory(entry, configuration, getSelectedFilterCount(omit(filters, BY_DEFAULT)) > 0);
