import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { Banner } from "@/shared/components/banner/Banner";
import type { DisappearingManager } from "@/shared/components/disappearing/DisappearingManager";
import { DisappearingViewProvider } from "@/shared/components/disappearing/DisappearingViewProvider";
import { SwipeableActionRow } from "@/shared/components/swipeable/SwipeableActionRow";
import type { StackNotification } from "./NotificationStack";

interface Props {
  notification: StackNotification;
  /** While others lie behind this one, a press shows them. */
  openStack?: () => void;
  openStackLabel?: string;
  /** Runs before what a press on the card does. */
  beforePress?: () => void;
  onCleared: () => void;
}

/** A cleared card leaves to the side it was swiped to. */
const CLEARED_SLIDE = 100;

export function NotificationStackItem({
  notification,
  openStack,
  openStackLabel,
  beforePress,
  onCleared,
}: Props) {
  const { id, title, text, iconName, iconColor, iconProps, onPress, onClear, onImpression } = notification;

  const cleared = (dismissed: boolean) => {
    onCleared();
    onClear?.(dismissed);
  };
  const clear = (manager: DisappearingManager, dismissed: boolean) =>
    manager.disappear(() => cleared(dismissed));
  const press = async (manager: DisappearingManager) => {
    beforePress?.();
    const result = await onPress?.();
    if (result?.clearNotification) await clear(manager, false);
  };

  return (
    <DisappearingViewProvider itemId={id} slide={CLEARED_SLIDE}>
      {({ manager }) => (
        <SwipeableActionRow
          groupId="notices"
          id={id}
          actions={[
            {
              icon: "delete",
              accessibilityLabel: t("NotificationStack.ClearButtonLabel"),
              // Sets it off from the notices behind.
              color: "text-inverse",
              backgroundColor: "bg-fill-inverse",
              hidesRow: true,
              onPress: () => cleared(true),
            },
          ]}
        >
          <TrackingPixel id={id} onImpression={onImpression}>
            <Banner
              variant="secondary"
              title={title}
              text={text}
              iconProps={iconName && { name: iconName, color: iconColor, ...iconProps }}
              bannerPressLabel={openStack && [title, openStackLabel].filter(Boolean).join(". ")}
              onBannerPress={openStack ?? (onPress && (() => press(manager)))}
              hideChevron
              onClose={() => clear(manager, true)}
            />
          </TrackingPixel>
        </SwipeableActionRow>
      )}
    </DisappearingViewProvider>
  );
}
