import type { BreadcrumbType } from "@/observability/crash/breadcrumbType";
import { type CrashReport, crashReporter } from "@/platform/crashReporter";
import { redactSecrets, withoutSecrets } from "../secrets";

/** The kinds of standard error for reports that are no failure. */
export class Warning extends Error {
  override name = "Warning";
}
export class Info extends Error {
  override name = "Info";
}

type OnError = (report: CrashReport) => void;

/** Starts the reporting service's client, unless it runs already, and keeps it out of the console. */
export function startCrashReporter() {
  if (crashReporter.isStarted()) return;
  const silent = () => undefined;
  try {
    crashReporter.start({
      logger: { debug: silent, info: silent, warn: silent, error: silent },
      onError: hideSecrets,
    });
  } catch {
    // A build without the service's key has nothing to start, and runs without reports.
  }
}
startCrashReporter();

/** Also in errors that nobody caught, and in the addresses of requests, which the service's client notes itself. */
function hideSecrets(report: CrashReport) {
  report.groupingHash &&= redactSecrets(report.groupingHash);
  for (const error of report.errors) error.errorMessage &&= redactSecrets(error.errorMessage);
  for (const breadcrumb of report.breadcrumbs) Object.assign(breadcrumb, withoutSecrets({ ...breadcrumb }));
}

const report = (severity: CrashReport["severity"]) => (error: unknown, onError?: OnError) => {
  crashReporter.notify(error instanceof Error ? error : errorFrom(error), (made) => {
    made.severity = severity;
    const addMetadata = made.addMetadata.bind(made) as (...given: unknown[]) => void;
    made.addMetadata = (...given: unknown[]) => addMetadata(...withoutSecrets(given));
    onError?.(made);
    hideSecrets(made);
  });
};

function errorFrom(thrown: unknown) {
  const { message } = Object(thrown) as { message?: unknown };
  return new Error(String(message ?? thrown), { cause: thrown });
}

/** The road to the crash-reporting service. No call fails its caller or waits for the network. */
export const bugsnag = {
  error: report("error"),
  warn: report("warning"),
  info: (error: unknown) => report("info")(error),
  leaveBreadcrumb: (message: string, metadata?: Record<string, unknown>, type?: BreadcrumbType) =>
    crashReporter.leaveBreadcrumb(redactSecrets(message), metadata && withoutSecrets(metadata), type),
  setUser: (id: string | undefined) => crashReporter.setUser(id),
  addFeatureFlag: (name: string, variant?: string) => crashReporter.addFeatureFlag(name, variant),
  clearFeatureFlag: (name: string) => crashReporter.clearFeatureFlag(name),
  clearFeatureFlags: () => crashReporter.clearFeatureFlags(),
};

/** Runs a task that nobody waits for; its failure is reported and goes no further. */
export function safeFireAndForget(task: () => unknown): void {
  const run = async () => task();
  run().catch((error) => bugsnag.error(error));
}
