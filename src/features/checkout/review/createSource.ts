import { currentLanguageTag } from "@/core/i18n/translator";
import type { PageRequest } from "@/platform/webPage/LivePage";

interface Target {
  url: string | null | undefined;
  /** A JSON object: the fields of a form that is posted in place of a plain load. */
  payJsonParams?: string | null;
}

/** The checkout's page as it is asked for; nothing when it can't be. */
export function createSource({ url, payJsonParams }: Target): PageRequest | undefined {
  if (!url) return undefined;
  if (!payJsonParams) return { uri: url };
  const fields = parseObject(payJsonParams);
  if (!fields) return undefined;
  if ("transaction_params" in fields) {
    fields.transaction_params = overwriteCheckoutLocale(fields.transaction_params);
  }
  const pairs = Object.entries(fields).map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return { uri: url, method: "POST", body: pairs.join("&") };
}

/** The page speaks the app's language, whatever the store's is. */
export function overwriteCheckoutLocale(transactionParams: unknown): string {
  const params = parseObject(transactionParams);
  return params ? JSON.stringify({ ...params, locale: currentLanguageTag }) : String(transactionParams);
}

function parseObject(json: unknown): Record<string, unknown> | undefined {
  try {
    const value = typeof json === "string" ? JSON.parse(json) : json;
    return typeof value === "object" && value !== null && !Array.isArray(value) ? { ...value } : undefined;
  } catch {
    return undefined;
  }
}
