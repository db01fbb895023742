/*
 * Shows the offer's headline and, on the order confirmation page, the time left. The countdown
 * runs whether or not its digits are visible, and on reaching zero it sets `completed` in the
 * store, which turns the digits into dashes.
 */
import { Box, Text, useMinisParams } from "@app/minis-legacy-sdk";
import { useEffect, useState } from "react";
import { useStore } from "./store/StoreProvider";
import { formatTime } from "./texts/formatTime";
import { lookOf } from "./texts/lookOf";
import { TextFormatted } from "./texts/TextFormatted";

/** The headline, and how long the offer holds. */
export function Timer() {
  const { settings, state } = useStore();
  const { entryPoint } = useMinisParams();
  const remaining = useCountdown();
  const { text, headline_mini, countdown, show_timer } = settings.timer ?? {};
  // Both are needed: the partner's setting and the right page. Otherwise the headline gets the
  // full width.
  const hasDigits = show_timer && entryPoint?.location === "ORDER_CONFIRMATION_PAGE";
  const digits = lookOf(countdown, "400");
  const { minutes, seconds } = formatTime(remaining);
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s" padding="gutter">
      <Box maxWidth={hasDigits ? "82%" : "100%"} flexShrink={1}>
        {text?.inline_content ? (
          <TextFormatted block={text.inline_content} />
        ) : (
          <Text {...digits} style={undefined}>
            {headline_mini}
          </Text>
        )}
      </Box>
      {hasDigits && (
        <Box flexDirection="row">
          {state.completed ? (
            <Text {...digits}>--:--</Text>
          ) : (
            <>
              <Text {...digits}>{minutes}:</Text>
              <Text {...digits} minWidth={40}>
                {seconds}
              </Text>
            </>
          )}
        </Box>
      )}
    </Box>
  );
}

/** Seconds, by the clock: phones stop timers while the app is in the background. */
function useCountdown() {
  const { settings, setState } = useStore();
  // Taken once, at the first render: later changes to the settings don't restart the countdown. A
  // missing time counts as 0 and is over at once.
  const [start] = useState(() => ({ seconds: settings.timer_remaining ?? 0, at: Date.now() }));
  const [remaining, setRemaining] = useState(start.seconds);
  const isOver = !(remaining > 0);
  // Depends on `isOver` and not on the seconds, so one interval lasts for the whole countdown
  // instead of being replaced at each tick.
  useEffect(() => {
    if (isOver) return setState({ completed: true });
    // Computed from the start and not by subtracting one per tick: with 600 seconds and 90 spent
    // in the background, the next tick gives 510.
    const timer = setInterval(
      () => setRemaining(start.seconds - Math.round((Date.now() - start.at) / 1000)),
      1000,
    );
    return () => clearInterval(timer);
  }, [isOver, start, setState]);
  // A late tick can go past the end, say to -30, which is shown as 0.
  return Math.max(0, remaining);
}
