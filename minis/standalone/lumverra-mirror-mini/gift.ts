import type { parseUrl } from "@app/minis-sdk";

/** What the link names. */
export interface GiftPayload {
  reze_id: string;
  product_id: string;
  variant_id: string;
  compliment?: string;
}

/** Nothing if the link names no gift: the user may have one already. */
export function buildPayloadFromParams({ query }: ReturnType<typeof parseUrl>): GiftPayload | undefined {
  const textOf = (name: string) => [query[name]].flat()[0];
  const [reze_id, product_id, variant_id] = ["reze_id", "product_id", "variant_id"].map(textOf);
  if (!reze_id || !product_id || !variant_id) return undefined;
  const compliment = textOf("compliment");
  return { reze_id, product_id, variant_id, ...(compliment && { compliment: decodeAgain(compliment) }) };
}

/** Links carry it encoded twice, and some only once: "100% you" is a text already. */
function decodeAgain(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
