import { useEffect } from "react";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import type { FilterRowProps } from "../filter-sheet/routes";
import { useFilters } from "../filter-sheet/useFilters";

/** Changes in place between its two options. */
export function ToggleRow({ config, keyPath, options, defaultValue }: FilterRowProps) {
  const { getValue, setValue } = useFilters();
  const value = getValue(keyPath);
  const option = options?.find((each) => each.value === (value ?? null));
  const selected = option?.configuration?.checked ?? false;

  const byDefault = defaultValue ?? undefined;
  const isUnknown = !option && value !== byDefault;
  useEffect(() => {
    if (isUnknown) setValue(keyPath, byDefault);
  }, [isUnknown, setValue, keyPath, byDefault]);

  const toggle = () => {
    const other = options?.find(({ configuration }) => configuration?.checked === !selected);
    if (other) setValue(keyPath, other.value ?? undefined);
  };
  return (
    <SelectorRow
      multiSelect
      testID={`filter-${keyPath}`}
      label={config?.title ?? ""}
      selected={selected}
      onPress={toggle}
    />
  );
}
