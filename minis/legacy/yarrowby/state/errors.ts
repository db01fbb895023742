export const CommerceErrorCode = {
  NO_REZE_ID: "no_reze_id",
  REZE_NOT_FOUND: "reze_not_found",
  PRODUCTS_NOT_FOUND: "products_not_found",
} as const;

export const ChannelErrorCode = {
  CHANNEL_NOT_FOUND: "channel_not_found",
  OUTDATED_VERSION: "outdated_version",
  UNKNOWN: "unknown",
} as const;

export const ChatErrorCode = {
  DISPLAY_NAME_REJECTED: "DisplayNameRejectedError",
  QUOTA_LIMIT_REACHED: "QuotaLimitReachedError",
  AUTHENTICATION_FAILED: "AuthenticationError",
  UNKNOWN: "UnknownError",
} as const;

type ValueOf<Codes> = Codes[keyof Codes];

export interface CommerceError {
  code: ValueOf<typeof CommerceErrorCode>;
  /** For whoever looks for the reason. */
  body: string;
}
export interface ChannelError {
  code: ValueOf<typeof ChannelErrorCode>;
}
/** The player can send codes that are newer than this mini. */
export interface ChatError {
  code?: string;
}
