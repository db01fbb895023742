import { useEffect, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { type AvailabilityChallenge, SERVER_CLOCK_MARGIN } from "./challenges";
import { DropTimer } from "./DropTimer";
import { DropTimerBadge } from "./DropTimerBadge";

/** Milliseconds between two looks at the clock: often enough for seconds that pass evenly. */
const TICK = 210;

interface Props {
  /** The server's clock when it told of the drop. */
  currentTime: string;
  /** When the drop opens. */
  dropTime: string;
  period: AvailabilityChallenge["period"];
  showBadge: boolean;
}

/** Counts down to a drop, and tells everybody when it has opened. */
export function DropCountdown({ currentTime, dropTime, period, showBadge }: Props) {
  const remainingDuration = useRemainingDuration(currentTime, dropTime);
  if (remainingDuration === undefined) return <Box testID="DROP_COUNTDOWN_EMPTY_NO_REMAINING" />;
  return (
    <Box alignItems="center" marginVertical="space-8">
      {period === "before" ? (
        <Box minWidth={showBadge ? 180 : 120}>
          <DropTimer remainingDuration={remainingDuration} showBadge={showBadge} />
        </Box>
      ) : (
        showBadge && <PeriodBadge period={period} />
      )}
    </Box>
  );
}

const PeriodBadge = ({ period }: { period: "within" | "after" }) =>
  period === "within" ? (
    <DropTimerBadge color="green" text={t("Products.Drops.Countdown.Badge.Live")} />
  ) : (
    <DropTimerBadge color="gray" text={t("Products.Drops.Countdown.Badge.Inactive")} />
  );

/** In whole seconds, however wrong the phone's clock is. Absent at first, and for times that can't be read. */
function useRemainingDuration(currentTime: string, dropTime: string) {
  const { reportEvent } = useQuillet();
  const [remainingDuration, setRemainingDuration] = useState<number>();
  const { send } = useActions(() => ({
    announceEnd() {
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.ProductDropsSectionCountdownComplete,
      });
      produceEventBusEvent("product_drop_countdown_end");
    },
  }));
  useEffect(() => {
    const duration = Date.parse(dropTime) - Date.parse(currentTime);
    if (Number.isNaN(duration)) return;
    const end = Date.now() + duration;
    const timer = setInterval(() => {
      const left = Math.max(end - Date.now(), 0);
      setRemainingDuration(Math.ceil(left / 1000));
      if (left > 0) return;
      clearInterval(timer);
      // Also for who has left the page by then: other pages may show the same drop.
      if (duration > 0) setTimeout(send.announceEnd, SERVER_CLOCK_MARGIN);
    }, TICK);
    return () => clearInterval(timer);
  }, [currentTime, dropTime, send]);
  return remainingDuration;
}
