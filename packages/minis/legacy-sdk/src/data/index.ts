export { minisFetch, setMinisMetricsReporter, setTrustedDomains, trustHosts } from "./trustedHosts";
