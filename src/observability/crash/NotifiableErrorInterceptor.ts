import type { HandlerInterceptor, LogHandlerEvent } from "../types";

const TRANSIENT_STATUS = "(?:401|402|403|418|429|430|5\\d\\d)";

/** Failures of the network or the device, which no change to the app would mend. */
const notActionable = [
  /Timeout exceeded|Network request failed/,
  new RegExp(`Error: ${TRANSIENT_STATUS}:|Non-200 HTTP response \\(${TRANSIENT_STATUS}\\)`),
  /No keychain is available\. You may need to restart your computer\./,
];

export const isActionableErrorInBugsnag = (message: string) =>
  !notActionable.some((rule) => rule.test(message));

/** Turns errors that nobody could act on into warnings, which are breadcrumbs and no reports. */
export class NotifiableErrorInterceptor implements HandlerInterceptor<LogHandlerEvent> {
  static readonly Instance = new NotifiableErrorInterceptor();
  readonly className = "NotifiableErrorInterceptor";

  preProcess(record: LogHandlerEvent): LogHandlerEvent {
    const { level, error } = record;
    if (level !== "ERROR" || !error || isActionableErrorInBugsnag(error.message)) return record;
    return { ...record, level: "WARN", message: `Non-actionable error ignored: ${error.message}` };
  }

  postProcess() {}
}
