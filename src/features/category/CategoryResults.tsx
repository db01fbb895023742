import { CategoryFeedHeader } from "@/features/feed/screens/FeedHeader";
import { ModularSearchProvider } from "@/features/search/modular/modularSearch";
import { ModularSearchAnalyticsProvider } from "@/features/search/modular/searchAnalytics";
import { useModularSearchAnalyticsLogger } from "@/features/search/modular/useModularSearchAnalyticsLogger";
import { CategorySearchResults } from "./CategorySearchResults";

export interface ChosenCategory {
  /** Its global id. */
  categoryGid: string;
  name?: string;
}

const noFilters = {};

/** What there is in one category. */
export const CategoryResults = ({ category: { categoryGid, name = "" } }: { category: ChosenCategory }) => (
  <ModularSearchAnalyticsProvider context={useModularSearchAnalyticsLogger()}>
    <ModularSearchProvider defaultFilters={noFilters} categoryBrowseId={categoryGid}>
      <CategorySearchResults header={<CategoryFeedHeader title={name} />} />
    </ModularSearchProvider>
  </ModularSearchAnalyticsProvider>
);
