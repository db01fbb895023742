import { t } from "@/core/i18n/translator";
import { EmptyState } from "@/shared/components/small-views/EmptyState";

/** In the place of a list that the user may not see, or that is gone. */
export const ProductListDetailsError = () => (
  <EmptyState
    title={t("ProductLists.ProductListDetailsScreen.Error.Title")}
    description={t("ProductLists.ProductListDetailsScreen.Error.Description")}
    secondaryDescription={t("ProductLists.ProductListDetailsScreen.Error.SecondaryDescription")}
  />
);
