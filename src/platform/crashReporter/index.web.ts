import type { CrashReport, CrashReporter } from "./index.ts";

type Fields = Record<string, unknown>;

interface KeptReport {
  error: Error;
  report: CrashReport;
  metadata: Record<string, Fields>;
  breadcrumbs: { message: string; metadata?: Fields; type: string }[];
  user?: string;
  featureFlags: Record<string, string | null>;
}

/** The browser has no crash-reporting service: the last reports are kept for the developer to read. */
export const recentReports: KeptReport[] = [];
const KEPT = 50;

let isStarted = false;
/** What goes with every later report. */
let carried: Pick<KeptReport, "metadata" | "breadcrumbs" | "user" | "featureFlags"> = {
  metadata: {},
  breadcrumbs: [],
  featureFlags: {},
};

function add(metadata: KeptReport["metadata"], section: string, key: string | Fields, value?: unknown) {
  const added = typeof key === "string" ? { [key]: value } : key;
  return { ...metadata, [section]: { ...metadata[section], ...added } };
}

export const crashReporter: CrashReporter = {
  isStarted: () => isStarted,
  start() {
    isStarted = true;
  },
  notify(error, onError) {
    const report: CrashReport = {
      severity: "warning",
      errors: [{ errorMessage: error.message, stacktrace: [] }],
      breadcrumbs: carried.breadcrumbs,
      addMetadata(section: string, key: string | Fields, value?: unknown) {
        kept.metadata = add(kept.metadata, section, key, value);
      },
    };
    const kept: KeptReport = { ...carried, error, report };
    try {
      onError?.(report);
    } catch (failure) {
      console.error("A crash report's callback failed; the report goes on without it.", failure);
    }
    recentReports.push(kept);
    if (recentReports.length > KEPT) recentReports.shift();
  },
  leaveBreadcrumb(message, metadata, type = "manual") {
    const breadcrumbs = [...carried.breadcrumbs, { message, metadata, type }].slice(-KEPT);
    carried = { ...carried, breadcrumbs };
  },
  setUser(user) {
    carried = { ...carried, user };
  },
  addFeatureFlag(name, variant = null) {
    carried = { ...carried, featureFlags: { ...carried.featureFlags, [name]: variant } };
  },
  clearFeatureFlag(name) {
    const { [name]: _cleared, ...featureFlags } = carried.featureFlags;
    carried = { ...carried, featureFlags };
  },
  clearFeatureFlags() {
    carried = { ...carried, featureFlags: {} };
  },
  addMetadata(section: string, key: string | Fields, value?: unknown) {
    carried = { ...carried, metadata: add(carried.metadata, section, key, value) };
  },
  clearMetadata(section, key) {
    const { [key]: _cleared, ...others } = carried.metadata[section] ?? {};
    carried = { ...carried, metadata: { ...carried.metadata, [section]: others } };
  },
};
