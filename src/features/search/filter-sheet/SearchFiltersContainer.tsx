import { createStackNavigator } from "@react-navigation/stack";
import { SheetNavigationTree } from "@/navigation/stacks/SheetNavigationTree";
import { useNestedSheetNavigatorScreenOptions } from "@/navigation/stacks/useNestedSheetNavigatorScreenOptions";
import { CategoryScreen } from "../filter-screens/CategoryFilter";
import { ColorsScreen } from "../filter-screens/ColorFilter";
import { PriceScreen } from "../filter-screens/PriceFilter";
import { RatingsScreen } from "../filter-screens/RatingsFilter";
import { ShipsToScreen } from "../filter-screens/ShipsToFilter";
import type { FiltersState } from "../filters/filtersState";
import { CheckboxScreen } from "./CheckboxFilter";
import { DynamicFilterScreen } from "./DynamicFilterScreen";
import { FilterPage } from "./FilterPage";
import { RadioScreen } from "./RadioFilter";
import {
  type DirectRouteParams,
  type FilterRouteParams,
  type FilterRoutes,
  isMainFilterSheetRoute,
} from "./routes";

const Stack = createStackNavigator<FilterRoutes>();

const screens = {
  DynamicFilterScreen,
  CategoryScreen,
  CheckboxScreen,
  ColorsScreen,
  PriceScreen,
  RadioScreen,
  RatingsScreen,
  ShipsToScreen,
};

interface Props {
  defaultFilters?: FiltersState;
  directRouteParams: DirectRouteParams;
  onDone: (filters: FiltersState) => void;
  onCancel: () => void;
}

/** The small stack of screens inside the sheet of filters. */
export function SearchFiltersContainer({ defaultFilters, directRouteParams, onDone, onCancel }: Props) {
  const screenOptions = useNestedSheetNavigatorScreenOptions({ onCancel });
  const { route: first, ...firstParams } = directRouteParams;
  return (
    <SheetNavigationTree>
      <Stack.Navigator
        initialRouteName={first}
        screenOptions={(props) => ({ ...screenOptions(props), headerShown: false })}
        screenLayout={({ route, navigation, children }) => (
          <FilterPage
            routeName={route.name}
            params={isMainFilterSheetRoute(route.name) ? undefined : (route.params as FilterRouteParams)}
            defaultFilters={defaultFilters}
            goBack={navigation.canGoBack() ? navigation.goBack : undefined}
            onDone={onDone}
            onCancel={onCancel}
          >
            {children}
          </FilterPage>
        )}
      >
        {Object.entries(screens).map(([name, component]) => (
          <Stack.Screen
            key={name}
            name={name as keyof FilterRoutes}
            component={component}
            initialParams={name === first ? (firstParams as FilterRouteParams) : undefined}
          />
        ))}
      </Stack.Navigator>
    </SheetNavigationTree>
  );
}
