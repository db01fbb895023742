const byStatus: { readonly [status: number]: string } = {
  401: "Authentication error. Please restart the app and try again.",
  403: "Access denied. Please check your account permissions.",
  413: "Image too large. Please try with a smaller image.",
  429: "Too many requests. Please try again in a few minutes.",
  500: "Server error. Please try again later.",
  502: "Server error. Please try again later.",
  503: "Server error. Please try again later.",
  504: "Server error. Please try again later.",
};

/** What the model says of a photo without a face. */
export const NO_PERSON = "No person detected";
const NO_FACE = "Please take a clear picture of your face";
const NETWORK = "Network error. Please check your internet connection.";

/** The first that fits counts. */
const byText: readonly [pattern: RegExp, message: string][] = [
  [new RegExp(NO_PERSON), NO_FACE],
  [/timeout|timed out/, "Analysis took too long. Please try again."],
  [/network|connection/, NETWORK],
];

/** An answer that can't be shown, with what the user is told about it. */
export class UselessAnswerError extends Error {
  override name = "UselessAnswerError";
}

/** What the user is told when an analysis fails. */
export function messageOf(error: unknown): string {
  const { name, message = "" } = error as Partial<Error>;
  if (error instanceof UselessAnswerError) return message;
  const status = Number(/HTTP (\d+)/.exec(message)?.[1] ?? 0);
  const found = byStatus[status] ?? byText.find(([pattern]) => pattern.test(message))?.[1];
  if (found) return found;
  // Without a connection `fetch` fails with this kind of error, which each platform words in its own way.
  return name === "TypeError" ? NETWORK : "Error analyzing image. Please try again.";
}
