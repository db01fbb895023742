import type { PageMessage } from "@/platform/webPage/LivePage";

const SESSION_KEY = "_corvane_s";
const DEPRECATED_SESSION_KEY = "_s";

/** What a page has sent: a value where it was JSON, else its text. */
export function getFormattedMessageData({ data }: Pick<PageMessage, "data">): unknown {
  try {
    return JSON.parse(data);
  } catch {
    return data;
  }
}

/**
 * The session that the shopper has with the store, from the cookies that its page sends behind "REZE_COOKIES;". It is
 * a secret: neither keep it nor write it to a log.
 */
export function extractSessionTokenFromWebviewMessage(message: string): string | undefined {
  const text = message.replaceAll(" ", "");
  if (![SESSION_KEY, DEPRECATED_SESSION_KEY].some((key) => text.includes(`${key}=`))) return undefined;
  const cookies = new Map(
    text.split(";").map((cookie): [string, string | undefined] => {
      const [name = "", value] = cookie.split("=");
      return [name, value];
    }),
  );
  return cookies.get(SESSION_KEY) ?? cookies.get(DEPRECATED_SESSION_KEY) ?? "";
}
