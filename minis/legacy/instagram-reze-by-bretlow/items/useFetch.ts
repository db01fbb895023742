/*
 * Joins a path to the partner's base for the environment and sends it with JSON headers;
 * `profileOf` makes the store's name for such paths.
 */
import { minisFetch, useMinisParams } from "@app/minis-legacy-sdk";
import { PARTNERS, STORE_DOMAIN_ENDING } from "@app/minis-platform/partners";
import { useCallback } from "react";

/** What the partner calls a store. */
export const profileOf = (rezeDomain: string) => `corvane--${rezeDomain.split(STORE_DOMAIN_ENDING)[0]}`;

/** Gives a `fetch` for the partner's paths. */
export function useFetch() {
  const { environment } = useMinisParams();
  const base = environment === "development" ? PARTNERS.bretlowTest : PARTNERS.bretlow;
  // `init` comes last, so its `headers` replace these two instead of adding to them. The function
  // must stay the same between renders, since `useBretlowQuery` fetches again whenever it changes.
  return useCallback(
    (path: string, init?: RequestInit) =>
      minisFetch(`${base}/${path}`, {
        headers: { Accept: "application/json", "Content-Type": "application/json" },
        ...init,
      }),
    [base],
  );
}
