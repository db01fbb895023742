import type { MarkedOrderFragment } from "./orderMarking.generated";

interface Payload {
  order: MarkedOrderFragment | null;
  userErrors: readonly object[];
}

/** What the server has made of the order; nothing when it refused. */
export const markedOrderIn = (payload: Payload | null | undefined) =>
  payload?.userErrors.length ? undefined : payload?.order;
