import { useEffect } from "react";
import type { LivePageProps } from "./LivePage.tsx";

/** Addresses come from servers and links: one that is no web address could run scripts or read files of the phone. */
export function useWebSource({ source, onError }: Pick<LivePageProps, "source" | "onError">) {
  const isRefused = source !== undefined && "uri" in source && !/^https?:\/\//i.test(source.uri);
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each refusal.
  useEffect(() => {
    if (isRefused) onError?.("Not a web address");
  }, [isRefused]);
  return isRefused ? undefined : source;
}
