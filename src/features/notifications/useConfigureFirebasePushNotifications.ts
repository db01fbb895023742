// TODO(notifications): nothing is received.
export const useConfigureFirebasePushNotifications = () => undefined;
