import { t } from "@/core/i18n/translator";
import type { TimeLeft } from "@/core/lib/timeLeft";
import { useTimeLeft } from "@/core/lib/useTimeLeft";
import { Text } from "@/shared/components/text/Text";

interface Props {
  expiresAt: Date;
  isExpired: boolean;
  /** In its last second, or at once. */
  onExpiry: () => void;
}

/** How long something still holds, to the second. */
export const Countdown = ({ expiresAt, isExpired, onExpiry }: Props) => (
  <Text
    variant="bodyTitleLarge"
    fontVariant={["tabular-nums"]}
    color={isExpired ? "text-tertiary" : "text-critical"}
    testID="countdown-mini"
  >
    {textOf(useTimeLeft(expiresAt, onExpiry))}
  </Text>
);

function textOf(left: TimeLeft) {
  if (left.kind === "long") return t("Countdown.ExpiresSoon");
  return left.kind === "days" ? t("Countdown.DaysLeft", { count: left.days }) : left.text;
}
