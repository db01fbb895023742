export const PasskeyErrorCode = {
  /** The user closed the phone's prompt. */
  Canceled: "Canceled",
  /** There is no passkey to offer. */
  NoCredentials: "NoCredentials",
  /** Something else took the prompt's place. */
  Interrupted: "Interrupted",
  /** The phone has one of this account. */
  AlreadyRegistered: "AlreadyRegistered",
  /** The app and the site do not vouch for each other. */
  InvalidConfig: "InvalidConfig",
  /** The server refused, or gave an answer that cannot be used. */
  InvalidResponse: "InvalidResponse",
  Unknown: "Unknown",
} as const;
export type PasskeyErrorCode = (typeof PasskeyErrorCode)[keyof typeof PasskeyErrorCode];

/** The user did not go on, which is no failure. */
export const canceledErrorCodes: readonly string[] = [
  PasskeyErrorCode.Canceled,
  PasskeyErrorCode.NoCredentials,
  PasskeyErrorCode.Interrupted,
];

interface Description {
  code: PasskeyErrorCode;
  message: string;
  userInfo?: Record<string, unknown>;
  cause?: unknown;
}

export class PasskeyError extends Error {
  override name = "PasskeyError";
  readonly code: PasskeyErrorCode;
  readonly userInfo?: Record<string, unknown>;

  constructor({ code, message, userInfo, cause }: Description) {
    super(message, { cause });
    this.code = code;
    this.userInfo = userInfo;
  }
}

/** Names what a platform threw by the signs that its text shows. */
export function passkeyErrorFrom(thrown: unknown, signs: readonly [RegExp, PasskeyErrorCode][]) {
  const { name = "", code = "", message = "" } = Object(thrown) as Record<string, unknown>;
  const text = `${name} ${code} ${message}`;
  const [, known = PasskeyErrorCode.Unknown] = signs.find(([sign]) => sign.test(text)) ?? [];
  return new PasskeyError({ code: known, message: String(message || thrown), cause: thrown });
}
