export const REDACTED = "[REDACTED]";

/** How the names end of what opens an account, a payment, an order or a gift: "sessionToken", "new_password". */
const SECRET_NAMES = [
  "token|password|passcode|secret|credential|signedstring|authorization|cookie|cvv|cvc",
  "(?:api|client|private|secret)[-_]?key",
  "(?:auth|verification|voucher|gift|gift[-_]?card)[-_]?code",
].join("|");
/** Elsewhere these names are harmless. In links they hold a sign-in's answer, a session and who the user is. */
const LINK_SECRETS = "(?:[?&#]|%3F|%26|%23)(?:code|sid|email)";

const secretName = new RegExp(`(?:${SECRET_NAMES})s?\\b`, "i");
export const isSecretName = (name: string) => secretName.test(name);

/** In quotes, in the quotes of a text within a text, or up to the next blank or the next value of a link. */
const VALUE = String.raw`\[REDACTED\]|"(?:\\.|[^"\\])*"?|(\\+").*?(?:\2|$)|'[^']*'?|(?:(?:basic|bearer)\s+)?[^\s"&#]+`;
const namedSecret = new RegExp(
  String.raw`((?:(?:${SECRET_NAMES})\\*["']?|${LINK_SECRETS})(?:\s*[:=]\s*|%3D)|\bbearer\s+)(?:${VALUE})`,
  "gi",
);
/** Also matches words that are no address and stay, or a long one would be searched anew from each letter. */
const email = /[\w.+-]+((?:@|%40)(?:[\w-]+\.)+[a-z]{2,})?/gi;

/**
 * What may be seen of a link or another text in events, reports and logs: all but secrets and e-mail addresses.
 * Links keep what tells of campaigns and ads.
 */
export const redactSecrets = (text: string) =>
  text.replace(namedSecret, `$1${REDACTED}`).replace(email, (word, domain) => (domain ? REDACTED : word));

/** A copy in which no field shows a secret, be it by its name or in its text. */
export const withoutSecrets = <Fields extends object>(fields: Fields) => copyOf(fields, new Map()) as Fields;

function copyOf(value: unknown, copies: Map<unknown, unknown>): unknown {
  if (typeof value === "string") return redactSecrets(value);
  if (value instanceof Error) return redactSecrets(String(value));
  if (!isRecordOrList(value)) return value;
  // A record can hold itself.
  const known = copies.get(value);
  if (known) return known;
  const copy: object = Array.isArray(value) ? [] : {};
  copies.set(value, copy);
  for (const [name, field] of Object.entries(value)) {
    Object.assign(copy, { [name]: field && isSecretName(name) ? REDACTED : copyOf(field, copies) });
  }
  return copy;
}

function isRecordOrList(value: unknown): value is object {
  if (typeof value !== "object" || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return Array.isArray(value) || prototype === Object.prototype || prototype === null;
}
