import { PARTNERS } from "@app/minis-platform/partners";
import { CDN_ORIGIN, DEVELOPER_TUNNEL_ORIGIN } from "@/core/endpoints";
import { parseUrl } from "@/core/url";

const assets = parseUrl(CDN_ORIGIN).host;
const { host, pathname } = parseUrl(PARTNERS.uploads);

const withoutPort = (url: string) => parseUrl(url).host.replace(/:\d+$/, "");

/** A blank or a semicolon in a name would add rules of its own. */
const isPlain = (domain: string) => /^[a-z\d]([a-z\d.-]*[a-z\d])?(:\d+)?(\/[\w./~%-]*)?$/i.test(domain);

/** What a mini's pages may load, and from where. `devServerUrl` is given for a developer's. */
export function contentSecurityPolicy(trustedDomains: readonly string[] = [], devServerUrl?: string) {
  const trusted = [...new Set([assets, host + pathname, ...trustedDomains.filter(isPlain)])].flatMap(
    (domain) => [`https://${domain}`, `wss://${domain}`],
  );
  const tunnel = devServerUrl ? [DEVELOPER_TUNNEL_ORIGIN] : [];
  const developers = devServerUrl ? ["localhost", withoutPort(devServerUrl)].filter(isPlain) : [];
  const ownServers = ["http", "ws"].flatMap((protocol) =>
    developers.flatMap((name) => [`${protocol}://${name}:*`, `${protocol}s://${name}:*`]),
  );
  const directives = {
    "default-src": ["'none'"],
    "script-src": ["'self'", ...(devServerUrl ? ["'unsafe-inline'"] : []), ...tunnel],
    "style-src": ["'self'", "'unsafe-inline'", ...tunnel],
    "font-src": ["'self'", ...tunnel, `https://${assets}`],
    "img-src": ["'self'", "blob:", ...trusted],
    "media-src": ["'self'", "blob:", ...trusted],
    "connect-src": ["'self'", "data:", ...trusted, ...ownServers, "blob:"],
    "object-src": ["'none'"],
    "form-action": ["'none'"],
    "child-src": ["'none'"],
  };
  return Object.entries(directives)
    .map(([name, sources]) => `${name} ${sources.join(" ")}`)
    .join("; ");
}
