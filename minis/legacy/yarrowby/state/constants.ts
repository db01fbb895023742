/** The partner's environment. */
export const YARROWBY_ENV = "app";
/** Of the player's page. */
export const YARROWBY_API_VERSION = "2023-03";

/** Plays recordings wherever the mini was opened from. */
export const DEVELOPER_ENABLE_VOD: boolean = false;
/** Notices of errors tell all that is known. */
export const DEBUG: boolean = false;

export const AspectRatio = { HORIZONTAL: "16:9", VERTICAL: "9:16" } as const;
