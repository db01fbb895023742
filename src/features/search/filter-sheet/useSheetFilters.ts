import { isEqual } from "es-toolkit/predicate/isEqual";
import { useEffect, useMemo, useRef, useState } from "react";
import { useConst } from "@/core/state/hooks";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { type FiltersState, isEqualFilter } from "../filters/filtersState";
import {
  getOrderedFilters,
  getSheetConfiguration,
  mergeUpdatedFilterOptions,
  type ProductFilter,
} from "../filters/productFilters";
import { serializeFiltersV2 } from "../filters/serializeFilters";
import { ProductFiltersDocument } from "./productFilters.generated";
import { useFilters } from "./useFilters";

/** No filters of the server's: they come from the user's words, the wallet and a suggested spelling. */
const OWN_KEYS = ["query", "selectedAddressId", "autoCorrect"];

/**
 * The filters of the sheet in the server's order. Some depend on others, such as sizes on the category: when those
 * change, the server is asked anew, and what it has no filter for any more is unset.
 */
export function useSheetFilters(): readonly ProductFilter[] {
  const { filters, setValue, sharedConfig } = useFilters();
  const { productFiltersVariables, productFiltersData, searchDefaults } = sharedConfig;
  const variablesFor = (state: FiltersState) => ({
    ...productFiltersVariables,
    query: state.query,
    filter: serializeFiltersV2(state),
  });
  const openedWith = useConst(() => variablesFor(filters));
  const [variables, setVariables] = useState(openedWith);
  const skip = isEqual(variables, openedWith);
  const query = useQuerySignal(ProductFiltersDocument, {
    variables,
    skip,
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });

  const answer = query.data.value?.productFilters;
  const received = useMemo(
    () => (skip ? productFiltersData : answer && mergeUpdatedFilterOptions(answer, productFiltersData)),
    [skip, answer, productFiltersData],
  );
  // While an answer is on its way, and when none comes, the user goes on with the former filters.
  const [shown, setShown] = useState(received ?? []);
  if (received && received !== shown) setShown(received);

  useEffect(() => {
    if (!shown.length) return;
    const offered = new Set([...OWN_KEYS, ...shown.map(({ key }) => key)]);
    for (const [key, value] of Object.entries(filters)) {
      const isLeftOver = value !== undefined && !offered.has(key);
      if (isLeftOver && !isEqual(value, searchDefaults?.[key])) setValue(key);
    }
  }, [shown, filters, searchDefaults, setValue]);

  const formerTriggers = useRef<FiltersState>(undefined);
  useEffect(() => {
    if (!shown.length) return;
    const triggers = Object.fromEntries(
      shown
        .filter((filter) => getSheetConfiguration(filter)?.refreshOnUpdate)
        .map(({ key }) => [key, filters[key]]),
    );
    const former = formerTriggers.current;
    formerTriggers.current = triggers;
    if (former && !isEqualFilter(triggers, former)) setVariables(variablesFor(filters));
  });

  return useMemo(() => getOrderedFilters(shown, getSheetConfiguration), [shown]);
}
