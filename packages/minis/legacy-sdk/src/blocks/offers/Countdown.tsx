/*
 * Turns the time until expiresAt into a text, in digits of equal width so that it doesn't shift as
 * it counts. useTimeLeft is given the end and onExpiry; isExpired comes from the parent and
 * changes only the colour.
 */
import { Text } from "@app/minis-sdk";
import type { TimeLeft } from "@/core/lib/timeLeft";
import { useTimeLeft } from "@/core/lib/useTimeLeft";

interface CountdownProps {
  expiresAt: Date;
  isExpired: boolean;
  /** In its last second, or at once. */
  onExpiry: () => void;
}

/** How long something still holds, to the second. */
export const Countdown = ({ expiresAt, isExpired, onExpiry }: CountdownProps) => (
  <Text
    variant="bodyTitleLarge"
    fontVariant={["tabular-nums"]}
    color={isExpired ? "foregrounds-subdued" : "highlights-discounted"}
    testID="countdown-mini"
  >
    {textOf(useTimeLeft(expiresAt, onExpiry))}
  </Text>
);

function textOf(left: TimeLeft) {
  if (left.kind === "long") return "Expiring soon";
  return left.kind === "days" ? `${left.days} ${left.days === 1 ? "day" : "days"} left` : left.text;
}
