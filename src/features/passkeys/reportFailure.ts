import { bugsnag } from "@/core/crash/bugsnag";
import type { PageType } from "@/core/currentPage/pageType";
import { canceledErrorCodes, PasskeyError } from "@/platform/passkeys/errors";

/** Answers whether anything went wrong: who closes the phone's prompt knows it. */
export function reportFailure(error: unknown, pageType: PageType): boolean {
  if (error instanceof PasskeyError && canceledErrorCodes.includes(error.code)) return false;
  bugsnag.warn(error, (report) =>
    report.addMetadata("passkey", { pageType, ...(error instanceof PasskeyError && error.userInfo) }),
  );
  return true;
}
