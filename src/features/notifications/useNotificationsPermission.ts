export type NotificationsPermission = "undetermined" | "authorized" | "rejected";

/** Whether the system lets the app show notifications. Absent until it has been asked. */
// TODO(notifications): there are none to allow, and so nobody is asked.
export const useNotificationsPermission = () => ({
  permission: "authorized" as NotificationsPermission | undefined,
  refresh: async () => undefined,
});
