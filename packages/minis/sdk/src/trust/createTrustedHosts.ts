import { signal } from "@preact/signals-react";
import { CDN_ORIGIN, EXTERNAL_LINKS, NETWORK_CONSTANTS } from "@/core/endpoints";
import { parseUrl } from "@/core/url";

/** The host measures with it how long minis wait for their partners. */
export interface MinisMetricsReporter {
  startMinisFetchRecording: () => void;
  reportMinisFetchRecording: () => void;
}

/** Milliseconds until a partner has to answer. Browsers and Android phones would wait for ever. */
const PATIENCE = 60_000;

const withoutPort = (host: string) => host.replace(/:\d+$/, "");
const hostsOf = (domains: readonly string[]) => domains.map((domain) => withoutPort(domain.toLowerCase()));

function originOf(address: string) {
  const { protocol, host } = parseUrl(address);
  return `${protocol}//${host}`;
}

/** Where the app's own pictures and what users upload come from. On a developer's phone that is no "localhost". */
const ownOrigins = [CDN_ORIGIN, NETWORK_CONSTANTS.TOVO_SERVER.URI].map(originOf);

/** Of photos and pictures that the phone itself holds. */
const localProtocols = ["file:", "content:", "ph:", "blob:", "data:"];

/**
 * Keeps minis to the hosts that their manifests name. Each SDK has a list of its own, which a mini that opens above
 * another's page must not replace. `builtIn` hosts are trusted without being named.
 */
export function createTrustedHosts(builtIn: readonly string[] = []) {
  // A signal: pictures that were drawn before their mini's hosts were known come as soon as they are.
  const asked = signal<readonly (readonly string[])[]>([hostsOf(builtIn)]);
  let reporter: MinisMetricsReporter | undefined;
  let takeBackDomains = () => {};

  /** Trusts the domains until the function that it gives back is called, and longer if others ask for them too. */
  function trustHosts(domains: readonly string[]) {
    const hosts = hostsOf(domains);
    asked.value = [...asked.peek(), hosts];
    return () => {
      asked.value = asked.peek().filter((others) => others !== hosts);
    };
  }

  /** For callers that know only one list: it takes the place of the one before. */
  function setTrustedDomains(domains: readonly string[] = []) {
    const takeBackFormer = takeBackDomains;
    takeBackDomains = trustHosts(domains);
    takeBackFormer();
  }

  function isTrusted(address: string) {
    // Partners' answers come unread.
    if (typeof address !== "string") return false;
    if (localProtocols.some((protocol) => address.startsWith(protocol))) return true;
    // Phones and browsers disagree on whose address it is with a backslash before its path.
    if (/^[^?#]*\\/.test(address)) return false;
    const { protocol, host } = parseUrl(address);
    if (protocol !== "https:" && protocol !== "http:") return false;
    const name = withoutPort(host);
    if (name === "localhost" || ownOrigins.includes(`${protocol}//${host}`)) return true;
    return protocol === "https:" && asked.value.some((hosts) => hosts.includes(name));
  }

  /**
   * Whether a picture or film may be shown. A component that asks draws again when the hosts change. Without an
   * address there is nothing to fear.
   */
  const checkTrustedDomain = (address: string | null | undefined) => !address || isTrusted(address);

  const setMinisMetricsReporter = (next?: MinisMetricsReporter) => {
    reporter = next;
  };

  /** The platform's `fetch`, for trusted addresses only. */
  async function minisFetch(input: string, init?: RequestInit): Promise<Response> {
    if (typeof input !== "string") throw new Error("minisFetch only supports string input");
    if (!isTrusted(input)) {
      throw new Error(
        `${input} is not trusted. Add the url domain to "trusted_domains" in your manifest file. Check the docs for further information about the manifest: ${EXTERNAL_LINKS.TOVO_MINIS_DOCS}`,
      );
    }
    reporter?.startMinisFetchRecording();
    const ending = new AbortController();
    const end = () => ending.abort();
    if (init?.signal?.aborted) end();
    init?.signal?.addEventListener("abort", end);
    let timer: ReturnType<typeof setTimeout> | undefined;
    const givenUp = new Promise<never>((_, reject) => {
      const giveUp = () => {
        reject(new Error(`${input} doesn't answer`));
        // Browsers keep the next request to the address waiting for this one.
        end();
      };
      timer = setTimeout(giveUp, PATIENCE);
    });
    try {
      return await Promise.race([fetch(input, { ...init, signal: ending.signal }), givenUp]);
    } finally {
      clearTimeout(timer);
      reporter?.reportMinisFetchRecording();
    }
  }

  return { trustHosts, setTrustedDomains, checkTrustedDomain, minisFetch, setMinisMetricsReporter };
}
