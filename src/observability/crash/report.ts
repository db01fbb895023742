import type { CrashReport } from "@/platform/crashReporter";
import { createStringFromTags } from "../logging/text";

interface Layout {
  report: CrashReport;
  tags: string[];
  message: string;
  severity: CrashReport["severity"];
  initialContext?: string;
  metadata?: Record<string, unknown>;
  groupingHash?: string;
}

export const errorNotProvided = () => new Error("Error was not provided");

/** Lays out the report of a log record, just before it is sent. */
export function customizeReport(layout: Layout) {
  const { report, tags, message, severity, initialContext, metadata, groupingHash } = layout;
  const tag = createStringFromTags(tags);
  report.addMetadata("Log", {
    Tag: tag,
    Message: message,
    ...(metadata && { Metadata: metadata }),
    "Initial context": initialContext ?? report.context,
  });
  report.severity = severity;
  report.context = tag;

  const [error] = report.errors;
  const [frame] = error?.stacktrace ?? [];
  if (groupingHash) {
    report.groupingHash = groupingHash;
  } else if (error && frame && frame.lineNumber == null) {
    // Without a usable stack, the place that logged is all there is to group by.
    report.groupingHash = `${tag}:${message}`;
    report.addMetadata("Log", "Initial message", error.errorMessage);
    error.errorMessage = message;
  }
}
