export interface ShareContent {
  message?: string;
  /** Becomes the subject of a mail. */
  title?: string;
  /** A link, or the address of a picture's file. */
  url?: string;
  /** Closing the sheet without sharing is a failure. */
  failOnCancel?: boolean;
}

/** How sharing ended. Android does not tell: the sheet may still be open, and the user comes back to the app. */
export type Shared = "shared" | "dismissed" | "unknown";

export const isPicture = (url: string) => /^(file|data|blob):/i.test(url);

export const dismissed = () => new Error("User did not share");
