import type { ApolloClient } from "@apollo/client";
import { createContext, type ReactNode, useContext, useMemo } from "react";
import type { ApiKeys, FetchAsUser } from "./session";
import { type MinisClientOptions, useBuildMinisApolloClient } from "./useBuildMinisApolloClient";

export interface MinisApolloContextValue {
  /** Of the time when the mini was opened: `fetchAsUser` knows the current ones. */
  initialApiKeys: ApiKeys;
  apiHeaders: Record<string, string>;
  minisApolloClient: ApolloClient;
  /** `fetch` with the user's access token, which is renewed when it is refused. For the app's own server alone. */
  fetchAsUser: FetchAsUser;
}

export const MinisApolloContext = createContext<MinisApolloContextValue | undefined>(undefined);

/** Lets a mini ask the minis API in the user's name. */
export function MinisApolloClientProvider({
  children,
  ...options
}: MinisClientOptions & { children: ReactNode }) {
  const { initialApiKeys, apiHeaders } = options;
  const { minisApolloClient, fetchAsUser } = useBuildMinisApolloClient(options);
  const value = useMemo(
    () => ({ initialApiKeys, apiHeaders, minisApolloClient, fetchAsUser }),
    [initialApiKeys, apiHeaders, minisApolloClient, fetchAsUser],
  );
  return <MinisApolloContext value={value}>{children}</MinisApolloContext>;
}

/** Nothing outside a mini. */
export const useMinisApolloContext = () => useContext(MinisApolloContext);
