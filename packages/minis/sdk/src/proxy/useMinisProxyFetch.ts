import { useMemo } from "react";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { MinisMissingApolloContextError } from "../api/errors";
import { useMinisApolloContext } from "../api/MinisApolloClientProvider";

const HANDLE = "X-Tovo-Mini-Handle";
/** All other headers are the server's to set, after the mini's manifest. */
const passedOn = ["Accept", "Content-Type"];

export type MinisProxyFetch = (target: string, init?: RequestInit) => Promise<Response>;

/**
 * `fetch` for partners that want a key: the app's server adds it, and lets through what the mini's manifest allows.
 */
export function useMinisProxyFetch(): { minisProxyFetch: MinisProxyFetch } {
  const context = useMinisApolloContext();
  if (!context) throw new MinisMissingApolloContextError();
  const { fetchAsUser, apiHeaders } = context;
  return useMemo(
    () => ({
      async minisProxyFetch(target, init) {
        if (typeof target !== "string") throw new Error("minisProxyFetch only supports string input");
        const headers = Object.entries(init?.headers ?? {}).filter(([name]) => passedOn.includes(name));
        return fetchAsUser(NETWORK_CONSTANTS.TOVO_SERVER.MINIS_PROXY, {
          ...init,
          headers: {
            ...Object.fromEntries(headers),
            [HANDLE]: apiHeaders[HANDLE] ?? "",
            "X-Tovo-Minis-Target-URL": target,
          },
        });
      },
    }),
    [fetchAsUser, apiHeaders],
  );
}
