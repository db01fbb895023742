/** Lets the server reach a new user who allowed notifications before, such as in an earlier installation. */
// TODO(notifications)
export const enableAndReportPushNotifications = async () => undefined;
