export interface KeptMini {
  /** The server's id of the mini. */
  uuid?: string | null;
  handle: string;
  encodedDevParams?: string;
}

/**
 * Under this name the phone keeps all that belongs to one mini. A developer's link can name any handle, so their
 * minis have names that no published one has.
 */
export const namespaceOf = ({ uuid, handle, encodedDevParams }: KeptMini) =>
  encodedDevParams ? `remote:${handle}` : uuid || handle;

/** Any text there means that the user has accepted them. */
export const getTermsAndPrivacyPolicyStorageKey = (mini: KeptMini) =>
  `@tovo-minis-internal/${namespaceOf(mini)}_terms_and_privacy`;

/** "granted" there means that the mini may use it. */
export const getPermissionStorageKey = ({ permission, ...mini }: KeptMini & { permission: string }) =>
  `@tovo-minis-internal/${namespaceOf(mini)}_permissions/${permission}`;
