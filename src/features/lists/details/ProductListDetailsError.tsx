import { t } from "@/core/i18n/translator";
import { ErrorView } from "@/shared/components/error-views/ErrorView";

/** In the place of a list that the user may not see, or that is gone. */
export const ProductListDetailsError = () => (
  <ErrorView
    title={t("ProductLists.ProductListDetailsScreen.Error.Title")}
    description={t("ProductLists.ProductListDetailsScreen.Error.Description")}
  />
);
