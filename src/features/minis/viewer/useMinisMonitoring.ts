import * as legacySdk from "@app/minis-legacy-sdk/host";
import type { MiniManifest } from "@app/minis-platform";
import * as sdk from "@app/minis-sdk";
import { useLayoutEffect } from "react";
import { BUILD_IDENTIFIER } from "@/core/build";
import { timeStats } from "@/observability/metrics";
import { useOnAppStateChange } from "@/platform/appState";
import { isStandaloneMini } from "./isStandaloneMini";

/** Times what minis ask of their partners, one request at a time. */
const buildMinisMetricsReporter = (handle: string): sdk.MinisMetricsReporter => ({
  startMinisFetchRecording: () => timeStats.startRecording("MinisFetch"),
  reportMinisFetchRecording: () =>
    timeStats.reportRecording("MinisFetch", { mini: handle, build_identifier: BUILD_IDENTIFIER }),
});

interface Options {
  handle: string;
  manifest: MiniManifest;
  /** For minis whose requests don't pass through the app. */
  skipFetchTiming?: boolean;
}

/** While the mini is there, its SDK reaches the hosts that its manifest names, and tells how long they take. */
export function useMinisMonitoring({ handle, manifest, skipFetchTiming = false }: Options) {
  const isStandalone = isStandaloneMini(manifest);
  const { trusted_domains } = manifest;
  // Before the mini's own effects, which may begin to load.
  useLayoutEffect(() => {
    const { trustHosts, setMinisMetricsReporter } = isStandalone ? sdk : legacySdk;
    const endTrust = trustHosts(trusted_domains ?? []);
    if (!skipFetchTiming) setMinisMetricsReporter(buildMinisMetricsReporter(handle));
    return () => {
      timeStats.dropRecording("MinisFetch");
      endTrust();
      setMinisMetricsReporter(undefined);
    };
  }, [isStandalone, handle, trusted_domains, skipFetchTiming]);

  // Requests wait while the app is away.
  useOnAppStateChange((state) => {
    if (state !== "active") timeStats.dropRecording("MinisFetch");
  });
}
