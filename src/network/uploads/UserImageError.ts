import { bugsnag } from "@/core/crash/bugsnag";

/** A picture of the user's own could not be taken, kept or sent. */
export class UserImageError extends Error {
  override name = "UserImageError";
}

/** Reports what went wrong under a name that tells where, and gives it back. */
export function reportUserImageError(message: string, cause: unknown) {
  const error = new UserImageError(message, { cause });
  const { name, message: reason } = Object(cause) as Partial<Error>;
  bugsnag.error(error, (report) => report.addMetadata("Error", { name, message: reason ?? String(cause) }));
  return error;
}
