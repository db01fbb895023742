import { expo as app } from "../../app.json";

/** Names as they are written, values decoded. A name that stands several times has a list. */
export type UrlQuery = { [name: string]: string | string[] | undefined };

export interface ParsedUrl {
  /** In lower case and with its colon, such as "https:"; empty for text without a scheme. */
  protocol: string;
  /** With the port. In lower case for web addresses, as written for others. */
  host: string;
  /** As written, with its leading slash where there is one. */
  pathname: string;
  query: UrlQuery;
  /** With its "#", or empty. */
  hash: string;
}

/**
 * Takes an address apart, whatever it is: also the app's own links, whose host can be an id in capitals, and
 * text without a scheme. Never throws. Reads the host of a web address as browsers do, so that a trusted host
 * cannot be feigned.
 */
export function parseUrl(text: string | null | undefined): ParsedUrl {
  const address = (text ?? "").trim().replace(/[\t\n\r]/g, "");
  const [, scheme = "", rest = ""] = /^([a-z][a-z\d+.-]*:)?(.*)$/is.exec(address) ?? [];
  const protocol = scheme.toLowerCase();
  const isWeb = protocol === "https:" || protocol === "http:";
  const [, beforeQuery = "", search = "", hash = ""] = /^([^?#]*)(?:\?([^#]*))?(#.*)?$/s.exec(rest) ?? [];
  const [, authority = "", path = ""] = isWeb
    ? (/^\/*([^/]*)(.*)$/s.exec(beforeQuery.replaceAll("\\", "/")) ?? [])
    : (/^(?:\/\/([^/]*))?(.*)$/s.exec(beforeQuery) ?? []);
  const host = authority.slice(authority.lastIndexOf("@") + 1);
  return {
    protocol,
    host: isWeb ? host.toLowerCase() : host,
    pathname: isWeb ? path || "/" : path,
    query: parseQuery(search),
    hash,
  };
}

/** Takes the text after the "?". */
export function parseQuery(search: string): UrlQuery {
  // Without a prototype, so that a link cannot name what every object has.
  const query: UrlQuery = Object.create(null);
  for (const pair of search.split("&")) {
    if (!pair) continue;
    const [name = "", ...value] = pair.split("=").map(decode);
    const text = value.join("=");
    const known = query[name];
    query[name] = known === undefined ? text : [known, text].flat();
  }
  return query;
}

/** The query value of a name that is meant to stand once. */
export function queryText(query: UrlQuery, name: string): string | undefined {
  const value = query[name];
  return Array.isArray(value) ? value[0] : value;
}

/**
 * What the route table matches: the path of a web address, whichever its host, and host and path of the app's
 * own links. Other schemes have none.
 */
export function getFullPath({ protocol, host, pathname }: ParsedUrl): string | undefined {
  if (protocol === "https:" || protocol === "http:") return pathname.slice(1);
  if (app.scheme.some((scheme) => protocol === `${scheme}:`)) return host + pathname;
}

/** The address with one query value set, in place of an earlier one of that name. */
export function addQueryString({ baseUrl, key, value }: { baseUrl: string; key: string; value: string }) {
  const [, page = "", search = "", hash = ""] = /^([^?#]*)(?:\?([^#]*))?(#.*)?$/s.exec(baseUrl) ?? [];
  const others = search.split("&").filter((pair) => pair && decode(pair.split("=", 1)[0] ?? "") !== key);
  const added = `${encodeURIComponent(key)}=${encodeURIComponent(value)}`;
  return `${page}?${[...others, added].join("&")}${hash}`;
}

/** The address as a web address: with "https://" where it names no scheme. */
export const addProtocol = (url: string) =>
  /^[a-z][a-z\d+.-]*:\/\//i.test(url) ? url : `https://${url.replace(/^\/+/, "")}`;

/** As people know a site: without "www." and the rest of the address. */
export const getHostname = (url: string | null | undefined) =>
  url ? parseUrl(addProtocol(url)).host.replace(/:\d+$/, "").replace("www.", "") : "";

/** Host and path, to be read by people. */
export const cleanUrlForDisplay = (url: string | null | undefined) =>
  (url ?? "").replace(/\?.*$/s, "").replace(/^(?:https?:)?\/\//, "");

/** The address without its query and fragment. */
export const removeQueryString = (url: string) => url.replace(/[?#].*$/s, "");

/** A part of a path, as it was before it went into the address. */
export function decodePathPart(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    // A stray "%" stands for itself.
    return text;
  }
}

/** In queries, a "+" is a space. */
const decode = (text: string) => decodePathPart(text.replaceAll("+", " "));
