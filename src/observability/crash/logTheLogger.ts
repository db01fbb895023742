import { bugsnag } from "@/core/crash/bugsnag";
import type { LoggerEvent } from "../types";
import { customizeReport, errorNotProvided } from "./report";

const CONTEXT = "LogTheLogger";

/** Where logging reports its own failures, because it cannot log them. */
export const logTheLogger = {
  /** A handler failed to take the record: the record is reported in its place. */
  log({ logEvent, error }: { message: string; logEvent: LoggerEvent; error?: Error }) {
    bugsnag.error(error ?? errorNotProvided(), (report) => {
      const { tags, message, metadata } = logEvent;
      customizeReport({ report, tags, message, metadata, severity: "error", initialContext: CONTEXT });
    });
  },
  // What follows is written nowhere: nothing was lost.
  logError(_failure: { message: string; error?: unknown }) {},
  debug(_message: string) {},
};
