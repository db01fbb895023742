import { currentLanguageTag, t } from "@/core/i18n/translator";

/** What the slider offers. At its upper end there is no limit. */
export const MIN_PRICE = 0;
export const MAX_PRICE = 2000;

export interface PriceRange {
  min?: number | null;
  max?: number | null;
}

export function formatPriceWithCurrency(amount: number) {
  const price = new Intl.NumberFormat(currentLanguageTag, { minimumFractionDigits: 0 }).format(amount);
  return `$${amount === MAX_PRICE ? t("Filters.Price.PriceMax", { priceMax: price }) : price}`;
}

/** The range in a few words; `accessible` for those who hear it. */
export function getPriceSubtitle({ min, max, accessible }: PriceRange & { accessible?: boolean }) {
  const priceMin = min == null ? undefined : formatPriceWithCurrency(min);
  const priceMax = max == null ? undefined : formatPriceWithCurrency(max);
  if (!priceMin)
    return priceMax ? t("Filters.Price.Under", { priceMax }) : t("Filters.Price.DefaultSubtitle");
  if (!priceMax) return t("Filters.Price.Over", { priceMin });
  if (min === max) return priceMin;
  return t(accessible ? "Filters.Price.RangeA11yLabel" : "Filters.Price.Range", { priceMin, priceMax });
}
