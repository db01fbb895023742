import { t } from "@/core/i18n/translator";
import { ErrorView } from "@/shared/components/error-views/ErrorView";

export const EmptySearchResults = () => (
  <ErrorView
    paddingVertical="space-64"
    title={t("DiscoverySearch.NoResults.Title")}
    description={t("DiscoverySearch.NoResults.Description")}
  />
);
