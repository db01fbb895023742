import { isSecretName, REDACTED, redactSecrets } from "@/core/secrets";
import type { HandlerInterceptor, LogHandlerEvent } from "./types";

const MAX_DEPTH = 5;

const LOCAL_PART = "[A-Za-z0-9!#$%&'*+/=?^_`{|}~-]+(?:\\.[A-Za-z0-9!#$%&'*+/=?^_`{|}~-]+)*";
const IP = "\\d{1,3}(?:\\.\\d{1,3}){3}";
const MAIL_DOMAIN = `@(?:(?:[A-Za-z0-9-]+\\.)+[A-Za-z]{2,}|localhost|${IP}|\\[${IP}\\])`;
/**
 * Also matches a local part that no domain follows, which then stays: otherwise a long text without an
 * address is searched anew from each of its characters.
 */
const email = new RegExp(`${LOCAL_PART}(${MAIL_DOMAIN})?|"(?:\\\\.|[^"\\\\])*"(${MAIL_DOMAIN})`, "g");
const redactEmails = (text: string) =>
  text.replace(email, (match, domain, domainAfterQuotes) => (domain || domainAfterQuotes ? REDACTED : match));

const IP_NUMBER = "(?:25[0-5]|2[0-4]\\d|1\\d\\d|[1-9]?\\d)";
const PROFILE_SITES = "(?:twitter\\.com|facebook\\.com|instagram\\.com|tiktok\\.com|linkedin\\.com/in)";
/** How the tokens of the shop platform begin. */
const PLATFORM_TOKEN = "(?:cvpat|cvat_)";
const KEY_WORD = [
  "(?:api|secret|private|public|ssh)[-_]?key",
  "(?:access|auth|oauth|refresh|session|id)[-_]?token",
  "client[-_]?secret",
  "jwt|pem|rsa|dsa|ecdsa",
].join("|");

/** Applied in this order, after the e-mail addresses and the secrets. */
const valuePatterns = {
  uuidv1: /\b[\da-f]{8}-[\da-f]{4}-1[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}\b/gi,
  // 12 to 19 digits, however they are grouped.
  creditCard: /\d(?:[\s._-]{0,2}\d){11,18}/g,
  ipAddress: new RegExp(`\\b(?:${IP_NUMBER}\\.){3}${IP_NUMBER}$`, "g"),
  socialSecurity: /\b(?:\d{3}[-.]?\d{2}[-.]?\d{4}|\d{3}[-_]\d{3}[-_]\d{3})\b/g,
  passport: /\b[A-Z\d<]{9}\d[A-Z]{3}\d{7}[A-Z]\d{7}[A-Z\d<]{14}\d{2}$/g,
  social: new RegExp(`(?:@|https?://(?:www\\.)?${PROFILE_SITES}/)\\w+\\b(?!\\.)`, "g"),
  authTokens: new RegExp(`\\b(?:bearer\\s+\\S+|${PLATFORM_TOKEN}.*|(?:${KEY_WORD})[:=\\s]+\\S+)`, "gi"),
  phone: /(?:\+\d{1,3}\s*)?\(?\d{3}\)?[\s._-]*\d{3}[\s._-]*\d{4}/g,
};

const keyPatterns = {
  name: /\b(?:(?:first|last|full)[-_]?n?ame|fname|lname|name)\b/i,
  key: /\bkey\b/i,
  creditCard: /\bcredit[-_]?card\b/i,
  deviceId: /device[-_]?id/i,
  giftCard: /\bgift[-_]?card\.code\b/i,
  personalInfo: /\b(?:ssn[-_]?last4|personal[-_]?(?:id[-_]?number|address)|dob|wallet|crypto)\b/i,
  business:
    /\b(?:(?:carrier[-_]?)?license[-_]?number|business[-_]?tax[-_]?id|(?:routing|account)[-_]?number)\b/i,
  sensitive: /\b(?:code|cookie|x[-_]?csrf[-_]?token)|x-request-id\b/i,
};

export function redactPIIString(text: string): string {
  if (text === REDACTED) return text;
  return Object.values(valuePatterns).reduce(
    (redacted, pattern) => redacted.replace(pattern, REDACTED),
    redactSecrets(redactEmails(text)),
  );
}

type Fields = Record<string, unknown>;

/** Records that are nested more than five levels deep are left out. */
export function redactPII(record: Fields | undefined, depth = 0): Fields | undefined {
  if (!record || depth > MAX_DEPTH) return undefined;
  const isPersonal = (name: string) =>
    isSecretName(name) || Object.values(keyPatterns).some((pattern) => pattern.test(name));
  return Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      name,
      isPersonal(name) ? REDACTED : redactValue(value, depth),
    ]),
  );
}

function redactValue(value: unknown, depth: number): unknown {
  if (Array.isArray(value)) return value.map((element) => redactValue(element, depth));
  if (typeof value === "string") return redactPIIString(value);
  if (typeof value === "object" && value !== null) return redactPII(value as Fields, depth + 1);
  return value;
}

/** Takes personal data out of a record's message and metadata before its handler sends them. */
export class PIIInterceptor implements HandlerInterceptor<LogHandlerEvent> {
  readonly className = "PIIInterceptor";

  preProcess(record: LogHandlerEvent) {
    record.message = redactPIIString(record.message);
    if (record.metadata) record.metadata = redactPII(record.metadata);
    return record;
  }

  postProcess() {}
}
