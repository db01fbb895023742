import { type ReactNode, useMemo, useState } from "react";
import { useActions } from "@/core/state/hooks";
import type { FiltersState } from "../filters/filtersState";
import { type FilterSheetConfig, FiltersContext } from "./useFilters";

interface Props {
  initialFilters: FiltersState;
  sharedConfig: FilterSheetConfig;
  onReset: () => void;
  children: ReactNode;
}

/** Holds what the user changes in the sheet until it is taken over. */
export function SearchFiltersProvider({ initialFilters, sharedConfig, onReset, children }: Props) {
  const [filters, setFilters] = useState(initialFilters);
  const [isValid, setIsValid] = useState(true);
  const { send } = useActions(() => ({
    setValue: (keyPath: string, value?: unknown) =>
      setFilters((current) => ({ ...current, [keyPath]: value })),
    reset(next: FiltersState) {
      setFilters(next);
      onReset();
    },
  }));
  const state = useMemo(
    () => ({
      ...send,
      filters,
      getValue: <Value,>(keyPath: string, fallback?: Value) =>
        (filters[keyPath] === undefined ? fallback : filters[keyPath]) as Value | undefined,
      isValid,
      setIsValid,
      sharedConfig,
    }),
    [send, filters, isValid, sharedConfig],
  );
  return <FiltersContext value={state}>{children}</FiltersContext>;
}
