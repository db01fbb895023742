import { useState } from "react";
import { t } from "@/core/i18n/translator";
import type { BannerProps } from "@/shared/components/banner/Banner";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import type { IconName } from "@/shared/components/icons/types";
import type { ColorToken } from "@/shared/components/theme/theme";
import { NotificationStackItem } from "./NotificationStackItem";
import { useOpenStack } from "./useOpenStack";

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
  iconProps?: Pick<NonNullable<BannerProps["iconProps"]>, "wrapperColor" | "size">;
  onPress?: () => Promise<PressResult>;
  /** `dismissed` when the user cleared the card, and not a press on it. */
  onClear?: (dismissed: boolean) => void;
  onImpression?: () => void;
  /** With "persist" a press leaves the stack open: the user comes back to it. */
  stackOverlayOnPressBehavior?: "persist";
}

interface Props {
  notifications: readonly StackNotification[];
  onClearAllNotifications?: () => void;
  /** The stack opens when this is done. */
  onStackOpenStart?: () => Promise<void>;
  wrapperProps?: BoxProps;
}

/** How far the cards behind the first one look out below it. */
const EDGE = 8;

/** Notices at the top of a page: the first lies over the others. A press lifts them above the page, one below another. */
export function NotificationStack({
  notifications,
  onClearAllNotifications,
  onStackOpenStart,
  wrapperProps,
}: Props) {
  const [clearedIds, setClearedIds] = useState<readonly string[]>([]);
  // The server's list takes a moment to follow.
  const shown = notifications.filter(({ id }) => !clearedIds.includes(id));
  const clear = (ids: readonly string[]) => setClearedIds((before) => [...before, ...ids]);
  const { placeRef, isOpen, open } = useOpenStack({
    shown,
    onCleared: (id) => clear([id]),
    onClearAll() {
      clear(shown.map(({ id }) => id));
      onClearAllNotifications?.();
    },
    onStackOpenStart,
  });
  const [first] = shown;
  if (!first) return null;

  const hasOthers = shown.length > 1;
  return (
    <Box {...wrapperProps}>
      <Box ref={placeRef} style={{ paddingBottom: hasOthers ? EDGE : 0, opacity: isOpen ? 0 : 1 }}>
        {hasOthers && (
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
        <NotificationStackItem
          key={first.id}
          notification={first}
          openStack={hasOthers ? open : undefined}
          openStackLabel={t("NotificationStack.OpenLabel", { count: shown.length })}
          onCleared={() => clear([first.id])}
        />
      </Box>
    </Box>
  );
}
