/*
 * Sends records through real loggers and the Bugsnag handler, then reads what the web crash
 * reporter collected in `recentReports`. This covers the layout of reports, the hiding of secrets,
 * the choice between report and breadcrumb, grouping, globals, and failures of handlers and of
 * tasks nobody waits for. Reports are shared by all tests and emptied before each one.
 */
import { bugsnag, safeFireAndForget } from "@/core/crash/bugsnag";
import { recentReports } from "@/platform/crashReporter/index.web";
import { state } from "../instrumentation/observability";
import { InternalLogger } from "../logging/InternalLogger";
import { createRecordingFactories } from "../recording/factories";
import { sampleApplication, sampleLoggerStartOptions } from "../recording/samples";
import { BreadcrumbLogHandlerInterceptor } from "./BreadcrumbLogHandlerInterceptor";
import { BugsnagLogHandler } from "./BugsnagLogHandler";
import { isActionableErrorInBugsnag, NotifiableErrorInterceptor } from "./NotifiableErrorInterceptor";
import { customizeReport } from "./report";

/**
 * Gives rejected promises time to reach the crash reporter before a test looks.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

function lastReport() {
  const report = recentReports.at(-1);
  if (!report) throw new Error("Nothing was reported");
  return report;
}

/**
 * The `& {}` takes undefined out of the optional option's type, since a rest parameter must be an
 * array.
 */
const loggerWith = (
  ...interceptors: ConstructorParameters<typeof BugsnagLogHandler>[0]["interceptors"] & {}
) =>
  new InternalLogger(
    sampleLoggerStartOptions({
      handlers: [new BugsnagLogHandler({ application: sampleApplication(), interceptors })],
    }),
  );

beforeEach(() => {
  // Emptied in place, because the reporter keeps writing to this same array. Breadcrumbs are not
  // reset here, which is why the tests look only at the last one.
  recentReports.length = 0;
});

test("an error record is reported with its place, its metadata and the breadcrumbs before it", () => {
  const logger = loggerWith(new BreadcrumbLogHandlerInterceptor(() => "navigation"));
  // The metadata brings a `level` of its own, which must lose to the record's "INFO" in the
  // breadcrumb below.
  logger.info({ tags: ["Cart", "Sheet"], message: "Opened", metadata: { level: "mine", id: 7 } });
  logger.error({ tags: ["Cart"], message: "Could not save", error: new Error("Full"), metadata: {} });

  const { error, report, metadata, breadcrumbs } = lastReport();
  expect(error.message).toBe("Full");
  expect(report).toMatchObject({ severity: "error", context: "Cart" });
  expect(metadata).toMatchObject({
    Log: { Tag: "Cart", Message: "Could not save", Metadata: {} },
    build: { buildNumber: 1 },
  });
  expect(breadcrumbs.at(-1)).toEqual({
    message: "Opened",
    metadata: { level: "INFO", id: 7, tag: "Cart::Sheet", source: "RN" },
    type: "navigation",
  });

  // Without an error, a placeholder is reported.
  logger.error({ tags: [], message: "Nothing thrown" });
  expect(lastReport().error.message).toBe("Error was not provided");
});

test("no part of a report shows a secret", () => {
  const link = "https://t.example/claim?buyer_token=T1&utm_source=Meta";
  // The marker "T1" sits in a link, under a key, and under a key nested in a list, so hiding has
  // to work at every depth and inside text.
  const metadata = { link, sessionToken: "T1", input: [{ newPassword: "T1", step: 2 }] };
  bugsnag.leaveBreadcrumb(`Opened ${link}`, metadata);
  loggerWith().error({ tags: [], message: link, error: new Error(`Could not open ${link}`), metadata });

  const { error, ...sent } = lastReport();
  // The thrown error itself keeps its text, so it is set apart from what is sent. Only the secret
  // parts go: the other link parameter and the `step` beside the password must survive.
  expect(error.message).toContain("T1");
  expect(JSON.stringify(sent)).not.toContain("T1");
  expect(sent.report.errors[0]?.errorMessage).toMatch(/^Could not open .*&utm_source=Meta$/);
  expect(sent.metadata.Log?.Metadata).toMatchObject({ input: [{ step: 2 }] });
});

test("an error that nobody can act on becomes a breadcrumb", () => {
  const logger = loggerWith(NotifiableErrorInterceptor.Instance);
  logger.error({ tags: ["Feed"], message: "Failed", error: new Error("Network request failed") });
  expect(recentReports).toHaveLength(0);
  // The warning made no report of its own, so another error is sent to carry the breadcrumb out.
  // Its type is "manual" because no interceptor chose one.
  bugsnag.error(new Error("Later"));
  expect(lastReport().breadcrumbs.at(-1)).toMatchObject({
    message: "Non-actionable error ignored: Network request failed",
    metadata: { level: "WARN" },
    type: "manual",
  });
});

// The status must be followed directly by a colon or bracket: "4010:" begins with the listed 401
// but does not match. 503 falls under the pattern for 5xx, while 404 and 400 are not listed and
// stay worth a report.
test.each([
  ["Timeout exceeded", false],
  ["Error: 503: Unavailable", false],
  ["Non-200 HTTP response (429)", false],
  ["Error: 404: Not found", true],
  ["Error: 4010: Odd", true],
  ["Non-200 HTTP response (400)", true],
])("%s: worth a report? %s", (message, isActionable) => {
  expect(isActionableErrorInBugsnag(message)).toBe(isActionable);
});

test.each([
  [undefined, "A::B:Logged", "Logged"],
  [12, undefined, "Thrown"],
])("a report whose first frame has line %s is grouped by %s", (lineNumber, groupingHash, errorMessage) => {
  const report = {
    severity: "warning" as const,
    groupingHash: undefined,
    errors: [{ errorMessage: "Thrown", stacktrace: [{ lineNumber }] }],
    breadcrumbs: [],
    addMetadata: jest.fn(),
  };
  customizeReport({ report, tags: ["A", "B"], message: "Logged", severity: "error" });
  expect(report.groupingHash).toBe(groupingHash);
  expect(report.errors[0]?.errorMessage).toBe(errorMessage);
});

test("a record that its handler cannot take is reported in its place", async () => {
  const handler = createRecordingFactories({ record: () => jest.fn() }).logHandler({
    handleEvent: () => Promise.reject(new Error("Handler broke")),
  });
  new InternalLogger(sampleLoggerStartOptions({ handlers: [handler] })).info({
    tags: ["Cart"],
    message: "Hi",
  });
  // The logging call returns before the handler's rejection is dealt with.
  await settled();
  expect(lastReport()).toMatchObject({
    error: { message: "Handler broke" },
    metadata: { Log: { Tag: "Cart", Message: "Hi", "Initial context": "LogTheLogger" } },
  });
});

test("the globals show in reports until they are cleared", () => {
  const { globals } = new BugsnagLogHandler({ application: sampleApplication() });
  globals.setId({ type: "user", value: 7 });
  // This name must not show up: the screen in a report comes from `state.attributes`.
  globals.setCurrentScreen({ name: "left", token: "t" });
  state.attributes.value = { screen: "Cart.Index" };
  bugsnag.warn("text");
  expect(lastReport()).toMatchObject({
    report: { severity: "warning" },
    metadata: { custom: { user_id: 7, screen: "Cart.Index" } },
  });
  // An id without a value clears its entry, and so does a missing screen, which leaves the custom
  // tab empty.
  globals.setId({ type: "user" });
  state.attributes.value = {};
  bugsnag.warn({ message: "a record" });
  expect(lastReport().error.message).toBe("a record");
  expect(lastReport().metadata.custom).toEqual({});
});

test("a task that nobody waits for starts at once, and its failure is reported", async () => {
  const steps: string[] = [];
  // The task runs inside this call, and its error must not reach the caller, or the next step
  // would never be recorded.
  safeFireAndForget(() => {
    steps.push("task");
    throw new Error("Task failed");
  });
  steps.push("caller");
  await settled();
  expect(steps).toEqual(["task", "caller"]);
  expect(lastReport().error.message).toBe("Task failed");
});
