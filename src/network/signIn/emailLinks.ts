import { parseUrl } from "@/core/url";
import { expo as app } from "../../../app.json";

/** Where the mailed sign-in links lead to in the app. */
export const VERIFICATION_PATH = "sign-in/email";

/** The hosts that links in the app's mails lead over. */
export const EMAIL_LINK_URL_PREFIXES = [process.env.EXPO_PUBLIC_MAIL_LINK_HOST ?? app.extra.mailLinkHost];

/** For links as the app routes them, without scheme and host. */
export function isEmailVerificationLink(link: string | null | undefined) {
  const { protocol, host, pathname, query } = parseUrl(link);
  return (
    !protocol && !host && pathname === VERIFICATION_PATH && typeof query.token === "string" && !!query.token
  );
}

export const isEmailLink = (url: string | null | undefined) =>
  EMAIL_LINK_URL_PREFIXES.includes(parseUrl(url).host.toLowerCase().replace(/:\d+$/, ""));
