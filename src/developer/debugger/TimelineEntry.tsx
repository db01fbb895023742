import { memo } from "react";
import type { LoggedDebuggingEvent } from "@/core/eventLog";
import { clipboard } from "@/platform/clipboard";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { mapEventType } from "./exportTimeline";
import { readableJson } from "./readableJson";

/** An answer of the server can have half a million. */
const MAX_CHARACTERS = 3000;

interface Props {
  entry: LoggedDebuggingEvent;
  isUnread: boolean;
  isOpen: boolean;
  onPress: (entry: LoggedDebuggingEvent) => void;
}

/** One event: its title, and all that it holds once it is pressed. */
export const TimelineEntry = memo(function TimelineEntry({ entry, isUnread, isOpen, onPress }: Props) {
  const { title, type, eventCreatedAt, error } = entry;
  return (
    <Box borderBottomWidth={1} borderColor="border-secondary">
      <Touchable
        accessibilityState={{ expanded: isOpen }}
        onPress={() => onPress(entry)}
        testID="TIMELINE_ENTRY"
      >
        <Box paddingHorizontal="screen-margin" paddingVertical="space-8">
          <HStack justifyContent="space-between">
            <Text variant="caption" color={error ? "text-critical" : "text-secondary"}>
              {mapEventType(type)}
            </Text>
            <Text variant="caption" color="text-secondary">
              {eventCreatedAt.slice(11, 23)}
            </Text>
          </HStack>
          <Text variant={isUnread ? "bodyTitleSmall" : "bodySmall"} numberOfLines={isOpen ? undefined : 2}>
            {title || "Unnamed Event"}
          </Text>
        </Box>
      </Touchable>
      {isOpen && <Details entry={entry} />}
    </Box>
  );
});

interface Copyable {
  displayValue: string;
  copyValue: string;
}

const isCopyable = (value: unknown): value is Copyable =>
  typeof value === "object" && value !== null && "copyValue" in value && "displayValue" in value;

function Details({ entry: { event, extras = [], error } }: { entry: LoggedDebuggingEvent }) {
  const fields = Object.entries(event);
  const own = fields.filter(([name, value]) => !extras.includes(name) && !isCopyable(value));
  const shared = fields.filter(([name]) => extras.includes(name));
  const copyable = fields.map(([, value]) => value).filter(isCopyable);
  return (
    <Box gap="space-8" paddingHorizontal="screen-margin" paddingBottom="space-12">
      {error !== undefined && (
        <Text variant="caption" color="text-critical">
          {excerpt(readableJson(error))}
        </Text>
      )}
      {own.length > 0 && <Text variant="caption">{linesOf(own)}</Text>}
      {shared.length > 0 && (
        <Text variant="caption" color="text-secondary">
          {linesOf(shared)}
        </Text>
      )}
      {copyable.map((value) => (
        <CopyButton key={value.displayValue} {...value} />
      ))}
    </Box>
  );
}

function CopyButton({ displayValue, copyValue }: Copyable) {
  const { showError, showInfo } = useToast();
  const copy = () =>
    clipboard.setText(copyValue).then(
      () => showInfo("Copied"),
      (error) => showError(String(error)),
    );
  return <Button size="s" variant="tertiary" text={displayValue} onPress={copy} />;
}

const linesOf = (fields: [string, unknown][]) =>
  fields.map(([name, value]) => `${name}: ${excerpt(textOf(value))}`).join("\n");

/** Requests and answers come as a text in a record. */
function textOf(value: unknown): string {
  if (typeof value === "string") return value;
  const { value: text } = (value ?? {}) as { value?: unknown };
  return typeof text === "string" ? text : readableJson(value);
}

const excerpt = (text: string) => (text.length > MAX_CHARACTERS ? `${text.slice(0, MAX_CHARACTERS)}…` : text);
