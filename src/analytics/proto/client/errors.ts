import type { ProduceResult } from "./types";

/** The send did not produce a usable answer. */
export class ProtoRequestError extends Error {
  override name = "ProtoRequestError";
  constructor(
    message: string,
    cause?: unknown,
    /** Of the answer; 0 when none came, absent when nothing was sent. */
    readonly status?: number,
  ) {
    super(message, { cause });
  }
}

/** The collector refused the envelopes. */
export class ProtoResponseError extends Error {
  override name = "ProtoResponseError";
  constructor(readonly result: ProduceResult) {
    super(`Non-200 HTTP response (${result.status})`);
  }
}

/**
 * Whether the same envelopes may get through later. After any other answer they must not be sent again: the
 * collector has taken them, even when the rest of its answer is unreadable, or will never take them.
 */
export function isPassing(error: unknown) {
  let status: number | undefined;
  if (error instanceof ProtoResponseError) status = error.result.status;
  if (error instanceof ProtoRequestError) status = error.status;
  return status !== undefined && (status === 0 || status === 408 || status === 429 || status >= 500);
}
