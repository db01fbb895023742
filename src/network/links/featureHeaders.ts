interface FeatureHeaders {
  /** The server's own text, sent back unchanged. */
  sessionConsistentFeatures?: string;
  /** The developer's overrides as key=value pairs. */
  overriddenFeatures?: string;
  clientDrivenFlagsEnabled?: boolean;
}

let headers: Readonly<FeatureHeaders> = {};

/** What requests tell the server of the flags from now on; nothing while they are unknown. */
export function setFeatureHeaders(next: FeatureHeaders = {}) {
  headers = next;
}

export const featureHeaders = () => headers;
