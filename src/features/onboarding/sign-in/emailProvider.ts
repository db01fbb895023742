const REGEX_GMAIL = /^.*@(gmail|googlemail)\..+$/;
const REGEX_OUTLOOK = /^.*@(outlook|live|hotmail|msn)\..+$/;

/** Whose mailbox an address has, where its name tells that. */
export function emailProviderOf(address = "") {
  if (REGEX_GMAIL.test(address)) return "gmail";
  return REGEX_OUTLOOK.test(address) ? "outlook" : undefined;
}
