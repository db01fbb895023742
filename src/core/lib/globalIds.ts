import { safeParseInt } from "./integers";

// A global id is "gid://" + domain + "/" + type + "/" + id.

export const isGid = (text: string) => text.startsWith("gid://");

export const createVariantGidFromId = (id: string | number) => `gid://corvane/ProductVariant/${id}`;

/** The global id of a variant. Older screens pass it as Base64, and products have its number alone. */
export function decodeVariantId(id: string) {
  if (isGid(id)) return id;
  return /^\d+$/.test(id) ? createVariantGidFromId(id) : atob(id);
}

/** The number at the end of a global id, or of a bare id. */
export function extractIdFromGID(text: string): number {
  const [, id] = /\/(\w[\w-]*)(?:\?.*)?$/.exec(text) ?? [];
  return safeParseInt(id ?? text);
}

/** Links name an order by its bare id, other screens by its global one. */
export const isSame = (shown: string | undefined, orderId: string) =>
  shown === orderId ||
  (!!shown && extractIdFromGID(shown) > 0 && extractIdFromGID(shown) === extractIdFromGID(orderId));
