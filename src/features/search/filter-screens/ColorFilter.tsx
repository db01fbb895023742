import { FlatList } from "react-native";
import { t } from "@/core/i18n/translator";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { SelectorRowButton } from "@/shared/components/forms/SelectorRowButton";
import { FloatingSheetFooterSpacer } from "@/shared/components/sheets/FloatingSheetFooter";
import { useOptionRowStyles } from "@/shared/components/sheets/useOptionRowStyles";
import { useSetSheetHeight } from "@/shared/components/sheets/useSetSheetHeight";
import { useTheme } from "@/shared/components/theme/theme";
import { ItemSeparatorComponent } from "../filter-sheet/ItemSeparatorComponent";
import { type FilterRowProps, useFilterNavigation, useScreenParams } from "../filter-sheet/routes";
import { useFilters } from "../filter-sheet/useFilters";
import { getColors } from "./colors";

export function ColorsRow({ config, keyPath, options }: FilterRowProps) {
  const { navigate } = useFilterNavigation();
  const chosen = useFilters().getValue<readonly unknown[]>(keyPath);
  return (
    <SelectorRowButton
      testID={`filter-${keyPath}`}
      label={config?.title ?? t("Filters.Colors.Title")}
      selectedValue={chosen && getColors(options).filter(({ value }) => chosen.includes(value))}
      onPress={() => navigate("ColorsScreen", { config, keyPath, options })}
    />
  );
}

export function ColorsScreen() {
  const { keyPath, options } = useScreenParams();
  const { getValue, setValue } = useFilters();
  const { spacing } = useTheme();
  const { getModalHeightEstimate } = useOptionRowStyles();
  const colors = getColors(options);
  const chosen = getValue<readonly unknown[]>(keyPath) ?? [];
  useSetSheetHeight(getModalHeightEstimate({ dataLength: colors.length }));

  const toggle = (value: unknown) => {
    const next = chosen.includes(value) ? chosen.filter((each) => each !== value) : [...chosen, value];
    setValue(keyPath, next.length ? next : undefined);
  };
  return (
    <FlatList
      data={colors}
      keyExtractor={({ value }) => String(value)}
      accessibilityRole="combobox"
      bounces={false}
      renderItem={({ item }) => (
        <SelectorRow
          isColor
          multiSelect
          color={item}
          selected={chosen.includes(item.value)}
          onPress={() => toggle(item.value)}
        />
      )}
      ItemSeparatorComponent={ItemSeparatorComponent}
      ListFooterComponent={FloatingSheetFooterSpacer}
      contentContainerStyle={{ paddingHorizontal: spacing["screen-margin"] }}
    />
  );
}
