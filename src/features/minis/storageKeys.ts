import { parseUrl } from "@/core/url";
import { decodeDevParams } from "@/navigation/links/definitions/devParams";

/** What minis keep for their users, by mini. */
export const ITEMS_PREFIX = "@tovo-minis/";
/** What the app and the SDK keep for a mini, such as what the user lets it do. */
export const INTERNAL_PREFIX = "@tovo-minis-internal/";
export const CONSENT_PREFIX = "@tovo-minis-consent/";

export interface KeptMini {
  /** The server's id of the mini. */
  uuid?: string | null;
  handle: string;
  encodedDevParams?: string;
}

/** A mini that is published under a second handle keeps its users' items where the first one has them. */
const sharedNamespaces: { readonly [handle: string]: string | undefined } = { "wardly-f4ul": "wardly" };

/** A link without one runs nothing. */
function serverOf(encodedDevParams: string) {
  const { devServerUrl } = decodeDevParams(encodedDevParams);
  return devServerUrl ? `@${parseUrl(devServerUrl).host}` : "";
}

/**
 * Under this name the phone keeps all that belongs to one mini. A developer's link can name any handle, so their
 * minis have names that no published one has, nor one from another server: what one may do, the other may not.
 */
export const namespaceOf = ({ uuid, handle, encodedDevParams }: KeptMini) =>
  encodedDevParams
    ? `remote:${handle}${serverOf(encodedDevParams)}`
    : (sharedNamespaces[handle] ?? (uuid || handle));

/** The server knows a developer's build by the mini's own handle. */
export const stripRemoteMiniAppPrefix = (handle: string) => handle.replace("remote:", "");

/** Any text there means that the user has accepted them. */
export const getTermsAndPrivacyPolicyStorageKey = (mini: KeptMini) =>
  `${INTERNAL_PREFIX}${namespaceOf(mini)}_terms_and_privacy`;

/** "granted" there means that the mini may use it. */
export const getPermissionStorageKey = ({ permission, ...mini }: KeptMini & { permission: string }) =>
  `${INTERNAL_PREFIX}${namespaceOf(mini)}_permissions/${permission}`;

/** The time there is when the user last allowed it, in milliseconds since 1970. */
export const getConsentStorageKey = ({ scope, ...mini }: KeptMini & { scope: string }) =>
  `${CONSENT_PREFIX}${namespaceOf(mini)}/${scope.toLowerCase()}-approval`;
