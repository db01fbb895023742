import type { UiFilterKind } from "@app/schema";
import { useNavigation, useRoute } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import type { CategoryFilter } from "../filters/filtersState";
import type { FilterOption } from "../filters/productFilters";

/** One filter, as its row and its screen get it. */
export interface FilterRowProps {
  keyPath: string;
  config?: { title: string | null } | null;
  options?: readonly FilterOption[] | null;
  defaultValue?: unknown;
}

export interface FilterRouteParams extends FilterRowProps {
  /** Of a category's screen: whose parts it lists. */
  parentCategory?: CategoryFilter;
}

export type FilterRoutes = Record<"DynamicFilterScreen", undefined> &
  Record<
    | "CategoryScreen"
    | "CheckboxScreen"
    | "ColorsScreen"
    | "PriceScreen"
    | "RadioScreen"
    | "RatingsScreen"
    | "ShipsToScreen",
    FilterRouteParams
  >;
export type FilterRoute = keyof FilterRoutes;

/** The screen that a sheet opens with. */
export type DirectRouteParams = { route: FilterRoute } & Partial<FilterRouteParams>;

/** The list of all filters; the other screens show one each. */
export const isMainFilterSheetRoute = (name: string) => name === "DynamicFilterScreen";

/** Where a filter of a kind is changed. Toggles change in place. */
export const routeOfKind: { [Kind in UiFilterKind]?: FilterRoute } = {
  CATEGORIES: "CategoryScreen",
  CHECKBOX: "CheckboxScreen",
  COLOR: "ColorsScreen",
  PRICE: "PriceScreen",
  RADIO: "RadioScreen",
  RATINGS: "RatingsScreen",
  SHIPS_TO: "ShipsToScreen",
};

export const useScreenParams = () => useRoute().params as FilterRouteParams;

export const useFilterNavigation = () => useNavigation<StackNavigationProp<FilterRoutes>>();
