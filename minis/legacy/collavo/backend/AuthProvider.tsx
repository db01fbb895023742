import { useMinisApolloContext } from "@app/minis-legacy-sdk";
import { withTimeout } from "es-toolkit/promise";
import { createContext, type PropsWithChildren, useContext, useMemo } from "react";

export type AuthFetch = (url: string, init?: RequestInit) => Promise<Response>;

interface AuthContextValue {
  /** `fetch` in the user's name, for the mini's own backend. Absent until the user's keys are there. */
  authFetch?: AuthFetch;
}

/** In milliseconds. Some phones would wait for an answer for ever. */
const PATIENCE = 30_000;

const AuthContext = createContext<AuthContextValue>({});

export function AuthProvider({ children }: PropsWithChildren) {
  const fetchAsUser = useMinisApolloContext()?.fetchAsUser;
  const value = useMemo(
    (): AuthContextValue => ({
      authFetch: fetchAsUser && ((url, init) => withTimeout(() => fetchAsUser(url, init), PATIENCE)),
    }),
    [fetchAsUser],
  );
  return <AuthContext value={value}>{children}</AuthContext>;
}

export const useAuthContext = () => useContext(AuthContext);
