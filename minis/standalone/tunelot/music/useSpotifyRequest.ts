import { minisFetch } from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { SPOTIFY_CONFIG } from "./spotifyConfig";
import { useSpotifyAuth } from "./useSpotifyAuth";

interface Request<Data> {
  path: string;
  /** Throws for an answer that is of no use. */
  read: (answer: Response) => Promise<Data>;
  /** Said of a failure that has no words of its own. */
  failure: string;
}

interface Shown<Data> {
  data: Data | null;
  isLoading: boolean;
  error: Error | null;
}

const UNAUTHORIZED = 401;

/**
 * Asks Spotify about whoever has signed in, once for each token, and keeps what it had when that fails. A token that
 * is refused has ended, and is forgotten. `request` must stay the same.
 */
export function useSpotifyRequest<Data>({ path, read, failure }: Request<Data>) {
  const { accessToken, isSignedOut, clearAuth } = useSpotifyAuth();
  const [shown, setShown] = useState<Shown<Data>>({ data: null, isLoading: false, error: null });

  useEffect(() => {
    if (!accessToken) return;
    let isCurrent = true;
    const show = (change: Partial<Shown<Data>>) => {
      if (isCurrent) setShown((last) => ({ ...last, ...change }));
    };
    async function ask() {
      let hasEnded = false;
      show({ isLoading: true, error: null });
      try {
        const answer = await minisFetch(SPOTIFY_CONFIG.API_ENDPOINT + path, {
          headers: { Authorization: `Bearer ${accessToken}` },
        });
        hasEnded = answer.status === UNAUTHORIZED;
        show({ data: await read(answer) });
      } catch (error) {
        show({ error: error instanceof Error ? error : new Error(failure) });
      }
      show({ isLoading: false });
      // If this is an old answer, there may be another token by now.
      if (hasEnded && isCurrent) await clearAuth();
    }
    ask().catch((error) => console.log("Failed to remove an ended token:", error));
    return () => {
      isCurrent = false;
    };
  }, [accessToken, clearAuth, path, read, failure]);

  return { ...shown, isSignedOut };
}
