/** What a developer runs a mini of their own with. */
interface DevParams {
  devServerUrl?: string;
  features?: readonly string[];
  trustedDomains?: readonly string[];
  permissions?: readonly string[];
  /** The handles of scopes. */
  scopes?: readonly string[];
}

/** They are JSON in Base64, also in the form for addresses. Gives nothing for any other text. */
export function decodeDevParams(encoded: string): DevParams {
  try {
    const base64 = encoded.replace(/[- ]/g, "+").replaceAll("_", "/");
    return Object(JSON.parse(atob(base64)));
  } catch {
    return {};
  }
}

/**
 * Only with a server's address: the user is then asked before the mini runs. Without one the link would run a
 * mini of the app's own, with every right granted and nobody asked.
 */
export function isValidDevParams(encoded: string) {
  const { devServerUrl } = decodeDevParams(encoded);
  return typeof devServerUrl === "string" && /^https?:\/\/[^/]/i.test(devServerUrl);
}
