import type { TokenActions } from "@app/minis-platform";
import { bearer } from "@/core/lib/bearer";

export interface ApiKeys {
  accessToken: string;
  refreshToken: string;
}

export interface SessionActions {
  onRefreshAccessToken: TokenActions["refreshAccessToken"];
  onSignOut: TokenActions["signOut"];
}

/** Of the host's error when the server no longer takes the refresh token. Any other failure can pass. */
const SESSION_IS_OVER = "InvalidRefreshTokenError";

/**
 * Sends a mini's requests in the user's name. The access token runs out while a mini is open: a refused request
 * waits for a new one, which all share, and is sent once more.
 */
export function createSession(initial: ApiKeys, { onRefreshAccessToken, onSignOut }: SessionActions) {
  let keys = initial;
  let renewing: Promise<boolean> | undefined;
  let isOver = false;

  async function renew() {
    const result = await onRefreshAccessToken({ refreshToken: keys.refreshToken });
    if (result.ok) keys = result.data;
    else if (result.error.name === SESSION_IS_OVER && !isOver) {
      isOver = true;
      void onSignOut();
    }
    return result.ok;
  }

  return async function fetchAsUser(url: string, init: RequestInit = {}): Promise<Response> {
    const send = () => {
      const headers = new Headers(init.headers);
      headers.set("Authorization", bearer(keys.accessToken));
      return fetch(url, { ...init, headers });
    };
    const used = keys;
    const response = await send();
    if (response.status !== 401) return response;
    if (used === keys) {
      renewing ??= renew().finally(() => {
        renewing = undefined;
      });
      if (!(await renewing)) return response;
    }
    return send();
  };
}

export type FetchAsUser = ReturnType<typeof createSession>;
