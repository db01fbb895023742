export { updatePaginatedQuery, updatePaginatedQueryAtPath } from "@/core/lib/updatePaginatedQuery";
export * from "./errors";
// The app makes tokens for web minis.
export { generateTokenDocument } from "./generateToken.generated";
export {
  MinisApolloClientProvider,
  MinisApolloContext,
  useMinisApolloContext,
} from "./MinisApolloClientProvider";
export type { ApiKeys } from "./session";
export { useApolloDataFetching } from "./useApolloDataFetching";
export { useApolloPaginatedDataFetching } from "./useApolloPaginatedDataFetching";
export { useGenerateAuthToken } from "./useGenerateAuthToken";
export { useMinisMutation, useMinisQuery } from "./useMinisQuery";
