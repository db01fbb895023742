import { useEffect, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { fetchPage } from "@/platform/webPage";

interface RezeMeta {
  currency?: string;
  /** Empty while nobody knows. */
  supportedCardBrands: readonly string[];
  supportedCountries: readonly string[];
}

const nothingKnown: RezeMeta = { supportedCardBrands: [], supportedCountries: [] };

/** What a store tells on its own site of how it sells. */
export function useRezeMeta(domain: string | null | undefined) {
  const [known, setKnown] = useState<{ domain: string; meta: RezeMeta }>();
  useEffect(() => {
    if (!domain) return;
    fetchPage(`https://${domain}/meta.json`)
      .then((text) => setKnown({ domain, meta: readMeta(JSON.parse(text)) }))
      .catch((error) => bugsnag.error(error));
  }, [domain]);
  // A late answer may be of the store before.
  return known && known.domain === domain ? known.meta : nothingKnown;
}

const listOf = (value: unknown): string[] => (Array.isArray(value) ? value : []);

const readMeta = (file: { [key: string]: unknown }): RezeMeta => ({
  currency: typeof file.currency === "string" ? file.currency : undefined,
  supportedCardBrands: listOf(file.corvane_pay_enabled_card_brands),
  supportedCountries: listOf(file.ships_to_countries),
});
