/** "undetermined" until the system has asked the owner. */
export type NotificationsPermission = "undetermined" | "authorized" | "rejected";
