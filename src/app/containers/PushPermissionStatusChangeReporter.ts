import { useEffect } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { bugsnag } from "@/core/crash/bugsnag";
import { checkPushPermissionStatusChange } from "@/shop/notifications/checkPushPermissionStatusChange";

/** Notices when the user has allowed or forbidden notifications outside the app. */
export function PushPermissionStatusChangeReporter() {
  const { reportEvent } = useQuillet();
  useEffect(() => {
    checkPushPermissionStatusChange({ reportEvent }).catch(bugsnag.warn);
  }, [reportEvent]);
  return null;
}
