/*
 * Gathers the match, the decoded groups, the query and the app's hooks, and passes them to the
 * handler registered under the route's name.
 */
import { decodePathPart, parseUrl } from "@/core/url";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { linkHandlers } from "../definitions/linkHandlers";
import type { LinkRoute } from "../table";
import { useLinkHooks } from "./useLinkHooks";

interface PathRequest {
  route: LinkRoute;
  url: string;
  matches: RegExpMatchArray;
  fromDeeplink: boolean;
}

/** Calls the handler of a route with all that handlers work with. */
export function usePathHandler() {
  const navigation = useTovoNavigation();
  const hooks = useLinkHooks();
  // A route without a registered handler gives undefined and opens nothing.
  return ({ route, url, matches, fromDeeplink }: PathRequest) =>
    linkHandlers[route.name]?.({
      url,
      navigation,
      matches,
      uriParams: decodeAll(matches.groups),
      queryParams: parseUrl(url).query,
      hooks,
      fromDeeplink,
    });
}

/**
 * A match without named groups gives an empty object, and an unmatched group stays undefined.
 */
const decodeAll = (groups: { [name: string]: string | undefined } = {}) =>
  Object.fromEntries(Object.entries(groups).map(([name, text]) => [name, text && decodePathPart(text)]));
