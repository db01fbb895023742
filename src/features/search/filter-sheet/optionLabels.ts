import { isEqual } from "es-toolkit/predicate/isEqual";
import type { FilterOption } from "../filters/productFilters";

type Options = readonly FilterOption[] | null | undefined;

/** The labels of several chosen values. One that the server doesn't offer any more shows as it is. */
export const getValueLabels = ({
  values,
  options,
}: {
  values?: readonly unknown[] | null;
  options: Options;
}) =>
  values?.map((value) => options?.findLast((option) => isEqual(option.value, value))?.label ?? String(value));

interface Choice {
  options: Options;
  value?: unknown;
  defaultValue?: unknown;
}

/** The option that is chosen, or that holds while none is. */
export const getSelectedOption = ({ options, value, defaultValue }: Choice) =>
  options?.find((option) => option.value === (value ?? defaultValue));
