import Bugsnag from "@bugsnag/react-native";
import type { BreadcrumbType } from "@/observability/crash/breadcrumbType";

/** The crash-reporting service's client on phones. Its key stands in the native configuration. */
export const crashReporter: CrashReporter = Bugsnag;

export interface CrashReport {
  addMetadata(section: string, values: Record<string, unknown>): void;
  addMetadata(section: string, key: string, value: unknown): void;
  severity: "error" | "warning" | "info";
  context?: string;
  groupingHash?: string;
  errors: { errorMessage?: string; stacktrace: { lineNumber?: number }[] }[];
  breadcrumbs: { message: string; metadata?: Record<string, unknown> }[];
}

type ClientLogger = Record<"debug" | "info" | "warn" | "error", () => void>;

export interface CrashReporter {
  isStarted(): boolean;
  start(options: { logger: ClientLogger; onError?: (report: CrashReport) => void }): unknown;
  notify(error: Error, onError?: (report: CrashReport) => void): void;
  leaveBreadcrumb(message: string, metadata?: Record<string, unknown>, type?: BreadcrumbType): void;
  setUser(id?: string): void;
  addFeatureFlag(name: string, variant?: string | null): void;
  clearFeatureFlag(name: string): void;
  clearFeatureFlags(): void;
  /** These go with every later report. */
  addMetadata(section: string, values: Record<string, unknown>): void;
  addMetadata(section: string, key: string, value: unknown): void;
  clearMetadata(section: string, key: string): void;
}
