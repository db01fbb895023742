import { createTrustedHosts } from "@app/minis-sdk";

/** Apart from the other SDK's: a mini that is written with it opens over a page whose blocks have named theirs. */
export const { trustHosts, setTrustedDomains, minisFetch, setMinisMetricsReporter } =
  // TODO(legacy-sdk): the hosts of partners, which need no naming
  createTrustedHosts();
