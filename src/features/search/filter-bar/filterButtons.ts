import { isEqual } from "es-toolkit/predicate/isEqual";
import { t } from "@/core/i18n/translator";
import { getCategoryTitle } from "../filter-screens/categories";
import { getCountryLabel } from "../filter-screens/countries";
import { getPriceSubtitle, type PriceRange } from "../filter-screens/prices";
import { getSelectedOption, getValueLabels } from "../filter-sheet/optionLabels";
import type { CategoryFilter, Country } from "../filters/filtersState";
import type { getPillConfiguration } from "../filters/productFilters";

export type PillConfiguration = NonNullable<ReturnType<typeof getPillConfiguration>>;

/** A filter as the bar sees it. */
export interface FilterBarEntry {
  key: string;
  /** It narrows the results. */
  active: boolean;
  value: unknown;
  defaultValue: unknown;
  /** Of prices. */
  currency: string;
}

export interface FilterButtonProps {
  buttonId: string;
  title?: string;
  accessibilityLabel?: string;
  /** On or off; other buttons show a value. */
  isToggle: boolean;
  iconName?: string;
  isActive: boolean;
  selectedValueLabel?: string | readonly string[];
  /** While nothing is chosen. */
  defaultSelectedValue?: string;
  testID: string;
}

export const isFilterActive = ({
  currentValue,
  defaultValue,
}: {
  currentValue: unknown;
  defaultValue: unknown;
}) => currentValue != null && !isEqual(currentValue, defaultValue);

/** The button of a filter. `isActive` is for the one that leads to all filters. */
export function DefaultButtonPropsFactory(
  { key, active, value, defaultValue, currency }: FilterBarEntry,
  configuration: PillConfiguration,
  isActive: boolean,
): FilterButtonProps {
  const { filterKind, icon, options } = configuration;
  const title = configuration.title ?? undefined;
  const button = {
    buttonId: key,
    testID: key,
    title,
    accessibilityLabel: title,
    iconName: icon ?? undefined,
    isToggle: false,
    isActive: active,
    // Only a text can be shown: a category or a country by default is as good as none.
    defaultSelectedValue:
      typeof defaultValue === "string" && defaultValue ? defaultValue : t("Filters.FilterValues.Default"),
  };

  switch (filterKind) {
    case "ALL":
      return { ...button, title: undefined, isToggle: true, isActive, defaultSelectedValue: undefined };
    case "TOGGLE":
      return { ...button, isToggle: true, defaultSelectedValue: undefined };
    case "PRICE": {
      const range = (value ?? {}) as PriceRange;
      const isSet = range.max || (active && range.min);
      return { ...button, selectedValueLabel: isSet ? getPriceSubtitle(range, currency) : undefined };
    }
    case "CATEGORIES":
      return {
        ...button,
        selectedValueLabel: active ? getCategoryTitle(value as CategoryFilter) : undefined,
      };
    case "RADIO":
    case "RATINGS":
      return {
        ...button,
        selectedValueLabel: getSelectedOption({ options, value, defaultValue })?.label || undefined,
      };
    case "SHIPS_TO":
      return { ...button, selectedValueLabel: active ? getCountryLabel(value as Country) : undefined };
    default:
      return {
        ...button,
        selectedValueLabel:
          active && Array.isArray(value) ? getValueLabels({ values: value, options }) : undefined,
      };
  }
}
