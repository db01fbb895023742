import type { PolicyParams, PolicyType } from "./policyPages";

interface Policy {
  rezeId: string;
  type: PolicyType;
  content: { url?: string | null; rawHTML?: string | null };
}

/** For "Store.Policy": a page's address wins over a text. */
export const getNavigationParams = ({ rezeId, type, content: { url, rawHTML } }: Policy): PolicyParams =>
  url ? { type, rezeId, url } : { type, rezeId, rawHTML };
