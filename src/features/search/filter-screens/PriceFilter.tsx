import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { SelectorRowButton } from "@/shared/components/forms/SelectorRowButton";
import { FloatingSheetFooterSpacer } from "@/shared/components/sheets/FloatingSheetFooter";
import { useSetSheetHeight } from "@/shared/components/sheets/useSetSheetHeight";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { usePricingCurrency } from "@/shop/account/usePricingCurrency";
import { type FilterRowProps, useFilterNavigation, useScreenParams } from "../filter-sheet/routes";
import { useFilters } from "../filter-sheet/useFilters";
import { FilterPriceSlider } from "./FilterPriceSlider";
import { getPriceSubtitle, type PriceRange } from "./prices";

export function PriceRow({ config, keyPath, options }: FilterRowProps) {
  const { navigate } = useFilterNavigation();
  const currency = usePricingCurrency();
  const range = useFilters().getValue<PriceRange | null>(keyPath);
  return (
    <SelectorRowButton
      testID={`filter-${keyPath}`}
      label={config?.title ?? t("Filters.Price.Title")}
      selectedValue={range?.min || range?.max ? getPriceSubtitle(range, currency) : undefined}
      onPress={() => navigate("PriceScreen", { config, keyPath, options })}
    />
  );
}

export function PriceScreen() {
  const { keyPath } = useScreenParams();
  const { getValue, setValue } = useFilters();
  const { min, max } = getValue<PriceRange | null>(keyPath) ?? {};
  const { adjustableLayout } = useTextScaleSettings();
  useSetSheetHeight(adjustableLayout({ standard: "50%", atVeryLargeTextScales: undefined }));
  return (
    <Box flex={1} justifyContent="center">
      <FilterPriceSlider
        priceRange={{ min: min || undefined, max: max || undefined }}
        onPriceRangeChange={(range) => setValue(keyPath, range.min || range.max ? range : undefined)}
      />
      <FloatingSheetFooterSpacer />
    </Box>
  );
}
