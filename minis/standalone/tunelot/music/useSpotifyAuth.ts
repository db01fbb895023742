import { randomUUID, useSecureStorage } from "@app/minis-sdk";
import { useCallback, useEffect, useRef, useState } from "react";
import { SPOTIFY_CONFIG } from "./spotifyConfig";

/**
 * All of the sign-in to Spotify: nothing else knows how it goes. Each caller has a copy of the token, which it reads
 * when it is mounted.
 */
export function useSpotifyAuth() {
  const { getSecret, setSecret, removeSecret } = useSecureStorage();
  /** Undefined while it is looked for. */
  const [token, setToken] = useState<string | null>();
  const sentState = useRef<string>(undefined);

  useEffect(() => {
    // Whoever has signed in or out meanwhile knows better.
    const found = (secret: string | null) => setToken((newer) => (newer === undefined ? secret : newer));
    getSecret().then(
      (secret) => found(secret || null),
      (error) => {
        console.log("Error retrieving token from secure storage:", error);
        found(null);
      },
    );
  }, [getSecret]);

  const getAuthUrl = useCallback(() => {
    sentState.current = randomUUID();
    const query = new URLSearchParams({
      client_id: SPOTIFY_CONFIG.CLIENT_ID,
      redirect_uri: SPOTIFY_CONFIG.REDIRECT_URI,
      scope: SPOTIFY_CONFIG.SCOPES,
      response_type: "token",
      show_dialog: "true",
      state: sentState.current,
    });
    return `${SPOTIFY_CONFIG.AUTH_ENDPOINT}?${query}`;
  }, []);

  /** Takes the token from an address, if it answers the last one of `getAuthUrl`. */
  const handleAuthResponse = useCallback(
    async (url: string) => {
      const [, value] = /access_token=([^&]*)/.exec(url) ?? [];
      const [, state] = /[?#&]state=([^?#&]*)/.exec(url) ?? [];
      if (!value || !state || state !== sentState.current) return false;
      try {
        await setSecret({ value });
      } catch (error) {
        console.log("Failed to save token to secure storage:", error);
        return false;
      }
      setToken(value);
      return true;
    },
    [setSecret],
  );

  /** Wait for it before anything looks for the token again. */
  const clearAuth = useCallback(async () => {
    setToken(null);
    await removeSecret();
  }, [removeSecret]);

  return {
    accessToken: token ?? null,
    /** It was looked for, and there is none. */
    isSignedOut: token === null,
    getAuthUrl,
    handleAuthResponse,
    clearAuth,
  };
}
