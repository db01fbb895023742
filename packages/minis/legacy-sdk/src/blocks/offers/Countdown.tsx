import { Text } from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { timeLeft } from "@/core/lib/timeLeft";
import { useActions } from "@/core/state/hooks";

interface CountdownProps {
  expiresAt: Date;
  isExpired: boolean;
  /** In its last second, or at once. */
  onExpiry: () => void;
}

/** How long something still holds, to the second. */
export function Countdown({ expiresAt, isExpired, onExpiry }: CountdownProps) {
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
      color={isExpired ? "foregrounds-subdued" : "highlights-discounted"}
      testID="countdown-mini"
    >
      {textOf(end - now)}
    </Text>
  );
}

function textOf(milliseconds: number) {
  const left = timeLeft(milliseconds);
  if (left.kind === "long") return "Expiring soon";
  return left.kind === "days" ? `${left.days} ${left.days === 1 ? "day" : "days"} left` : left.text;
}
