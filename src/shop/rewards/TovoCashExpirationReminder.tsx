import { type ReadonlySignal, useSignal } from "@preact/signals-react";
import { useLayoutEffect } from "react";
import { t } from "@/core/i18n/translator";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useReturnsToApp } from "@/platform/appState";
import { BannerPrompt } from "@/shared/components/banner/BannerPrompt";
import type { BoxProps } from "@/shared/components/box/Box";
import { CashCoin } from "./CashCoin";
import { expirationReminderSummary } from "./expirations";
import { useTovoCashExtraInfo } from "./useTovoCashBalance";

const DAY = 24 * 60 * 60 * 1000;

interface Props extends Pick<BoxProps, "marginHorizontal" | "marginBottom"> {
  /** What stands below can be pressed, and shall stay where it is. */
  isPageShown: ReadonlySignal<boolean>;
}

/** Tells what cash ends soon, where no header does. Dismissed, it rests for a day. */
export function TovoCashExpirationReminder({ isPageShown, ...box }: Props) {
  const { tovoCashExpirations: expirations = [] } = useTovoCashExtraInfo();
  const { navigate } = useTovoNavigation();
  const [dismissedAt, setDismissedAt] = usePersistedState<number>("tovoCashExpirationReminderLatestDismiss");
  useReturnsToApp();
  const now = new Date();
  const isResting = dismissedAt === undefined || now.getTime() - (dismissedAt ?? 0) < DAY;
  const summary = isResting ? undefined : expirationReminderSummary({ expirations, now });
  const isThere = useSignal(!!summary);
  useLayoutEffect(() => {
    isThere.value = !!summary;
  }, [isThere, summary]);
  const { hasRoom } = useRoomAbove({ isThere, isPageShown });
  if (!summary || !hasRoom.value) return null;
  return (
    <BannerPrompt
      {...box}
      animateIn={false}
      variant="secondary"
      thumbnail={<CashCoin size={32} />}
      text={t("TovoCash.ExpirationReminder", { ...summary })}
      onBannerPress={() => navigate("TovoCash.Activity", {})}
      onClose={() => setDismissedAt(now.getTime())}
    />
  );
}
