import { NetworkStatus } from "@apollo/client";
import { PageType } from "@/core/currentPage/pageType";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { useConst } from "@/core/state/hooks";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { hasArrived } from "@/network/hooks/hasArrived";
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
  const rightActions = useConst(() => [
    { icon: "filter" as const, accessibilityLabel: "filter", onPress: showFiltersSheet },
  ]);
  const { nodes, pageInfo } = data?.minisEntryPoints ?? {};
  const isLoading = networkStatus < NetworkStatus.ready;
  const loadAgain = () => void refetch().catch(showQueryError);
  const loadMore = async () => {
    if (isLoading || !pageInfo?.hasNextPage) return;
    return hasArrived(
      fetchMore({
        variables: { after: pageInfo.endCursor },
        updateQuery: updatePaginatedQuery("minisEntryPoints"),
      }),
    );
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
      // Each further page and each refresh is loading, too: the rows stay meanwhile.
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
