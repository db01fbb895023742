import { useCallback } from "react";
import { post } from "@/platform/minisChannel";

interface Options {
  miniHandle: string;
  /** The place of its block. */
  extensionTarget: string;
  remoteInstanceId: number;
}

/** Gives what writes to the console of whoever develops the block. */
export const useLogToMini = ({ miniHandle, extensionTarget, remoteInstanceId }: Options) =>
  useCallback(
    async (text: string) => {
      const payload = `${miniHandle} - ${extensionTarget}: ${text}`;
      post("@minis/tovo-message", {
        jsonrpc: "2.0",
        method: "tovo_log",
        params: { payload, remoteInstanceId },
      });
    },
    [miniHandle, extensionTarget, remoteInstanceId],
  );
