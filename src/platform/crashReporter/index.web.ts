import type { CrashReport, CrashReporter } from "./index.ts";

/** The browser has no crash-reporting service: the last reports are kept for the developer to read. */
export const recentReports: { error: Error; report: CrashReport; metadata: Record<string, unknown> }[] = [];
const KEPT = 50;

let started = false;
const nothing = () => undefined;

export const crashReporter: CrashReporter = {
  isStarted: () => started,
  start: () => {
    started = true;
  },
  notify(error, onError) {
    const metadata: Record<string, unknown> = {};
    const report: CrashReport = {
      severity: "error",
      errors: [{ errorMessage: error.message, stacktrace: [] }],
      addMetadata(section: string, key: unknown, value?: unknown) {
        const held = (metadata[section] ?? {}) as Record<string, unknown>;
        metadata[section] =
          typeof key === "string" ? { ...held, [key]: value } : { ...held, ...(key as object) };
      },
    };
    onError?.(report);
    recentReports.push({ error, report, metadata });
    if (recentReports.length > KEPT) recentReports.shift();
  },
  leaveBreadcrumb: nothing,
  setUser: nothing,
  addFeatureFlag: nothing,
  clearFeatureFlag: nothing,
  clearFeatureFlags: nothing,
};
