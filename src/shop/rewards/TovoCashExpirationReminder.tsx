import { t } from "@/core/i18n/translator";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { BannerPrompt } from "@/shared/components/banner/BannerPrompt";
import type { BoxProps } from "@/shared/components/box/Box";
import { CashCoin } from "./CashCoin";
import { expirationReminderSummary } from "./expirations";
import { useTovoCashExtraInfo } from "./useTovoCashBalance";

const DAY = 24 * 60 * 60 * 1000;

/** Tells what cash ends soon, where no header does. Dismissed, it rests for a day. */
export function TovoCashExpirationReminder(box: Pick<BoxProps, "marginHorizontal" | "marginBottom">) {
  const { tovoCashExpirations: expirations = [] } = useTovoCashExtraInfo();
  const { navigate } = useTovoNavigation();
  const [dismissedAt, setDismissedAt] = usePersistedState<number>("tovoCashExpirationReminderLatestDismiss");
  const now = new Date();
  const isResting = dismissedAt === undefined || now.getTime() - (dismissedAt ?? 0) < DAY;
  const summary = isResting ? undefined : expirationReminderSummary({ expirations, now });
  if (!summary) return null;
  return (
    <BannerPrompt
      {...box}
      key={summary.key}
      variant="secondary"
      thumbnail={<CashCoin size={32} />}
      text={t("TovoCash.ExpirationReminder", { ...summary })}
      onBannerPress={() => navigate("TovoCash.Activity", {})}
      onClose={() => setDismissedAt(now.getTime())}
    />
  );
}
