import { useSignal } from "@preact/signals-react";
import { FlatList, useWindowDimensions } from "react-native";
import type { LoggedDebuggingEvent } from "@/core/eventLog";
import { clipboard } from "@/platform/clipboard";
import { useAlert } from "@/shared/components/alert/useAlert";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { exportTimeline } from "./exportTimeline";
import { TimelineEntry } from "./TimelineEntry";
import type { Timeline } from "./timeline";

/**
 * What the app did, the newest first. It draws with nothing that is measured or counted as seen: each event would
 * draw it, and each drawing make an event.
 */
export function TimelineView({ timeline }: { timeline: Timeline }) {
  const { height } = useWindowDimensions();
  const { events, unreadEventsCount, unreadEventsMap } = timeline.state.value;
  const openKeys = useSignal<ReadonlySet<string>>(new Set());
  const { showAlert } = useAlert();

  async function copy() {
    try {
      const { text, count, types } = exportTimeline(events);
      await clipboard.setText(text);
      showAlert({
        title: "Timeline Data Exported",
        message: `${count} events have been processed and copied to clipboard.\n\nEvent types: ${types}`,
        positiveText: "OK",
      });
    } catch (error) {
      // The phone takes no text of any length.
      showAlert({ title: "The timeline could not be copied", message: String(error), positiveText: "OK" });
    }
  }

  function toggle({ key }: LoggedDebuggingEvent) {
    timeline.onMarkAsSeen(key);
    const keys = new Set(openKeys.peek());
    if (!keys.delete(key)) keys.add(key);
    openKeys.value = keys;
  }

  return (
    <Box height={height * 0.7}>
      <HStack gap="space-8" flexWrap="wrap" paddingHorizontal="screen-margin" paddingBottom="space-12">
        <Button size="s" variant="secondary" text="Copy all" onPress={copy} />
        <Button
          size="s"
          variant="tertiary"
          text="Mark as read"
          disabled={unreadEventsCount === 0}
          onPress={timeline.onClearUnreadEvents}
        />
        <Button
          size="s"
          variant="tertiary"
          text="Clear"
          disabled={events.length === 0}
          onPress={timeline.onClear}
        />
      </HStack>
      <FlatList
        data={events}
        extraData={openKeys.value}
        keyExtractor={({ key }) => key}
        // What comes in above doesn't move the event that is being read.
        maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 10 }}
        ListEmptyComponent={
          <Text color="text-secondary" textAlign="center" padding="space-24">
            {"Nothing has happened yet."}
          </Text>
        }
        renderItem={({ item }) => (
          <TimelineEntry
            entry={item}
            isUnread={unreadEventsMap.has(item.key)}
            isOpen={openKeys.value.has(item.key)}
            onPress={toggle}
          />
        )}
      />
    </Box>
  );
}
