import { t } from "@/core/i18n/translator";
import { formatMoneyV2WithTruncatedRoundNumber } from "@/core/money";

/** What the slider offers. At its upper end there is no limit. */
export const MIN_PRICE = 0;
export const MAX_PRICE = 2000;

export interface PriceRange {
  min?: number | null;
  max?: number | null;
}

export function formatPriceWithCurrency(amount: number, currencyCode: string) {
  const price = formatMoneyV2WithTruncatedRoundNumber({ amount: String(amount), currencyCode });
  return amount === MAX_PRICE ? t("Filters.Price.PriceMax", { priceMax: price }) : price;
}

/** The range in a few words; `accessible` for those who hear it. */
export function getPriceSubtitle(
  { min, max }: PriceRange,
  currencyCode: string,
  { accessible = false } = {},
) {
  const priceMin = min == null ? undefined : formatPriceWithCurrency(min, currencyCode);
  const priceMax = max == null ? undefined : formatPriceWithCurrency(max, currencyCode);
  if (!priceMin)
    return priceMax ? t("Filters.Price.Under", { priceMax }) : t("Filters.Price.DefaultSubtitle");
  if (!priceMax) return t("Filters.Price.Over", { priceMin });
  if (min === max) return priceMin;
  return t(accessible ? "Filters.Price.RangeA11yLabel" : "Filters.Price.Range", { priceMin, priceMax });
}
