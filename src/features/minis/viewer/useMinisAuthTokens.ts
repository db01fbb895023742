import { getMinisPlatformVersions } from "@app/minis-platform";
import { useEffect, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { getApiIdHeaders } from "@/network/links/apiIdHeaders";
import { authStorage } from "@/network/tokens/authStorage";
import { stripRemoteMiniAppPrefix } from "../storageKeys";

/** With them a mini's client asks the minis API in the user's name. */
export interface MinisCredentials {
  apiKeys: { accessToken: string; refreshToken: string };
  headers: Record<string, string>;
}

async function readCredentials(handle: string): Promise<MinisCredentials> {
  const [headers, accessToken, refreshToken] = await Promise.all([
    getApiIdHeaders(),
    authStorage.get("accessToken"),
    authStorage.get("refreshToken"),
  ]);
  return {
    apiKeys: { accessToken: accessToken ?? "", refreshToken: refreshToken ?? "" },
    headers: {
      ...headers,
      "X-Tovo-Mini-Handle": stripRemoteMiniAppPrefix(handle),
      "X-Tovo-Minis-Platform-Versions": getMinisPlatformVersions(),
    },
  };
}

/** Empty until they are read: draw the mini's providers after that, since their client keeps the first ones. */
export function useMinisAuthTokens(handle: string): Partial<MinisCredentials> {
  const [read, setRead] = useState<MinisCredentials & { handle: string }>();
  useEffect(() => {
    let isCurrent = true;
    readCredentials(handle).then(
      (credentials) => isCurrent && setRead({ ...credentials, handle }),
      bugsnag.error,
    );
    return () => {
      isCurrent = false;
    };
  }, [handle]);
  return read?.handle === handle ? read : {};
}
