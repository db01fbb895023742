import { useMemo } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { DeliveryCardPlaceholder } from "@/features/orders/past/DeliveryCardPlaceholder";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { openUrl } from "@/navigation/links/openUrl";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { VStack } from "@/shared/components/layout/Stack";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { ActivityEmptyState } from "./ActivityEmptyState";
import { ActivityItem } from "./ActivityItem";
import { type HistoryRow, isTitleItem } from "./activityHistory";
import { CashBalance } from "./CashBalance";
import type { CashActivityFragment } from "./cashActivity.generated";
import { useActivitySheets } from "./useActivitySheets";
import { useCashActivity } from "./useCashActivity";

/** What cash the user has, and all that came and went. */
export function ActivityScreen() {
  const { reportEvent } = useQuillet();
  const { showItem, showExpiration, showHowItWorks } = useActivitySheets();
  const activity = useCashActivity();
  const { rows = [], query } = activity;
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive: query.interactive,
    error: query.error,
    variant: "reactive_screen",
  });
  const { send } = useActions(() => ({
    open(item: CashActivityFragment) {
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.TovoCashActivityItemTapped,
        interactionValue: item.event,
      });
      if (item.url) void openUrl({ url: item.url });
      else if (item.event === "EXPIRED") showExpiration();
      else showItem(item);
    },
  }));
  const headerOptions = useMemo(
    () => ({
      title: t("TovoCash.ActivityRefresh.Title"),
      rightActions: [
        {
          icon: "question-mark-circle" as const,
          accessibilityLabel: t("TovoCash.ActivityRefresh.HowItWorks"),
          onPress: showHowItWorks,
        },
      ],
    }),
    [showHowItWorks],
  );
  return (
    <PagedListScreen
      useGutters
      screenName={PageType.TovoCashIndex}
      performanceMeasurePropsSignal={measured}
      headerOptions={headerOptions}
      data={rows}
      keyExtractor={keyOfRow}
      getItemType={typeOfRow}
      estimatedItemSize={44}
      renderItem={({ item }) => <Row row={item} onPress={send.open} />}
      loading={activity.isLoading}
      LoadingComponent={ActivityPlaceholder}
      ListHeaderComponent={rows.length > 0 ? <CashBalance /> : undefined}
      ListEmptyComponent={
        activity.hasFailed ? <QueryErrorView refetch={activity.retry} /> : <ActivityEmptyState />
      }
      hasNextPage={activity.hasNextPage}
      onEndReached={activity.fetchMore}
      onRefresh={activity.refresh}
      refreshing={activity.isRefreshing}
    />
  );
}

const keyOfRow = ({ key }: HistoryRow) => key;
const typeOfRow = (row: HistoryRow) => (isTitleItem(row) ? "title" : "activity");

const Row = ({ row, onPress }: { row: HistoryRow; onPress: (activity: CashActivityFragment) => void }) => (
  <Box marginTop={row.marginTop}>
    {isTitleItem(row) ? (
      <Text variant="captionBold" color="text-secondary" accessibilityRole="header">
        {row.title}
      </Text>
    ) : (
      <ActivityItem activity={row.activity} onPress={onPress} />
    )}
  </Box>
);

const ROWS = [...Array(10).keys()];

const ActivityPlaceholder = () => (
  <FullScreenPlaceholder>
    <VStack gap="space-16" paddingVertical="space-8">
      <PlaceholderBox height={108} />
      {ROWS.map((row) => (
        <DeliveryCardPlaceholder key={row} />
      ))}
    </VStack>
  </FullScreenPlaceholder>
);
