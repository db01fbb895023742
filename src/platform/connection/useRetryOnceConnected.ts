import { useEffect } from "react";
import { connection } from "./index";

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
