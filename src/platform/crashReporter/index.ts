import Bugsnag from "@bugsnag/react-native";

/** The crash-reporting service's client on phones. */
export const crashReporter = Bugsnag as unknown as CrashReporter;

export interface CrashReport {
  addMetadata(section: string, values: Record<string, unknown>): void;
  addMetadata(section: string, key: string, value: unknown): void;
  severity: "error" | "warning" | "info";
  context?: string;
  groupingHash?: string;
  errors: { errorMessage?: string; stacktrace: { lineNumber?: number }[] }[];
}

export interface CrashReporter {
  isStarted(): boolean;
  start(options?: { logger?: null | Record<"debug" | "info" | "warn" | "error", () => void> }): unknown;
  notify(error: Error, onError?: (report: CrashReport) => void): void;
  leaveBreadcrumb(message: string, metadata?: Record<string, unknown>, type?: never): void;
  setUser(id?: string): void;
  addFeatureFlag(name: string, variant?: string | null): void;
  clearFeatureFlag(name: string): void;
  clearFeatureFlags(): void;
}
