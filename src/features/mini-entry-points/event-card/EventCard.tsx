import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { useEntryPoint } from "@/features/mini-entry-points/context";
import { useOpenByPress } from "@/features/mini-entry-points/useOpenByPress";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useToast } from "@/shared/components/toast/useToast";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { PulsingDot } from "./PulsingDot";
import { useCheckNotificationsPermission } from "./useCheckNotificationsPermission";
import { useConfirmUnsubscribe } from "./useConfirmUnsubscribe";
import { isSubscribedTo, useSubscriptionUpdate } from "./useSubscriptionUpdate";

/** Announces an event of a mini, such as a live show, and has the user notified of it. */
export function EventCard() {
  const event = useEntryPoint("MiniEventCardV2EntryPoint");
  const open = useOpenByPress();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const { isSubscribed, isBusy, toggle } = useSubscription();
  const title = event.title ?? "";
  return (
    <Box
      flexDirection={isAccessibleFontScale ? "column" : "row"}
      alignItems={isAccessibleFontScale ? "stretch" : "center"}
      gap="space-12"
      padding="space-12"
      borderRadius="radius-20"
      backgroundColor="bg-fill-secondary"
    >
      <Box flexGrow={1} flexShrink={1}>
        <Touchable isListItem onPress={open}>
          <Box flexDirection="row" alignItems="center" gap="space-12">
            <Box
              width={20}
              height={20}
              alignItems="center"
              justifyContent="center"
              borderRadius="radius-max"
              backgroundColor="bg-fill-critical"
            >
              <PulsingDot />
            </Box>
            <Text
              variant="bodyTitleSmall"
              flexShrink={1}
              numberOfLines={isAccessibleFontScale ? undefined : 2}
            >
              {title}
            </Text>
          </Box>
        </Touchable>
      </Box>
      {!!event.notificationTopic && (
        <Button
          size="s"
          variant={isSubscribed ? "outlined" : "primary"}
          loading={isBusy}
          text={t(`MinisPlatform.EntryPoints.EventCard.${isSubscribed ? "Unsubscribe" : "Subscribe"}`)}
          accessibilityLabel={t(
            `MinisPlatform.EntryPoints.EventCard.${isSubscribed ? "UnsubscribeA11yLabel" : "SubscribeA11yLabel"}`,
            { title },
          )}
          onPress={toggle}
        />
      )}
    </Box>
  );
}

function useSubscription() {
  const event = useEntryPoint("MiniEventCardV2EntryPoint");
  const updateSubscription = useSubscriptionUpdate(event);
  const checkPermission = useCheckNotificationsPermission();
  const { showInfo } = useToast();
  const [isBusy, setBusy] = useState(false);
  // Newer than what came with the page.
  const [changed, setChanged] = useState<boolean>();
  const isSubscribed = changed ?? isSubscribedTo(event, event.activeSubscriptions);

  const update = async (enable: boolean) => {
    const { isSubscribed: isNow, alerts } = await updateSubscription({ enable });
    setChanged(isNow);
    const [alert] = alerts;
    const text = alert?.message ?? alert?.title;
    if (text) showInfo(text);
  };
  const confirmUnsubscribe = useConfirmUnsubscribe(() => update(false));

  const subscribe = async () => {
    setBusy(true);
    try {
      const permission = await checkPermission();
      // Without a permission nobody would hear of it. Where there is none to give, their phone will.
      if (permission === undefined || permission === "authorized") await update(true);
    } catch {
      // The user has been told, and the button offers another try.
    } finally {
      setBusy(false);
    }
  };
  return {
    isSubscribed,
    isBusy,
    toggle: () => void (isSubscribed ? confirmUnsubscribe() : subscribe()),
  };
}
