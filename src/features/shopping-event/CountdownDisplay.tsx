import { memo } from "react";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { type CountdownComponent, type CountdownValue, timeLabel } from "./countdown";
import { type TimerBackdrop, TimerBackdropView } from "./TimerBackdrop";

interface CountdownDisplayProps {
  left: CountdownValue;
  isCompact: boolean;
  backdrop: TimerBackdrop;
}

// Wide enough for most digits, so that the pills keep their place while the digits change.
const PILL_WIDTH = { hours: 29, minutes: 39, seconds: 34 };
const COMPACT_WIDTH = { hours: 18, minutes: 18, seconds: 20 };

const pill = { backgroundColor: "bg-overlay-fixed-icon", borderRadius: "radius-6" } as const;

/** Hours, minutes and seconds: a pill each, or all in one when compact. */
export const CountdownDisplay = ({ left, isCompact, backdrop }: CountdownDisplayProps) => (
  <HStack
    accessible
    accessibilityRole="timer"
    accessibilityLabel={left.a11yText}
    overflow="hidden"
    gap={isCompact ? "space-2" : "space-4"}
    {...(isCompact && { ...pill, padding: "space-4" })}
  >
    {isCompact && <TimerBackdropView kind={backdrop} />}
    {left.countdownComponents.map((time) => (
      <TimeComponent key={time.type} {...time} isCompact={isCompact} backdrop={backdrop} />
    ))}
  </HStack>
);

type TimeComponentProps = CountdownComponent & Omit<CountdownDisplayProps, "left">;

/** Only the seconds are drawn anew each second. */
const TimeComponent = memo(({ type, value, isCompact, backdrop }: TimeComponentProps) => (
  <HStack
    testID="time-component-container"
    justifyContent="center"
    overflow="hidden"
    minWidth={(isCompact ? COMPACT_WIDTH : PILL_WIDTH)[type]}
    {...(!isCompact && { ...pill, paddingHorizontal: "space-4", paddingVertical: "space-2" })}
  >
    {!isCompact && <TimerBackdropView kind={backdrop} />}
    <Text
      variant={isCompact ? "badgeBold" : "bodyTitleSmall"}
      color="text-fixed-light"
      fontVariant={["tabular-nums"]}
    >
      {value}
      {timeLabel(type)}
    </Text>
  </HStack>
));
