export * from "./errors";
export {
  MinisApolloClientProvider,
  MinisApolloContext,
  useMinisApolloContext,
} from "./MinisApolloClientProvider";
export type { ApiKeys } from "./session";
