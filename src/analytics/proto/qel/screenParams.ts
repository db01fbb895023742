/**
 * Reads commerce ids and the web view's url and path out of untyped screen parameters; the ids are
 * searched for recursively, the two texts just at the top level.
 */
type ScreenParams = object | undefined;

const COMMERCE_OBJECT_ID = /^gid:\/\/corvane\/(Customer|Order|Product|ProductVariant)\//;
const SKIPPED_KEYS = ["rezeScope", "appScope", "accountScope"];
/**
 * The parameters themselves are depth 0, and each object or array inside adds one. In { a: { b:
 * [[{ id }]] } } the innermost object is at 4 and still read. The limit also ends the walk on
 * circular references.
 */
const MAX_DEPTH = 4;

/** The global ids of what a screen shows, from anywhere in its parameters. */
export function commerceObjectIdsFromScreenParams(screenParams: ScreenParams, depth = 0): string[] {
  if (!screenParams || depth > MAX_DEPTH) return [];
  const found = Object.entries(screenParams).flatMap(([key, value]) => {
    if (SKIPPED_KEYS.includes(key)) return [];
    if (typeof value === "string") return COMMERCE_OBJECT_ID.test(value) ? [value] : [];
    // The type of null is "object" too; the recursive call answers it with an empty list.
    return typeof value === "object" ? commerceObjectIdsFromScreenParams(value, depth + 1) : [];
  });
  return [...new Set(found)];
}

const textFrom = (screenParams: ScreenParams, name: string) => {
  const value = (screenParams as Record<string, unknown> | undefined)?.[name];
  return typeof value === "string" ? value : undefined;
};

export const webViewUrlFromScreenParams = (screenParams: ScreenParams) => textFrom(screenParams, "url");
export const webViewPathFromScreenParams = (screenParams: ScreenParams) => textFrom(screenParams, "path");
