import { t } from "@/core/i18n/translator";
import { ErrorView } from "@/shared/components/error-views/ErrorView";

/** In the place of a page about a store that could not be loaded. */
export function DataLoadErrorView({ onPress }: { onPress: () => void }) {
  const label = t("Store.LoadingError.CallToAction");
  return (
    <ErrorView
      title={t("Store.LoadingError.Title")}
      description={t("Store.LoadingError.Description")}
      callToAction={{ label, a11yLabel: label, onPress }}
    />
  );
}
