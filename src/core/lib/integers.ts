import { bugsnag } from "@/core/crash/bugsnag";

/** The whole number that a text begins with, or 0. */
export function safeParseInt(value: string | number | null | undefined): number {
  const parsed = Number.parseInt(String(value), 10) || 0;
  if (!Number.isSafeInteger(parsed)) {
    bugsnag.error(
      new Error(
        `Please pass this on to the infrastructure team. Value exceeds valid integer and has been truncated: ${value} -> ${parsed}.`,
      ),
    );
  }
  return parsed;
}

export const safeParseIntOrUndefined = (value: string | number | null | undefined) =>
  value ? safeParseInt(value) : undefined;
