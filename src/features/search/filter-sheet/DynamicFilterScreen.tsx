import { FlatList } from "react-native";
import { FloatingSheetFooterSpacer } from "@/shared/components/sheets/FloatingSheetFooter";
import { useOptionRowStyles } from "@/shared/components/sheets/useOptionRowStyles";
import { useSetSheetHeight } from "@/shared/components/sheets/useSetSheetHeight";
import { useTheme } from "@/shared/components/theme/theme";
import { CategoryRow } from "../filter-screens/CategoryFilter";
import { ColorsRow } from "../filter-screens/ColorFilter";
import { PriceRow } from "../filter-screens/PriceFilter";
import { RatingsRow } from "../filter-screens/RatingsFilter";
import { ShipsToRow } from "../filter-screens/ShipsToFilter";
import { ToggleRow } from "../filter-screens/ToggleRow";
import { getSheetConfiguration, type ProductFilter } from "../filters/productFilters";
import { CheckboxRow } from "./CheckboxFilter";
import { ItemSeparatorComponent } from "./ItemSeparatorComponent";
import { RadioRow } from "./RadioFilter";
import { useSheetFilters } from "./useSheetFilters";

/** All filters of a search, each with what is chosen for it. */
export function DynamicFilterScreen() {
  const filters = useSheetFilters();
  const { spacing } = useTheme();
  const { getModalHeightEstimate } = useOptionRowStyles();
  useSetSheetHeight(filters.length ? getModalHeightEstimate({ dataLength: filters.length }) : undefined);
  return (
    <FlatList
      data={filters}
      keyExtractor={({ key }, index) => key || String(index)}
      renderItem={renderFilterRow}
      bounces={false}
      ItemSeparatorComponent={ItemSeparatorComponent}
      ListFooterComponent={FloatingSheetFooterSpacer}
      contentContainerStyle={{ paddingHorizontal: spacing["screen-margin"] }}
    />
  );
}

export const renderFilterRow = ({ item }: { item: ProductFilter }) => <FilterRow filter={item} />;

function FilterRow({ filter }: { filter: ProductFilter }) {
  const config = getSheetConfiguration(filter);
  const row = { config, keyPath: filter.key, options: config?.options, defaultValue: filter.defaultValue };
  switch (config?.filterKind) {
    case "CATEGORIES":
      return <CategoryRow {...row} />;
    case "CHECKBOX":
      return <CheckboxRow {...row} />;
    case "COLOR":
      return <ColorsRow {...row} />;
    case "PRICE":
      return <PriceRow {...row} />;
    case "RADIO":
      return <RadioRow {...row} />;
    case "RATINGS":
      return <RatingsRow {...row} />;
    case "SHIPS_TO":
      return <ShipsToRow {...row} />;
    case "TOGGLE":
      return <ToggleRow {...row} />;
    default:
      return null;
  }
}
