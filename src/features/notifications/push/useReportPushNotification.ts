import { Platform } from "react-native";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { isPurpleApp } from "@/core/build";
import { produceEventBusEvent } from "@/core/eventBus";
import { safeParseIntOrUndefined } from "@/core/lib/integers";
import { redactSecrets } from "@/core/secrets";
import { increment } from "@/observability/metrics";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { getInstallDeviceId } from "@/platform/device";
import { randomUUID } from "@/platform/random";
import type { FormattedNotification, PushPayload } from "./formattedNotification";
import { isDeeplinkNotification } from "./notificationTypes";

/** Reports a push that has come in or was opened, and tells the app of it. */
export function useReportPushNotification() {
  const { reportEvent } = useQuillet();
  const { appOpened } = useBuyerEvent();

  return async (notification: FormattedNotification) => {
    const { data, foreground, device_state: deviceState } = notification;
    const { pushId, pushAgent, pushToken } = identify(data);
    const installationId = await getInstallDeviceId();

    const push = {
      pushId,
      pushAgent,
      pushToken,
      pushType: data.push_type,
      pushObjectId: data.push_object_id,
      pushObjectType: data.push_object_type,
      pushTitle: notification.title,
      pushBody: notification.body,
      pushSource: data.push_source ?? "local",
      deviceState,
    };
    const notify = {
      appId: isPurpleApp() ? "tovo-app-prod" : "tovo-app-dev",
      installationId,
      notificationId: pushId,
      notificationType: data.push_type,
      deviceForeground: foreground,
    };
    reportEvent({
      type: "push_notification_received",
      ...push,
      deviceForeground: foreground,
      displayed: !foreground,
      userInteraction: data.user_interaction,
      action: notification.action,
    });
    reportEvent({ type: "notify_notification_opened", ...notify });
    produceEventBusEvent("push_notification_received");
    if (foreground && Platform.OS === "ios") {
      reportEvent({ type: "push_notification_delivered", ...push });
      reportEvent({ type: "notify_notification_delivered", ...notify });
    }
    if (foreground) return;

    const opening = describeOpening(notification);
    reportEvent({ type: "opened", ...opening });
    appOpened(opening);
    increment(AcceptedMetric.AppOpen, { is_2p_ad_referral: opening.publisherRezeId !== undefined });
  };
}

/** Pushes of the messaging service for campaigns are known by what that calls them. */
function identify({
  "CIO-Delivery-ID": id,
  "CIO-Delivery-Token": pushToken,
  push_id,
  push_agent,
}: PushPayload) {
  if (id && pushToken) return { pushId: id, pushAgent: "customer_io", pushToken };
  return { pushId: push_id, pushAgent: push_agent, pushToken: undefined };
}

function describeOpening(notification: FormattedNotification) {
  const { data } = notification;
  return {
    sessionToken: randomUUID(),
    isNewInstall: false,
    openedBy: "push_notification",
    openedByValue: data.push_type,
    utmId: data.utm_id,
    utmSource: data.utm_source,
    utmMedium: data.utm_medium,
    utmCampaign: data.utm_campaign,
    utmContent: data.utm_content,
    publisherRezeId: safeParseIntOrUndefined(data.publisher_reze_id),
    deepLinkPath:
      data.deeplink_path && isDeeplinkNotification(notification)
        ? redactSecrets(data.deeplink_path)
        : undefined,
  };
}
