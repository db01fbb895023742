import { t } from "@/core/i18n/translator";

/** Says how many reviews a search or the filters have left. */
export const reviewsTitle = (totalReviews: number | undefined) =>
  totalReviews === undefined
    ? t("Reviews.DisplayPage.title")
    : t("Reviews.DisplayPage.titleWithCount", { totalReviews });
