import { SelectorRowButton } from "@/shared/components/forms/SelectorRowButton";
import { useOptionRowStyles } from "@/shared/components/sheets/useOptionRowStyles";
import { useSetSheetHeight } from "@/shared/components/sheets/useSetSheetHeight";
import { FilterListView } from "./FilterListView";
import { getSelectedOption } from "./optionLabels";
import { type FilterRowProps, useFilterNavigation, useScreenParams } from "./routes";
import { useFilters } from "./useFilters";

/** A filter with one of its options chosen. */
export function RadioRow({ config, keyPath, options, defaultValue }: FilterRowProps) {
  const { navigate } = useFilterNavigation();
  const value = useFilters().getValue(keyPath);
  return (
    <SelectorRowButton
      testID={`filter-${keyPath}`}
      label={config?.title ?? ""}
      selectedValue={getSelectedOption({ options, value, defaultValue })?.label}
      onPress={() => navigate("RadioScreen", { config, keyPath, options, defaultValue })}
    />
  );
}

export function RadioScreen() {
  const { keyPath, options, defaultValue } = useScreenParams();
  const { getValue, setValue } = useFilters();
  const { getModalHeightEstimate } = useOptionRowStyles();
  const value = getValue(keyPath, defaultValue) ?? null;
  const rows = (options ?? []).map((option) => ({
    option,
    title: option.label ?? "",
    type: option.label ?? undefined,
    rowType: "Checkmark" as const,
    active: (option.value ?? null) === value,
  }));
  useSetSheetHeight(getModalHeightEstimate({ dataLength: rows.length }));
  return (
    <FilterListView data={rows} onPress={({ option }) => setValue(keyPath, option?.value ?? undefined)} />
  );
}
