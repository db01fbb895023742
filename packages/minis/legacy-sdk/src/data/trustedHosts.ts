import { PARTNERS } from "@app/minis-platform/partners";
import { createTrustedHosts } from "@app/minis-sdk";
import { WEB_SITES } from "@/core/endpoints";
import { getHostname, parseUrl } from "@/core/url";

const company = getHostname(WEB_SITES.company);
const { caldrin, ebbick, ilvern, kettrowe, nimbrel, tavrid, varrow, wendrix } = PARTNERS;

/** Manifests needn't name them, and older ones don't. */
const builtIn = [
  company,
  `www.${company}`,
  ...[caldrin, ebbick, ilvern, kettrowe, nimbrel, tavrid, varrow, wendrix].map(
    (address) => parseUrl(address).host,
  ),
];

/** Apart from the other SDK's: a mini that is written with it opens over a page whose blocks have named theirs. */
export const { trustHosts, setTrustedDomains, minisFetch, setMinisMetricsReporter } =
  createTrustedHosts(builtIn);
