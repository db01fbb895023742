export const REDACTED = "!REDACTED!";

/** What only a number, an address or a code looks like. Users paste such things, and reports must not have them. */
const isPrivate = (query: string) =>
  /[0-9]{7}/.test(query) ||
  /^[0-9]{5,6}$/.test(query) ||
  /^https?:\/\//i.test(query) ||
  (query.length > 12 && !query.includes(" ") && /[0-9]{3}/.test(query));

/** For reports of what the user has typed. */
export function redactQueryString(query: string | null | undefined) {
  if (!query) return undefined;
  return isPrivate(query) ? REDACTED : query;
}
