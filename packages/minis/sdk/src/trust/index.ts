import { createTrustedHosts } from "./createTrustedHosts";

export { createTrustedHosts, type MinisMetricsReporter } from "./createTrustedHosts";

export const { trustHosts, setTrustedDomains, checkTrustedDomain, minisFetch, setMinisMetricsReporter } =
  createTrustedHosts();
