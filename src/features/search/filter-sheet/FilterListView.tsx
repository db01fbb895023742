import type { Ref } from "react";
import { FlatList, type FlatListProps } from "react-native";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { SelectorRowButton } from "@/shared/components/forms/SelectorRowButton";
import { FloatingSheetFooterSpacer } from "@/shared/components/sheets/FloatingSheetFooter";
import { useTheme } from "@/shared/components/theme/theme";
import type { FilterOption } from "../filters/productFilters";
import { ItemSeparatorComponent } from "./ItemSeparatorComponent";

/** "Checkbox" for several choices, "Checkmark" or "Radio" for one; "Chevron" leads on to more. */
export type FilterSheetRowType = "Checkbox" | "Checkmark" | "Radio" | "Chevron";

interface FilterListItem {
  title: string;
  /** What is selected behind a "Chevron". */
  subtitle?: string;
  active: boolean;
  disabled?: boolean;
  loading?: boolean;
  /** The row's test id. */
  type?: string;
  rowType: FilterSheetRowType;
  /** In place of the list's own. */
  onPress?: (item: FilterListItem, index: number) => void;
  option?: FilterOption;
}

interface Props extends Omit<Partial<FlatListProps<FilterListItem>>, "data" | "renderItem"> {
  data: readonly FilterListItem[];
  onPress?: (item: FilterListItem, index: number) => void;
  multiSelect?: boolean;
  containerRef?: Ref<FlatList<FilterListItem>>;
}

/** The options of a filter. */
export function FilterListView({ data, onPress, multiSelect = false, containerRef, ...props }: Props) {
  const { spacing } = useTheme();
  return (
    <FlatList
      ref={containerRef}
      data={data}
      accessibilityRole={multiSelect ? "combobox" : "radiogroup"}
      bounces={false}
      // Two options may have the same label.
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <OptionRow item={item} onPress={() => (item.onPress ?? onPress)?.(item, index)} />
      )}
      ItemSeparatorComponent={ItemSeparatorComponent}
      ListFooterComponent={FloatingSheetFooterSpacer}
      contentContainerStyle={{ paddingHorizontal: spacing["screen-margin"] }}
      {...props}
    />
  );
}

function OptionRow({ item, onPress }: { item: FilterListItem; onPress: () => void }) {
  const { title, subtitle, active, disabled, loading, type, rowType } = item;
  const label = loading ? "" : title;
  return rowType === "Chevron" ? (
    <SelectorRowButton
      testID={type}
      label={label}
      selectedValue={loading ? undefined : subtitle}
      onPress={onPress}
    />
  ) : (
    <SelectorRow
      testID={type}
      label={label}
      multiSelect={rowType === "Checkbox"}
      selected={active}
      disabled={disabled}
      loading={loading}
      onPress={onPress}
    />
  );
}
