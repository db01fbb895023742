import { useState } from "react";
import { ScrollView, useWindowDimensions } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Chip } from "@/shared/components/forms/Chip";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { Icon } from "@/shared/components/icons/Icon";
import { VStack } from "@/shared/components/layout/Stack";
import { FloatingSheetFooterSpacer } from "@/shared/components/sheets/FloatingSheetFooter";
import { SheetFooter } from "@/shared/components/sheets/SheetFooter";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { Text } from "@/shared/components/text/Text";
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

/** The order and the filters of a list of reviews, and what opens the sheet that changes them. */
export function useReviewsFilters(
  defaults: ReviewsFilters = { sortBy: DEFAULT_SORT_BY_FILTER },
  variant?: VariantFilter,
) {
  const [filters, setFilters] = useState(defaults);
  const showSheet = useSheet();

  const open = (shown: readonly FilterKey[]) =>
    showSheet(
      (dismiss) => (
        <FiltersSheet
          keys={shown}
          variant={variant}
          initial={filters}
          defaults={defaults}
          onDone={(next) => {
            dismiss();
            if (!isEqualReviewsFilter(next, filters)) setFilters(next);
          }}
        />
      ),
      {
        header: {
          title:
            shown.length > 1
              ? t("Reviews.DisplayPage.Filters.All.filterTitle")
              : titleOf(shown[0] as FilterKey, variant),
        },
      },
    );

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
  const keys = keysOf(variant);
  const options = getDefaultReviewFilterOptions(variant);
  return (
    <ScreenWidthContainer>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <Box flexDirection="row" gap="space-8" paddingVertical="space-8" paddingHorizontal="screen-margin">
          <Chip
            testID="reviews_filters_all"
            circular
            accessibilityRole="button"
            selected={isFiltered}
            onPress={() => open(keys)}
          >
            {t("Reviews.DisplayPage.Filters.All.filterTitle")}
          </Chip>
          {keys.map((key) => {
            const chosen = chosenOf(filters, key);
            const value = (options[key] ?? [])
              .flatMap((option) => (chosen.includes(String(option.value)) ? option.label : []))
              .join(", ");
            return (
              <Chip
                key={key}
                testID={`reviews_filters_${key}`}
                circular
                selector
                accessibilityRole="button"
                selected={chosen.join() !== chosenOf(defaults, key).join()}
                selectedValue={value}
                onPress={() => open([key])}
              >
                {value ? `${value}${key === "rating" ? " ★" : ""}` : titleOf(key, variant)}
              </Chip>
            );
          })}
        </Box>
      </ScrollView>
    </ScreenWidthContainer>
  );
}

const keysOf = (variant: VariantFilter | undefined): FilterKey[] =>
  variant ? ["sortBy", "rating", "variant"] : ["sortBy", "rating"];

interface SheetProps {
  keys: readonly FilterKey[];
  variant: VariantFilter | undefined;
  initial: ReviewsFilters;
  defaults: ReviewsFilters;
  onDone: (filters: ReviewsFilters) => void;
}

/** Changes nothing before it is said to be done. */
function FiltersSheet({ keys, variant, initial, defaults, onDone }: SheetProps) {
  const { height } = useWindowDimensions();
  const [filters, setFilters] = useState(initial);
  const options = getDefaultReviewFilterOptions(variant);
  const reset = keys.length > 1 ? defaults : keepOthers(filters, defaults, keys[0] as FilterKey);
  return (
    <Box style={{ maxHeight: 0.65 * height }}>
      <ScrollView bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
        <VStack paddingHorizontal="screen-margin" gap="space-16">
          {keys.map((key) => (
            <Box key={key} accessibilityRole={key === "sortBy" ? "radiogroup" : undefined}>
              {keys.length > 1 && (
                <Text variant="bodyTitleLarge" accessibilityRole="header">
                  {titleOf(key, variant)}
                </Text>
              )}
              {options[key]?.map(({ label, value, icon, imageUrl }) => (
                <SelectorRow
                  key={value}
                  label={label}
                  leftElement={icon && <Icon name={icon} />}
                  imageUrl={imageUrl}
                  multiSelect={key !== "sortBy"}
                  selected={chosenOf(filters, key).includes(String(value))}
                  onPress={() => setFilters(withChosen(filters, key, String(value)))}
                />
              ))}
            </Box>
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
          text: t(`Reviews.DisplayPage.Filters.Footer.${keys.length > 1 ? "ClearAllCTA" : "ResetCTA"}`),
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
