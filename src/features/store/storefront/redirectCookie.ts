import { setWebCookie } from "@/platform/webCookies";

const REDIRECT_COOKIE = "corvane_pay_redirect";

/** Tells a store's site that the wallet sends the shopper. */
export const setCookie = (url: string) => setWebCookie(url, REDIRECT_COOKIE, "true");
