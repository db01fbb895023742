import { t } from "@/core/i18n/translator";
import { ErrorView } from "@/shared/components/error-views/ErrorView";
import { useInTabbedModularSearch } from "../inTabbedModularSearch";
import { TabbedSearchEmptyView } from "../screen/TabbedSearchEmptyView";

export function EmptySearchResults() {
  if (useInTabbedModularSearch()) return <TabbedSearchEmptyView />;
  return (
    <ErrorView
      paddingVertical="space-64"
      title={t("DiscoverySearch.NoResults.Title")}
      description={t("DiscoverySearch.NoResults.Description")}
    />
  );
}
