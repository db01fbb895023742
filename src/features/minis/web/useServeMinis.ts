import { useEffect, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { serveMini } from "@/platform/miniServer";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { namespaceOf } from "../storageKeys";
import { contentSecurityPolicy } from "./contentSecurityPolicy";
import { fetchBundle } from "./fetchBundle";
import { permissionsPolicy } from "./permissionsPolicy";

export interface WebMiniSource {
  /** Of a developer who runs the mini on a computer. */
  devServerUrl?: string;
  prodUrl?: string | null;
  prodChecksum?: string | null;
}

interface Served {
  /** Where the mini's pages are. Null until its server runs. */
  url: string | null;
  error?: unknown;
}

const NOT_YET: Served = { url: null };

/** Has the mini around the caller served to its web view, for as long as the caller is there. */
export function useServeMinis({ devServerUrl, prodUrl, prodChecksum }: WebMiniSource): Served {
  const { handle, uuid, encodedDevParams, manifest } = useMiniAppContext(true);
  const [served, setServed] = useState(NOT_YET);
  const name = namespaceOf({ handle, uuid, encodedDevParams });
  const policy = contentSecurityPolicy(manifest.trusted_domains, devServerUrl);
  const devices = permissionsPolicy(manifest.permissions);

  useEffect(() => {
    let isCurrent = true;
    async function start() {
      const content = devServerUrl
        ? { devServerUrl }
        : { files: await fetchBundle({ url: prodUrl ?? "", checksum: prodChecksum, handle }) };
      return isCurrent ? serveMini({ name, policy, devices, content }) : undefined;
    }
    const server = start();
    server.then(
      (running) => isCurrent && setServed({ url: running?.url ?? null }),
      (error) => {
        bugsnag.error(error);
        if (isCurrent) setServed({ url: null, error });
      },
    );
    return () => {
      isCurrent = false;
      server.then(
        (running) => running?.stop(),
        () => undefined,
      );
    };
  }, [name, policy, devices, handle, devServerUrl, prodUrl, prodChecksum]);
  return served;
}
