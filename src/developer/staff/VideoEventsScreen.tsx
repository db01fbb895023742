import { useSyncExternalStore } from "react";
import { useConst } from "@/core/state/hooks";
import { type VideoEvent, videoEventStore } from "@/features/shoppable-video/videoEventStore";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import { Card } from "@/shared/components/small-views/Card";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { Text } from "@/shared/components/text/Text";
import { getActionColor } from "./getActionColor";
import { StaffScreen } from "./StaffScreen";

const { clearEvents, getEvents, subscribe } = videoEventStore;

/** What was reported of videos since the start, the newest first. */
export function VideoEventsScreen() {
  const events = useSyncExternalStore(subscribe, getEvents, getEvents);
  const { tabBarHeight } = useBottomTabBarContext();
  const rightActions = useConst(() => [
    { icon: "delete" as const, accessibilityLabel: "Clear video events", onPress: clearEvents },
  ]);
  return (
    <StaffScreen title="Video events" rightActions={rightActions}>
      {events.length === 0 ? (
        <EmptyState description="No video has reported anything yet." />
      ) : (
        <RecyclingList
          data={events}
          keyExtractor={({ id }) => id}
          estimatedItemSize={120}
          contentContainerStyle={{ paddingTop: 8, paddingBottom: tabBarHeight }}
          renderItem={({ item }) => <EventRow event={item} />}
        />
      )}
    </StaffScreen>
  );
}

const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(1)} s`;

function EventRow({ event }: { event: VideoEvent }) {
  const { action, timestamp, videoId, rezeName, watchDurationMs } = event;
  const { segmentStartPositionMs: start, segmentEndPositionMs: end } = event;
  return (
    <ContentMarginContainer paddingBottom="space-12">
      <Card flexDirection="row" gap="space-12">
        <Box width={4} borderRadius="radius-max" style={{ backgroundColor: getActionColor(action) }} />
        <Box flexShrink={1}>
          <Text variant="bodyTitleSmall">{action}</Text>
          <Text variant="bodySmall">{[rezeName, videoId].filter(Boolean).join(" · ")}</Text>
          <Text variant="bodySmall">
            {`${seconds(start)} to ${seconds(end)}, watched for ${seconds(watchDurationMs)}`}
          </Text>
          <Text variant="bodySmall" color="text-secondary">
            {timestamp}
          </Text>
        </Box>
      </Card>
    </ContentMarginContainer>
  );
}
