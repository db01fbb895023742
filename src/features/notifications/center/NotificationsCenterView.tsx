import { NetworkStatus } from "@apollo/client";
import { useMemo, useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { useReturnsToApp } from "@/platform/appState";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { Text } from "@/shared/components/text/Text";
import { Announcements } from "./Announcements";
import { ClearableNotification } from "./ClearableNotification";
import { groupInAppNotificationsByDate, isNotification } from "./groupInAppNotificationsByDate";
import { NotificationsCenterViewPlaceholder } from "./NotificationsCenterViewPlaceholder";
import type { NotificationInCenterFragment } from "./notificationsCenter.generated";
import { OlderNotificationsHeader } from "./OlderNotificationsHeader";
import { useAnnouncements } from "./useAnnouncements";
import { useMarkAnnouncementsAsViewed } from "./useMarkAnnouncementsAsViewed";
import { useNotificationsCenter } from "./useNotificationsCenter";

type Row = NotificationInCenterFragment | string;

/** Those of today, the earlier ones, and the older ones behind their heading. */
function rowsOf(notifications: readonly NotificationInCenterFragment[], showsOlder: boolean): Row[] {
  const grouped = groupInAppNotificationsByDate(notifications, true);
  const heading = grouped.findIndex((row) => typeof row === "string");
  if (heading === -1) return groupInAppNotificationsByDate(notifications, false);
  const recent = grouped.slice(0, heading).filter(isNotification);
  return [
    ...groupInAppNotificationsByDate(recent, false),
    ...grouped.slice(heading, showsOlder ? undefined : heading + 1),
  ];
}

export function NotificationsCenterView() {
  const { notifications, error, loading, networkStatus, refetch, hasNextPage, fetchNextPage, ...actions } =
    useNotificationsCenter();
  const announcements = useAnnouncements();
  useMarkAnnouncementsAsViewed(announcements.items);
  const [showsOlder, setShowsOlder] = useState(false);
  const returns = useReturnsToApp();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was of today can be of yesterday then.
  const rows = useMemo(() => rowsOf(notifications, showsOlder), [notifications, showsOlder, returns]);
  const measured = usePerformanceMeasureProps({ interactiveData: !loading, networkStatus, error });
  const olderTitle = t("NotificationsCenter.OlderGroupTitle");

  return (
    <PagedListScreen
      screenName={PageType.NotificationsCenter}
      performanceMeasureProps={measured}
      headerOptions={{ title: t("NotificationsCenter.Title") }}
      loading={loading}
      LoadingComponent={NotificationsCenterViewPlaceholder}
      data={rows}
      keyExtractor={(row) => (isNotification(row) ? row.id : row)}
      getItemType={(row) => typeof row}
      estimatedItemSize={68}
      extraData={showsOlder}
      renderItem={({ item }) => {
        if (isNotification(item))
          return <ClearableNotification key={item.id} notification={item} {...actions} />;
        if (item !== olderTitle) return <GroupHeading title={item} />;
        return <OlderNotificationsHeader title={item} isOpen={showsOlder} toggleShow={setShowsOlder} />;
      }}
      ListHeaderComponent={<Announcements {...announcements} />}
      ListEmptyComponent={
        <Nothing hasFailed={!!error} isAlone={!announcements.items.length} refetch={refetch} />
      }
      hasNextPage={hasNextPage}
      onEndReached={fetchNextPage}
      onRefresh={refetch}
      refreshing={networkStatus === NetworkStatus.refetch}
    />
  );
}

const GroupHeading = ({ title }: { title: string }) => (
  <Text
    variant="buttonMedium"
    accessibilityRole="header"
    paddingHorizontal="screen-margin"
    paddingTop="space-20"
    paddingBottom="space-4"
  >
    {title}
  </Text>
);

interface NothingProps {
  hasFailed: boolean;
  /** There are no announcements either. */
  isAlone: boolean;
  refetch: () => void;
}

function Nothing({ hasFailed, isAlone, refetch }: NothingProps) {
  if (hasFailed) return <QueryErrorView refetch={refetch} />;
  if (!isAlone) return null;
  return (
    <EmptyState
      title={t("NotificationsCenter.Empty.Title")}
      description={t("NotificationsCenter.Empty.Description")}
    />
  );
}
