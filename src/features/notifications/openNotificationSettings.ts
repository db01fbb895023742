/** Opens the system's settings for the app's notifications. */
// TODO(notifications)
export const openNotificationSettings = () => undefined;
