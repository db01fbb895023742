import { isEqual } from "es-toolkit/predicate/isEqual";
import { SelectorRowButton } from "@/shared/components/forms/SelectorRowButton";
import { useOptionRowStyles } from "@/shared/components/sheets/useOptionRowStyles";
import { useSetSheetHeight } from "@/shared/components/sheets/useSetSheetHeight";
import { FilterListView } from "./FilterListView";
import { getValueLabels } from "./optionLabels";
import { type FilterRowProps, useFilterNavigation, useScreenParams } from "./routes";
import { useFilters } from "./useFilters";

/** A filter with any number of its options chosen. */
export function CheckboxRow({ config, keyPath, options }: FilterRowProps) {
  const { navigate } = useFilterNavigation();
  const values = useFilters().getValue<readonly unknown[]>(keyPath);
  return (
    <SelectorRowButton
      testID={`filter-${keyPath}`}
      label={config?.title ?? ""}
      selectedValue={getValueLabels({ values, options })}
      onPress={() => navigate("CheckboxScreen", { config, keyPath, options })}
    />
  );
}

export function CheckboxScreen() {
  const { keyPath, options } = useScreenParams();
  const { getValue, setValue } = useFilters();
  const { getModalHeightEstimate } = useOptionRowStyles();
  const chosen = getValue<readonly unknown[]>(keyPath) ?? [];
  const rows = (options ?? []).map((option) => ({
    option,
    title: option.label ?? "",
    type: option.label ?? undefined,
    rowType: "Checkbox" as const,
    active: chosen.some((value) => isEqual(value, option.value)),
  }));
  useSetSheetHeight(getModalHeightEstimate({ dataLength: rows.length }));

  return (
    <FilterListView
      multiSelect
      data={rows}
      onPress={({ active, option }) => {
        const next = active
          ? chosen.filter((value) => !isEqual(value, option?.value))
          : [...chosen, option?.value];
        setValue(keyPath, next.length ? next : undefined);
      }}
    />
  );
}
