import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { useQuery } from "@/network/hooks/useQuery";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { MiniListItemPlaceholder } from "./MiniListItemPlaceholder";
import { MiniRailCard } from "./MiniRailCard";
import { MinisListDocument } from "./minisList.generated";

/** All minis that open by themselves. */
export function MinisListScreen() {
  const { data, error, loading, networkStatus, refetch } = useQuery(MinisListDocument, {
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  const measured = usePerformanceMeasureProps({ interactiveData: data, networkStatus, error });
  return (
    <PagedListScreen
      useGutters
      screenName={PageType.MinisList}
      performanceMeasureProps={measured}
      headerOptions={{ title: t("Discovery.MinisList.Title") }}
      data={data?.minisStandaloneMinis?.nodes ?? []}
      keyExtractor={({ id }) => id}
      estimatedItemSize={72}
      renderItem={({ item }) => <MiniRailCard mini={item} />}
      loading={loading && !data}
      LoadingComponent={MinisListPlaceholder}
      ListEmptyComponent={error ? <QueryErrorView refetch={refetch} /> : undefined}
    />
  );
}

const ROWS = [...Array(10).keys()];

const MinisListPlaceholder = () => (
  <FullScreenPlaceholder>
    {ROWS.map((row) => (
      <MiniListItemPlaceholder key={`mini-placeholder-${row}`} />
    ))}
  </FullScreenPlaceholder>
);
