import { useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { onNotification } from "@/platform/notifications";
import { useToast } from "@/shared/components/toast/useToast";
import { type FormattedNotification, formatNotification } from "./formattedNotification";
import { takeInitialNotification } from "./initialNotification";
import { useNotificationHandler } from "./useNotificationHandler";

/** Hands on the push that has started the app, and each that comes in or is opened from then on. */
export function useConfigureFirebasePushNotifications() {
  const handle = useNotificationHandler();
  const { showErrorWithNetworkCheck } = useToast();

  const { send } = useActions(() => ({
    async receive(notification: FormattedNotification) {
      try {
        await handle(notification);
      } catch (error) {
        // Such as an answer to a purchase that the server hasn't taken: the user believes that it has.
        bugsnag.warn(error);
        showErrorWithNetworkCheck();
      }
    },
    async start() {
      const notification = await takeInitialNotification();
      if (notification) await send.receive(notification);
    },
  }));

  useEffect(() => {
    send.start().catch(bugsnag.warn);
    return onNotification((push) => void send.receive(formatNotification(push)));
  }, [send]);
}
