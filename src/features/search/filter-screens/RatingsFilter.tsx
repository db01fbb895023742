import { FlatList } from "react-native";
import { t } from "@/core/i18n/translator";
import { RatingStar } from "@/features/feed/cards/product/RatingStar";
import { ReviewStars } from "@/features/feed/cards/product/ReviewStars";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { SelectorRowButton } from "@/shared/components/forms/SelectorRowButton";
import { HStack } from "@/shared/components/layout/Stack";
import { FloatingSheetFooterSpacer } from "@/shared/components/sheets/FloatingSheetFooter";
import { useOptionRowStyles } from "@/shared/components/sheets/useOptionRowStyles";
import { useSetSheetHeight } from "@/shared/components/sheets/useSetSheetHeight";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { MAX_STARS } from "@/shop/reviews/rating";
import { ItemSeparatorComponent } from "../filter-sheet/ItemSeparatorComponent";
import { type FilterRowProps, useFilterNavigation, useScreenParams } from "../filter-sheet/routes";
import { useFilters } from "../filter-sheet/useFilters";
import type { FilterOption } from "../filters/productFilters";

const STAR_SIZE = 16;
const DEFAULT_OPTIONS: readonly Pick<FilterOption, "label" | "value">[] = [4, 3, 2, 1].map((value) => ({
  value,
  label: null,
}));

export function RatingsRow({ config, keyPath, options }: FilterRowProps) {
  const { navigate } = useFilterNavigation();
  const value = useFilters().getValue<number | null>(keyPath);
  const stars = value && (options ?? DEFAULT_OPTIONS).some((option) => option.value === value) ? value : 0;
  return (
    <SelectorRowButton
      testID={`filter-${keyPath}`}
      label={t("Filters.Ratings.Title")}
      selectedValue={stars || undefined}
      CustomLabelComponent={stars ? <StarsLabel stars={stars} /> : undefined}
      onPress={() => navigate("RatingsScreen", { config, keyPath, options })}
    />
  );
}

/** The stars of a row are a picture. */
const accessibleLabelOf = (stars: unknown) =>
  `${t("Reviews.DisplayRating.RatedStars", { stars, total: MAX_STARS })} ${t("Filters.Ratings.TrailingLabel")}`;

const StarsLabel = ({ stars }: { stars: number }) => (
  <HStack alignItems="center">
    {Array.from({ length: stars }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: all stars are alike
      <RatingStar key={index} size={STAR_SIZE} />
    ))}
    <Text color="text-tertiary" paddingLeft="space-4">
      {t("Filters.Ratings.TrailingLabel")}
    </Text>
  </HStack>
);

/** The fewest stars that a product may have. */
export function RatingsScreen() {
  const { keyPath, options } = useScreenParams();
  const { getValue, setValue } = useFilters();
  const { spacing } = useTheme();
  const { getModalHeightEstimate } = useOptionRowStyles();
  const rows: typeof DEFAULT_OPTIONS = options ?? DEFAULT_OPTIONS;
  const chosen = getValue<number | null>(keyPath) || null;
  useSetSheetHeight(getModalHeightEstimate({ dataLength: rows.length }));
  return (
    <FlatList
      data={rows}
      keyExtractor={({ value }) => `${value}-stars`}
      accessibilityRole="radiogroup"
      bounces={false}
      renderItem={({ item: { value, label } }) => (
        <SelectorRow
          label={label || t("Filters.Ratings.TrailingLabel")}
          accessibilityLabel={label || accessibleLabelOf(value)}
          leftElement={
            value ? <ReviewStars rating={Number(value)} size={STAR_SIZE} accessible={false} /> : undefined
          }
          selected={(value || null) === chosen}
          onPress={() => setValue(keyPath, value || undefined)}
        />
      )}
      ItemSeparatorComponent={ItemSeparatorComponent}
      ListFooterComponent={FloatingSheetFooterSpacer}
      contentContainerStyle={{ paddingHorizontal: spacing["screen-margin"] }}
    />
  );
}
