import { useEffect, useMemo, useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { randomUUID } from "@/platform/random";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { ModularSearchResultsList } from "../modular/ModularSearchResultsList";
import { FoundModulesProvider } from "../modular/modularSearch";
import { ModularSearchAnalyticsProvider } from "../modular/searchAnalytics";
import { SearchPredictionsPlaceholder } from "../typeahead/SearchPredictionsPlaceholder";
import { RezeTypeaheadDocument } from "./rezeTypeahead.generated";
import { type StoreTypeahead, StoreTypeaheadContext } from "./storeTypeahead";
import { toTermRecords } from "./termRecords";
import { typeaheadVariables } from "./typeaheadVariables";
import { useRezeRecentSearches } from "./useRezeRecentSearches";
import { useRezeTypeaheadAnalyticsLogger } from "./useRezeTypeaheadAnalyticsLogger";

interface Props extends StoreTypeahead {
  /** What the user has typed. */
  searchQuery: string;
}

/** Helps while the user types what to look for in one store. Another store begins anew. */
export const RezeSearchSheetContent = (props: Props) => <Sheet key={props.rezeId} {...props} />;

function Sheet({ rezeId, searchQuery, onSearch, onDone }: Props) {
  const query = searchQuery.trim();
  const sessionId = useConst(randomUUID);
  const recentSearches = useRecentSearchesAsOpened(rezeId);
  const answer = useQuerySignal(RezeTypeaheadDocument, {
    variables: typeaheadVariables({
      rezeId,
      query,
      sessionId,
      recentSearches: recentSearches ?? [],
    }),
    fetchPolicy: "cache-and-network",
    skip: !recentSearches,
    // The typed text can be searched for without them.
    useDefaultErrorHandling: false,
  });
  const error = answer.error.value;
  // The last ones stay while the next are on their way.
  const nodes = useDataOnError(answer.data.value, error)?.rezeTypeahead?.nodes;

  const { eventLogger, reportShown } = useRezeTypeaheadAnalyticsLogger({ rezeId, query, sessionId });
  useEffect(() => {
    if (nodes) reportShown(toTermRecords(nodes));
  }, [nodes, reportShown]);
  const typeahead = useMemo(() => ({ rezeId, onSearch, onDone }), [rezeId, onSearch, onDone]);

  return (
    <Box flex={1} backgroundColor="bg-fill" testID="contextual-search-reze-sheet-content">
      <StoreTypeaheadContext value={typeahead}>
        <ModularSearchAnalyticsProvider context={eventLogger}>
          <FoundModulesProvider query={query} nodes={nodes} isLoading={!nodes && !error}>
            <ModularSearchResultsList
              pageType={PageType.Store}
              keyboardDismissMode="interactive"
              ListHeaderComponent={<Box height={8} />}
              LoadingComponent={<SearchPredictionsPlaceholder />}
              ListEmptyComponent={
                <Box marginHorizontal="screen-margin" paddingVertical="space-12">
                  <Text color="text-secondary">
                    {query && t("DiscoverySearch.Predictions.TitleEmptyResults", { query })}
                  </Text>
                </Box>
              }
            />
          </FoundModulesProvider>
        </ModularSearchAnalyticsProvider>
      </StoreTypeaheadContext>
    </Box>
  );
}

/**
 * Those that are known as it opens, but for what the user removes. What they search for here comes with the next
 * opening: this one would ask again while it fades out.
 */
function useRecentSearchesAsOpened(rezeId: string) {
  const { rezeRecentSearches: known } = useRezeRecentSearches({ rezeId });
  const [first, setFirst] = useState(known);
  if (!first && known) setFirst(known);
  return known && first?.filter((term) => known.includes(term));
}
