/** Why a mini doesn't get a device, as its page reads it. */
const permissionFailures = {
  NOT_IN_MANIFEST: (permission: string) =>
    `Permission '${permission}' is not declared in the mini app manifest. Please add it to your manifest file.`,
  UNAVAILABLE: (permission: string) => `${permission} is not available on this device.`,
  DENIED: (permission: string) => `${permission} access was denied.`,
  DENIED_SETTINGS: (permission: string) =>
    `${permission} access was denied. Please enable it in your device settings.`,
  USER_DENIED: (permission: string) => `User denied ${permission} access.`,
  FAILED_TO_CHECK: (reason: string) => `Failed to check native permission: ${reason}`,
  FAILED_TO_REQUEST: (reason: string) => `Failed to request permission: ${reason}`,
  BLOCKED_IN_SETTINGS: (permission: string) =>
    `${permission} access is blocked in device settings. Please enable it in your device settings to continue.`,
};

export class MinisPermissionError extends Error {
  override name = "MinisPermissionError";

  constructor(
    readonly code: keyof typeof permissionFailures,
    subject: string,
    cause?: unknown,
  ) {
    super(permissionFailures[code](subject), { cause });
  }
}
