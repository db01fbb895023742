import { useEffect, useState } from "react";
import { t } from "@/core/i18n/translator";
import { timeLeft } from "@/core/lib/timeLeft";
import { useActions } from "@/core/state/hooks";
import { Text } from "@/shared/components/text/Text";

interface Props {
  expiresAt: Date;
  isExpired: boolean;
  /** In its last second, or at once. */
  onExpiry: () => void;
}

/** How long something still holds, to the second. */
export function Countdown({ expiresAt, isExpired, onExpiry }: Props) {
  const [now, setNow] = useState(Date.now);
  const { send } = useActions(() => ({ expire: () => onExpiry() }));
  const end = expiresAt.getTime();
  const isOver = end - now < 1_000;
  useEffect(() => {
    if (isOver) return send.expire();
    const timer = setInterval(() => setNow(Date.now()), 1_000);
    return () => clearInterval(timer);
  }, [isOver, send]);

  return (
    <Text
      variant="bodyTitleLarge"
      fontVariant={["tabular-nums"]}
      color={isExpired ? "text-tertiary" : "text-critical"}
      testID="countdown-mini"
    >
      {textOf(end - now)}
    </Text>
  );
}

function textOf(milliseconds: number) {
  const left = timeLeft(milliseconds);
  if (left.kind === "long") return t("Countdown.ExpiresSoon");
  return left.kind === "days" ? t("Countdown.DaysLeft", { count: left.days }) : left.text;
}
