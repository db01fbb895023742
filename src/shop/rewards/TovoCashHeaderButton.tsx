import { useReturnsToApp } from "@/platform/appState";
import type { ReanimatedBoxProps } from "@/shared/components/box/ReanimatedBox";
import { expirationReminderSummary } from "./expirations";
import { TovoCashHeaderAction } from "./TovoCashHeaderAction";
import { useTovoCashHeaderButton } from "./useTovoCashHeaderButton";

interface Props {
  variant: "pill";
  style?: ReanimatedBoxProps["style"];
}

/** The balance, for the users who can earn rewards. */
export function TovoCashHeaderButton({ variant, style }: Props) {
  const { isEligibleForTovoCash, availableTovoCash, a11yLabel, expirations } = useTovoCashHeaderButton();
  useReturnsToApp();
  if (!isEligibleForTovoCash) return null;
  return (
    <TovoCashHeaderAction
      variant={variant}
      style={style}
      accessibilityLabel={a11yLabel}
      availableTovoCash={availableTovoCash}
      upcomingExpirations={expirationReminderSummary({ expirations, now: new Date() })}
    />
  );
}
