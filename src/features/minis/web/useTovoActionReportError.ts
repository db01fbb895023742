import { getMinisPlatformVersions } from "@app/minis-platform";
import { bugsnag } from "@/core/crash/bugsnag";
import { increment } from "@/observability/metrics";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

export class MinisWebViewError extends Error {
  override name = "MinisWebViewError";

  constructor({ message, stack }: Pick<Report, "message" | "stack">) {
    super(message);
    if (stack) this.stack = stack;
  }
}

interface Report {
  message: string;
  stack?: string;
  additionalContext?: unknown;
}

/** Tells of what breaks in a mini's page. Developers see it in their own tools. */
export function useTovoActionReportError() {
  const { handle, encodedDevParams } = useMiniAppContext(true);
  return ({ message, stack, additionalContext }: Report) => {
    if (encodedDevParams) return;
    increment(AcceptedMetric.MiniWebViewError, { miniHandle: handle, errorMessage: message });
    bugsnag.error(new MinisWebViewError({ message, stack }), (report) =>
      report.addMetadata("MinisWebViewError", {
        additionalContext,
        errorSource: "Minis",
        miniHandle: handle,
        platformVersion: getMinisPlatformVersions(),
      }),
    );
  };
}
