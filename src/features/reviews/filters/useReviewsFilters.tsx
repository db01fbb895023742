import { useState } from "react";
import { ScrollView, useWindowDimensions } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { FilterChip } from "@/shared/components/forms/FilterChip";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { SelectorRowButton } from "@/shared/components/forms/SelectorRowButton";
import { Icon } from "@/shared/components/icons/Icon";
import { VStack } from "@/shared/components/layout/Stack";
import { FloatingSheetFooterSpacer } from "@/shared/components/sheets/FloatingSheetFooter";
import { SheetFooter } from "@/shared/components/sheets/SheetFooter";
import { SheetHeader } from "@/shared/components/sheets/SheetHeader";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import {
  chosenOf,
  DEFAULT_SORT_BY_FILTER,
  type FilterKey,
  getDefaultReviewFilterOptions,
  isEqualReviewsFilter,
  type ReviewsFilters,
  type VariantFilter,
  withChosen,
} from "./reviewsFilters";

const titleOf = (key: FilterKey, variant?: VariantFilter) =>
  key === "variant"
    ? (variant?.name ?? "")
    : t(`Reviews.DisplayPage.Filters.${key === "rating" ? "Rating" : "SortBy"}.title`);

const keysOf = (variant: VariantFilter | undefined): FilterKey[] =>
  variant ? ["sortBy", "rating", "variant"] : ["sortBy", "rating"];

function chosenLabels(filters: ReviewsFilters, key: FilterKey, variant?: VariantFilter) {
  const chosen = chosenOf(filters, key);
  const options = getDefaultReviewFilterOptions(variant)[key] ?? [];
  return options
    .filter(({ value }) => chosen.includes(String(value)))
    .map(({ label }) => (key === "rating" ? `${label} ★` : label));
}

/** The order and the filters of a list of reviews, and what opens the sheet that changes them. */
export function useReviewsFilters(
  defaults: ReviewsFilters = { sortBy: DEFAULT_SORT_BY_FILTER },
  variant?: VariantFilter,
) {
  const [filters, setFilters] = useState(defaults);
  const showSheet = useSheet();

  /** At the list of all, unless one is named. */
  const open = (key?: FilterKey) =>
    showSheet((dismiss) => (
      <FiltersSheet
        first={key}
        variant={variant}
        initial={filters}
        defaults={defaults}
        onDone={(next) => {
          dismiss();
          if (!isEqualReviewsFilter(next, filters)) setFilters(next);
        }}
        onCancel={dismiss}
      />
    ));

  return { filters, defaults, variant, open, isFiltered: !isEqualReviewsFilter(filters, defaults) };
}

/** The order and the filters, each with a way to change it. */
export function ReviewsFilterBar({
  filters,
  defaults,
  variant,
  open,
  isFiltered,
}: ReturnType<typeof useReviewsFilters>) {
  return (
    <ScreenWidthContainer>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <Box flexDirection="row" gap="space-4" paddingVertical="space-8" paddingHorizontal="screen-margin">
          <FilterChip
            testID="reviews_filters_all"
            accessibilityLabel={t("Reviews.DisplayPage.Filters.All.filterTitle")}
            iconName="filter"
            isActive={isFiltered}
            onPress={() => open()}
          />
          {keysOf(variant).map((key) => (
            <FilterChip
              key={key}
              testID={`reviews_filters_${key}`}
              title={titleOf(key, variant)}
              opensChoice
              isActive={chosenOf(filters, key).join() !== chosenOf(defaults, key).join()}
              selectedValueLabel={chosenLabels(filters, key, variant)}
              onPress={() => open(key)}
            />
          ))}
        </Box>
      </ScrollView>
    </ScreenWidthContainer>
  );
}

interface SheetProps {
  /** The filter that the sheet opens with, in place of the list of all. */
  first: FilterKey | undefined;
  variant: VariantFilter | undefined;
  initial: ReviewsFilters;
  defaults: ReviewsFilters;
  onDone: (filters: ReviewsFilters) => void;
  onCancel: () => void;
}

/** Changes nothing before it is said to be done. */
function FiltersSheet({ first, variant, initial, defaults, onDone, onCancel }: SheetProps) {
  const { height } = useWindowDimensions();
  const [filters, setFilters] = useState(initial);
  const [shown, setShown] = useState(first);
  const reset = shown ? keepOthers(filters, defaults, shown) : defaults;
  return (
    <Box style={{ maxHeight: 0.65 * height }}>
      <SheetHeader
        title={shown ? titleOf(shown, variant) : t("Reviews.DisplayPage.Filters.All.filterTitle")}
        onClose={shown === first ? onCancel : () => setShown(first)}
      />
      <ScrollView key={shown} bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
        <VStack
          gap="space-8"
          paddingHorizontal="screen-margin"
          accessibilityRole={shown === "sortBy" ? "radiogroup" : undefined}
        >
          {shown
            ? getDefaultReviewFilterOptions(variant)[shown]?.map(({ label, value, icon, imageUrl }) => (
                <SelectorRow
                  key={value}
                  label={label}
                  leftElement={icon && <Icon name={icon} />}
                  imageUrl={imageUrl}
                  multiSelect={shown !== "sortBy"}
                  selected={chosenOf(filters, shown).includes(String(value))}
                  onPress={() => setFilters(withChosen(filters, shown, String(value)))}
                />
              ))
            : keysOf(variant).map((key) => (
                <SelectorRowButton
                  key={key}
                  testID={`filter-row-${key}`}
                  label={titleOf(key, variant)}
                  selectedValue={chosenLabels(filters, key, variant)}
                  onPress={() => setShown(key)}
                />
              ))}
        </VStack>
        <FloatingSheetFooterSpacer height={16} />
      </ScrollView>
      <SheetFooter
        primaryButton={{
          text: t("Reviews.DisplayPage.Filters.Footer.Done"),
          onPress: () => onDone(filters),
        }}
        secondaryButton={{
          testID: "RESET_BUTTON",
          text: t(`Reviews.DisplayPage.Filters.Footer.${shown ? "ResetCTA" : "ClearAllCTA"}`),
          inactive: isEqualReviewsFilter(filters, reset),
          onPress: () => setFilters(reset),
        }}
      />
    </Box>
  );
}

function keepOthers(filters: ReviewsFilters, defaults: ReviewsFilters, key: FilterKey): ReviewsFilters {
  const { [key]: _, ...others } = filters;
  return defaults[key] === undefined ? others : { ...others, [key]: defaults[key] };
}
