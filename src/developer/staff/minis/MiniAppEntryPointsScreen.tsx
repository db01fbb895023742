import { NetworkStatus } from "@apollo/client";
import { useRef } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { useConst } from "@/core/state/hooks";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { hasPageArrived } from "@/network/hooks/hasPageArrived";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Text } from "@/shared/components/text/Text";
import { StaffOnly } from "../StaffOnly";
import { StaffEntryPointsDocument } from "./entryPoints.generated";
import { MiniEntryPointListItem } from "./MiniEntryPointListItem";
import { hasListedOwner } from "./ownedEntryPoints";
import { useEntryPointsQueryInput } from "./useEntryPointsQueryInput";

/** Every way into a mini that the server knows. */
export const MiniAppEntryPointsScreen = () => (
  <StaffOnly>
    <EntryPoints />
  </StaffOnly>
);

const PAGE_SIZE = 20;

function EntryPoints() {
  const { variables, showFiltersSheet } = useEntryPointsQueryInput();
  const { data, error, networkStatus, refetch, fetchMore } = useQuery(StaffEntryPointsDocument, {
    variables: { ...variables, first: PAGE_SIZE },
    fetchPolicy: "no-cache",
    notifyOnNetworkStatusChange: true,
  });
  const isFetchingMore = useRef(false);
  const rightActions = useConst(() => [
    { icon: "filter" as const, accessibilityLabel: "filter", onPress: showFiltersSheet },
  ]);
  const { nodes, pageInfo } = data?.minisEntryPoints ?? {};
  // Of a next page that failed the client goes on saying that it is on its way.
  const isLoading = networkStatus < NetworkStatus.ready && networkStatus !== NetworkStatus.fetchMore;
  const loadAgain = () => void refetch().catch(showQueryError);
  const loadMore = async () => {
    if (isLoading || isFetchingMore.current || !pageInfo?.hasNextPage) return;
    isFetchingMore.current = true;
    const hasCome = await hasPageArrived(
      fetchMore({
        variables: { after: pageInfo.endCursor },
        updateQuery: updatePaginatedQuery("minisEntryPoints"),
      }),
    );
    isFetchingMore.current = false;
    return hasCome;
  };
  return (
    <PagedListScreen
      useGutters
      screenName={PageType.Others}
      headerOptions={{ title: "Entry points", rightActions }}
      data={nodes?.filter(hasListedOwner) ?? []}
      keyExtractor={(entryPoint, index) => `${entryPoint.__typename}-${index}`}
      estimatedItemSize={96}
      renderItem={({ item }) => <MiniEntryPointListItem entryPoint={item} />}
      // A refresh is loading, too: the rows stay meanwhile.
      loading={isLoading && !nodes}
      LoadingComponent={<Centered text="Loading!" />}
      ListEmptyComponent={
        error ? (
          <QueryErrorView refetch={loadAgain} />
        ) : (
          <Text textAlign="center" marginTop="space-40">
            No entrypoints found :(
          </Text>
        )
      }
      hasNextPage={!!pageInfo?.hasNextPage && !error}
      onEndReached={loadMore}
      onRefresh={loadAgain}
      refreshing={networkStatus === NetworkStatus.refetch}
    />
  );
}

const Centered = ({ text }: { text: string }) => (
  <Box flex={1} alignItems="center" justifyContent="center">
    <Text>{text}</Text>
  </Box>
);
