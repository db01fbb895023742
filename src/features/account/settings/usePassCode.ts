import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { authorization } from "@/network/tokens/authorization";
import { refreshAccessToken } from "@/network/tokens/refreshAccessToken";

/** What the user's pass says to a scanner. It is asked for each time, and kept nowhere. */
export function usePassCode() {
  const client = useApolloClient();
  const [attempt, setAttempt] = useState(0);
  const [answer, setAnswer] = useState<{ code?: string; hasFailed?: boolean }>({});

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew.
  useEffect(() => {
    let isWanted = true;
    const settle = (next: typeof answer) => isWanted && setAnswer(next);
    fetchPassCode(client).then(
      (code) => settle({ code }),
      (error) => {
        bugsnag.warn(error);
        settle({ hasFailed: true });
      },
    );
    return () => {
      isWanted = false;
    };
  }, [client, attempt]);

  const retry = () => {
    setAnswer({});
    setAttempt((last) => last + 1);
  };
  return { ...answer, retry };
}

async function fetchPassCode(client: ApolloClient): Promise<string> {
  let response = await askForPass();
  if (response.status === 401) {
    await refreshAccessToken(client);
    response = await askForPass();
  }
  if (!response.ok) throw new Error(`The server gives no pass: ${response.status}`);
  const { code } = await response.json();
  if (typeof code !== "string" || !code) throw new Error("The pass has no code");
  return code;
}

async function askForPass() {
  const token = await authorization();
  return fetch(`${NETWORK_CONSTANTS.TOVO_SERVER.REST_API}/wallet-pass`, {
    headers: token ? { Authorization: token } : undefined,
    signal: AbortSignal.timeout(NETWORK_CONSTANTS.REQUEST_TIMEOUT_MILLIS),
  });
}
