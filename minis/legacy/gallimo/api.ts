/*
 * Talks to the partner in two steps: the config is fetched by the store's domain, and its
 * parameters then make up the feed's address. Whether the posts are ready is told by the code in
 * the feed's meta, which the caller has to check.
 */
import { minisFetch } from "@app/minis-legacy-sdk";
import { GALLIMO_KEY, PARTNERS } from "@app/minis-platform/partners";

export const gallimo_api_retry_ms = 2000;
/**
 * useFeed counts from 0 up to and including this, so it asks at most 201 times, with 2 seconds
 * after each: nearly 7 minutes, plus the requests themselves.
 */
export const gallimo_api_max_retries = 200;

interface GallimoConfig {
  /** Default "IMAGE". All others are films. */
  feedType?: string;
  /** The feed's address has them all. */
  config: { api_version: string | number; [parameter: string]: string | number };
}

export interface GallimoPost {
  id: string;
  caption?: { text?: string | null } | null;
  images?: { standard_resolution?: { url?: string | null } | null } | null;
  videos?: { standard_resolution?: { url?: string | null } | null } | null;
  tagged_products?: { gid: string }[] | null;
}

interface GallimoFeed {
  /** With code 202 the partner is still collecting the posts. */
  meta: { code: number; loading_count?: string | null };
  /**
   * Can be absent while the code is 202, so useFeed checks for an array before it shows the posts.
   */
  data: GallimoPost[];
}

/** The partner knows a store by its domain. */
export const getGallimoConfigURL = (account: string) =>
  `${PARTNERS.gallimo}/minis/config?${new URLSearchParams({ account })}`;

export function getGallimoAPIURL(account: string, { config }: GallimoConfig) {
  // The order counts: `mini` comes last, so no parameter of the config can replace it. For
  // a.example with version v2 and limit 3, the query is
  // account=a.example&api_version=v2&limit=3&mini=1, and the version is in the path too.
  const parameters = Object.entries({ account, ...config, mini: 1 }).map(([name, value]) => [
    name,
    String(value),
  ]);
  return `${PARTNERS.gallimo}/feed/${config.api_version}?${new URLSearchParams(parameters)}`;
}

export async function getGallimoConfig(account: string): Promise<GallimoConfig> {
  const body = JSON.stringify({ secret: GALLIMO_KEY });
  const response = await minisFetch(getGallimoConfigURL(account), { method: "POST", body });
  return response.json();
}

export async function getGallimoData(account: string, config: GallimoConfig): Promise<GallimoFeed> {
  const response = await minisFetch(getGallimoAPIURL(account, config));
  return response.json();
}
