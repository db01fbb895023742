export {
  type ApiKeys,
  MinisApolloClientProvider,
  MinisMissingApolloContextError,
  useMinisApolloContext,
  useMinisMutation,
  useMinisProxyFetch,
  useMinisQuery,
} from "@app/minis-sdk";
export { minisFetch, setMinisMetricsReporter, setTrustedDomains, trustHosts } from "./trustedHosts";
export * from "./useBuyer";
export * from "./usePartnerAnswer";
export * from "./useProductLists";
export * from "./useProducts";
export * from "./useReze";
export * from "./useUserMetafields";
