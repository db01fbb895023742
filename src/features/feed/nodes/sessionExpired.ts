import { FeedErrorCode } from "@app/schema";

/** Whether a feed has to be asked for again from its first page. */
export const sessionExpired = (errors: readonly { code: FeedErrorCode }[] | null | undefined) =>
  errors?.some(({ code }) => code === FeedErrorCode.SESSION_EXPIRED);
