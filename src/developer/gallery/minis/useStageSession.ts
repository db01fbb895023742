import { useApolloClient } from "@apollo/client/react";
import type { MiniStageProps } from "@app/minis-sdk/stage";
import { useEffect, useState } from "react";
import { authStorage } from "@/network/tokens/authStorage";
import { refreshAccessToken } from "@/network/tokens/refreshAccessToken";

async function storedTokens() {
  const [accessToken, refreshToken] = await Promise.all([
    authStorage.get("accessToken"),
    authStorage.get("refreshToken"),
  ]);
  return { accessToken: accessToken ?? "", refreshToken: refreshToken ?? "" };
}

/** The user's own session for a `MiniStage`; undefined until the phone has read it. */
export function useStageSession() {
  const client = useApolloClient();
  const [session, setSession] = useState<MiniStageProps["session"]>();
  useEffect(() => {
    void storedTokens().then((initialApiKeys) =>
      setSession({
        initialApiKeys,
        async onRefreshAccessToken() {
          try {
            await refreshAccessToken(client);
            return { ok: true, data: await storedTokens() };
          } catch (error) {
            return { ok: false, error: error as Error };
          }
        },
        // The app signs out by itself when its tokens are refused.
        onSignOut: async () => ({ ok: true, data: null }),
      }),
    );
  }, [client]);
  return session;
}
