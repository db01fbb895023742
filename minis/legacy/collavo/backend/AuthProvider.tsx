import { useMinisApolloContext } from "@app/minis-legacy-sdk";
import { createContext, type PropsWithChildren, useContext, useMemo } from "react";

export type AuthFetch = (url: string, init?: RequestInit) => Promise<Response>;

interface AuthContextValue {
  /** `fetch` in the user's name, for the mini's own backend. Absent until the user's keys are there. */
  authFetch?: AuthFetch;
}

const AuthContext = createContext<AuthContextValue>({});

export function AuthProvider({ children }: PropsWithChildren) {
  const authFetch = useMinisApolloContext()?.fetchAsUser;
  const value = useMemo(() => ({ authFetch }), [authFetch]);
  return <AuthContext value={value}>{children}</AuthContext>;
}

export const useAuthContext = () => useContext(AuthContext);
