/** The keys of entries that code reads and writes itself, without a persisted state. */
export const ASYNC_STORAGE_KEYS = {
  createNewUserReportingParamsV3: "createNewUserReportingParamsV3",
  signedOutUserId: "signedOutUserId",
  /** From the deletion of the account until its user is signed out. */
  isAccountDeleted: "isAccountDeleted",
  isReturningUser: "isReturningUser",
  lastSignedInUserId: "lastSignedInUserId",
  deviceLocation: "deviceLocation",
  beaconsDetected: "beaconsDetected",
  /** A persisted state too: the addresses that minis' pages have had on this phone. */
  miniPorts: "@mini-apps/ports",
  /** A persisted state too. */
  previewHeader: "previewHeader",
  attestationDebugUuid: "attestationDebugUuid",
  attestationForceProvider: "attestationForceProvider",
  optimisticAvatar: "optimisticAvatar",
  avatarTooltipSeen: "avatarTooltipSeen",
  cameraPermissionBlocked: "cameraPermissionBlocked",
  outlookAccessTokenExpirationData: "outlookAccessTokenExpirationData",
  // These two belong in the secure store.
  payVerificationExpiresAt: "payVerificationExpiresAt",
  payVerificationToken: "payVerificationToken",
  pushNotificationPermissionStatus: "pushNotificationPermissionStatus",
  registeredDeviceTokenData: "registeredDeviceTokenData",
  /** A persisted state too. */
  hasUnreadOrdersAndTrackersNotifications: "hasUnreadOrdersAndTrackersNotifications",
  shouldDeferOSPToken: "shouldDeferOSPToken",
  /** In milliseconds since 1970. */
  homeFeedLastFetched: "homeFeedLastFetched",
} as const;
