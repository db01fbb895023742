import { canAskForPermission, checkPermissions } from "@/platform/notifications";
import type { NotificationsPermission } from "@/platform/notifications/types";

interface Options {
  /** Only while the system says this. */
  currentStatusCondition?: NotificationsPermission;
}

/** Whether the app may ask for the permission to notify now. */
export async function shouldAskForPushNotifications({ currentStatusCondition }: Options = {}) {
  if (!(await canAskForPermission())) return false;
  return !currentStatusCondition || (await checkPermissions()) === currentStatusCondition;
}
