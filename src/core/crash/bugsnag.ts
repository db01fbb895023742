import { type CrashReport, crashReporter } from "@/platform/crashReporter";

/** The kinds of standard error for reports that are no failure. */
export class Warning extends Error {
  override name = "Warning";
}
export class Info extends Error {
  override name = "Info";
}

type OnError = (report: CrashReport) => void;

const report = (severity: CrashReport["severity"]) => (error: unknown, onError?: OnError) => {
  const known = error instanceof Error ? error : new Error(String(error), { cause: error });
  crashReporter.notify(known, (made) => {
    made.severity = severity;
    onError?.(made);
  });
};

/** The road to the crash-reporting service. No call fails its caller or waits for the network. */
export const bugsnag = {
  error: report("error"),
  warn: report("warning"),
  info: (error: unknown) => report("info")(error),
  leaveBreadcrumb: (message: string, metadata?: Record<string, unknown>) =>
    crashReporter.leaveBreadcrumb(message, metadata),
  setUser: (id: string | undefined) => crashReporter.setUser(id),
  addFeatureFlag: (name: string, variant?: string) => crashReporter.addFeatureFlag(name, variant),
  clearFeatureFlag: (name: string) => crashReporter.clearFeatureFlag(name),
  clearFeatureFlags: () => crashReporter.clearFeatureFlags(),
};

/** Runs a task that nobody waits for; its failure is reported and goes no further. */
export function safeFireAndForget(task: () => unknown) {
  Promise.resolve()
    .then(task)
    .catch((error) => bugsnag.error(error));
}
