/** Requests and answers are JSON that only the server and the phone read. */
export interface CredentialManager {
  /** Whether the phone, set up as it is, can make and use passkeys. */
  checkPasskeySupport: () => Promise<boolean>;
  /** Each fails with a `PasskeyError`. */
  create: (options: unknown) => Promise<unknown>;
  get: (options: unknown, wishes?: GetWishes) => Promise<unknown>;
  /** Takes a passkey that the server has forgotten off the owner's list, where that can be done. */
  deleteCredential?: (externalId: string, nativeOptions: NativeDeletionOptions) => Promise<void>;
}

export interface GetWishes {
  /** Only passkeys that can be offered at once. Without any, the user sees nothing. */
  preferImmediatelyAvailableCredentials?: boolean;
}

interface NativeDeletionOptions {
  /** The site that the passkey signs in to. */
  rpId: string;
}
