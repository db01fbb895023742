import type { StorePolicy } from "./StorePolicies";

interface Policy {
  rezeId: string;
  type: StorePolicy["type"] | "dropInfo";
  content: { url?: string | null; rawHTML?: string | null };
}

/** For "Store.Policy": a page's address wins over a text. */
export const getNavigationParams = ({ rezeId, type, content: { url, rawHTML } }: Policy) =>
  url ? { type, rezeId, url } : { type, rezeId, rawHTML };
