import { LinkError } from "@apollo/client/errors";

/** Says where in the SDK something failed. The first of component, hook and function counts. */
export interface ErrorContext {
  component?: string;
  hook?: string;
  func?: string;
  /** The operation within it, such as "refetch". */
  callback?: string;
  message?: string;
  cause?: unknown;
}

export class MiniError extends Error {
  override name = "MiniError";

  constructor(context: ErrorContext = {}, defaultMessage = "Unknown Error") {
    const { cause, message = defaultMessage } = context;
    super(withPlace(context, message), cause === undefined ? undefined : { cause });
  }
}

/** The request didn't get to the server, or no answer came back. */
export class MiniNetworkError extends MiniError {
  override name = "MiniNetworkError";

  constructor(context?: ErrorContext) {
    super(context, "Network Error");
  }
}

/** There is no such store, product or list. */
export class MiniEntityNotFoundError extends MiniError {
  override name = "MiniEntityNotFoundError";

  constructor(context?: ErrorContext) {
    super(context, "Entity Not Found");
  }
}

export class MinisMissingApolloContextError extends Error {
  override name = "MinisMissingApolloContextError";

  constructor() {
    super("Minis can not query the Minis API outside of the Minis Viewer");
  }
}

/** What failed in a hook, as minis get to see it. Takes errors of the client, of the host and of the server. */
export function formatError(context: ErrorContext, error: unknown): MiniError | null {
  if (!error) return null;
  const { code, message } = error as { code?: string; message?: string };
  if (LinkError.is(error)) return new MiniNetworkError({ ...context, message, cause: error });
  const text = [code, message].filter(Boolean).join(": ") || undefined;
  return new MiniError({ ...context, message: text, cause: error });
}

function withPlace({ component, hook, func, callback }: ErrorContext, message: string) {
  const subject = component ? `<${component} />` : hook || (func && `${func}()`);
  if (!subject) return message;
  return `${subject}${callback ? ` ${callback}()` : ""}: ${message}`;
}
