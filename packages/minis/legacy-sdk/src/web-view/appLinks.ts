import { WEB_SITES } from "@/core/endpoints";
import { parseUrl } from "@/core/url";

const { host } = parseUrl(WEB_SITES.app);
const sites = [`https://${host}/`, `http://${host}/`];

/** Whether the app has a page of its own for an address of its web site. Matchers are texts of regular expressions. */
export function isAppLink(url: string, matchers: readonly string[]) {
  const site = sites.find((start) => url.startsWith(start));
  if (!site) return false;
  const route = url.slice(site.length);
  return matchers.some((matcher) => {
    try {
      return new RegExp(matcher).test(route);
    } catch {
      // Newer apps can have expressions that this phone doesn't know.
      return false;
    }
  });
}
