import { useEffect } from "react";
import { connection } from "@/platform/connection";

/** How the device reaches the network now. The caller draws again when that changes. */
export const useNetworkContext = () => connection.value;

/** Tries again what has failed, perhaps for want of a connection, each time that one comes back. */
export function useRetryOnceConnected(hasFailed: boolean, retry: () => void) {
  useEffect(() => {
    if (!hasFailed) return;
    let wasConnected = connection.peek().isConnected;
    return connection.subscribe(({ isConnected }) => {
      const isBack = isConnected && !wasConnected;
      wasConnected = isConnected;
      if (isBack) retry();
    });
  }, [hasFailed, retry]);
}
