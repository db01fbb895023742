import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { CountdownDisplay } from "./CountdownDisplay";
import { DayLabel } from "./DayLabel";
import type { TimerBackdrop } from "./TimerBackdrop";
import { COUNTDOWN_THRESHOLD_HOURS, useCountdown } from "./useCountdown";

interface ShoppingEventTimerProps {
  endDate?: string | null;
  /** The event's own words, instead of the time left. */
  timerTextOverride?: string | null;
  /** For narrow places. */
  isCompact?: boolean;
  /** Of the event's own words. */
  maxFontSizeMultiplier?: number;
}

/** Until when a shopping event runs: the day at first, then a live countdown. */
export function ShoppingEventTimerComponent({
  endDate,
  timerTextOverride,
  isCompact = false,
  maxFontSizeMultiplier,
}: ShoppingEventTimerProps) {
  const isFestive = useFeatureFlag(FeatureFlag.ShoppingEventVisuals, { valueIfUninitialized: false });
  if (!endDate) return null;
  if (timerTextOverride) {
    return <DayLabel text={timerTextOverride} maxFontSizeMultiplier={maxFontSizeMultiplier} />;
  }
  if (Number.isNaN(Date.parse(endDate))) return null;
  return <Countdown end={endDate} isCompact={isCompact} backdrop={isFestive ? "gradient" : "blur"} />;
}

interface CountdownProps {
  end: string;
  isCompact: boolean;
  /** The gradient stands behind a countdown alone, never behind a day. */
  backdrop: TimerBackdrop;
}

function Countdown({ end, isCompact, backdrop }: CountdownProps) {
  const everySecond = backdrop === "gradient";
  const left = useCountdown(end, { everySecond });
  if (left.hoursUntilEnd > COUNTDOWN_THRESHOLD_HOURS && !everySecond) {
    return <DayLabel end={end} isCompact={isCompact} />;
  }
  return <CountdownDisplay left={left} isCompact={isCompact} backdrop={backdrop} />;
}
