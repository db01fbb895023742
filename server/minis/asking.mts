import type { Context } from "../schema.mts";

/** The handle of the mini that asks; none when the app itself does. */
export const miniOf = ({ headers }: Context) => headers.get("x-tovo-mini-handle") ?? "";
