import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import type { IconName } from "@/shared/components/icons/types";
import type { ColorToken } from "@/shared/components/theme/theme";
import { NotificationStackHeader } from "./NotificationStackHeader";
import { NotificationStackItem } from "./NotificationStackItem";

export interface PressResult {
  /** The card has done its work, and leaves. */
  clearNotification: boolean;
}

export interface StackNotification {
  id: string;
  title?: string;
  text?: string;
  iconName?: IconName;
  iconColor?: ColorToken;
  onPress?: () => Promise<PressResult>;
  /** `dismissed` when the user cleared the card, and not a press on it. */
  onClear?: (dismissed: boolean) => void;
  onImpression?: () => void;
}

interface Props {
  notifications: readonly StackNotification[];
  onClearAllNotifications?: () => void;
  wrapperProps?: BoxProps;
}

/** How far the cards behind the first one look out below it. */
const EDGE = 8;

/** Notices at the top of a page: the first lies over the others until the stack is opened. */
// TODO(orders): opens in place, without the dimmed page behind it and the cards sliding apart.
export function NotificationStack({ notifications, onClearAllNotifications, wrapperProps }: Props) {
  const [clearedIds, setClearedIds] = useState<readonly string[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  // The server's list takes a moment to follow.
  const shown = notifications.filter(({ id }) => !clearedIds.includes(id));
  if (shown.length === 0) return null;

  const clear = (ids: readonly string[]) => setClearedIds((before) => [...before, ...ids]);
  const clearAll = () => {
    clear(shown.map(({ id }) => id));
    onClearAllNotifications?.();
  };
  const isStacked = shown.length > 1 && !isOpen;

  return (
    <Box {...wrapperProps}>
      {shown.length > 1 && isOpen && (
        <NotificationStackHeader onTogglePress={() => setIsOpen(false)} onClearAllPress={clearAll} />
      )}
      <Box gap="space-8" style={isStacked && { paddingBottom: EDGE }}>
        {isStacked && (
          <Box
            position="absolute"
            bottom={0}
            left={16}
            right={16}
            height={EDGE * 4}
            borderRadius="radius-20"
            borderWidth={0.5}
            borderColor="border-image"
            backgroundColor="bg-fill-secondary"
          />
        )}
        {(isStacked ? shown.slice(0, 1) : shown).map((notification) => (
          <NotificationStackItem
            key={notification.id}
            notification={notification}
            openStack={isStacked ? () => setIsOpen(true) : undefined}
            openStackLabel={t("NotificationStack.OpenLabel", { count: shown.length })}
            onCleared={() => clear([notification.id])}
          />
        ))}
      </Box>
    </Box>
  );
}
