// What the logger, the console and the crash reports share: the form of tags and of errors.

export const createStringFromTags = (tags: string[]) => tags.filter((tag) => tag.trim()).join("::");

interface ErrorDetails {
  name?: string;
  message: string;
  causes?: Error[];
  metadata?: Record<string, unknown>;
}

/** The one form in which errors reach log handlers. */
export class ObservabilityError extends Error {
  readonly causes?: Error[];
  readonly metadata?: Record<string, unknown>;

  constructor({ name, message, causes, metadata }: ErrorDetails) {
    super(message);
    this.name = name ?? "ObservabilityError";
    this.causes = causes;
    this.metadata = metadata;
  }
}

/** A server mutation's refusal that the user can do something about. */
export class UserError extends Error {
  override name = "UserError";

  constructor(
    message: string,
    readonly field?: string[] | null,
    readonly code?: string | null,
  ) {
    super(message);
  }
}

/** Not for the kinds derived from it. */
export const isUserError = (value: unknown): value is UserError =>
  value instanceof UserError && value.constructor === UserError;

export const getFirstUserError = <Entry>(payload: { userErrors: readonly Entry[] }): Entry | undefined =>
  payload.userErrors[0];

interface GraphQLErrorEntry {
  message: string;
  path?: unknown;
  locations?: unknown;
  extensions?: unknown;
}

/** The GraphQL client lists the server's errors in `errors`; `src/network/errors.ts` calls them by this name. */
function serverErrorsOf(error: Error & { graphQLErrors?: unknown; errors?: unknown }) {
  const listed = error.graphQLErrors ?? (error.name === "CombinedGraphQLErrors" ? error.errors : undefined);
  return Array.isArray(listed) ? (listed as GraphQLErrorEntry[]) : undefined;
}

export function getObservabilityError(value: unknown): ObservabilityError | undefined {
  if (value instanceof ObservabilityError) return value;
  if (typeof value === "string") return new ObservabilityError({ message: value });
  if (!(value instanceof Error)) return undefined;

  const serverErrors = serverErrorsOf(value);
  if (serverErrors) {
    const { networkError } = value as { networkError?: Error | null };
    const causes = serverErrors.map(
      ({ message, path, locations, extensions }, index) =>
        new ObservabilityError({
          name: "GraphQLFormattedError",
          message,
          metadata: { index, path, locations, extensions },
        }),
    );
    return normalised(value, networkError ? [networkError, ...causes] : causes);
  }
  if (isUserError(value)) {
    const given = Object.entries({ field: value.field, code: value.code }).filter(([, detail]) => detail);
    return normalised(value, [], given.length ? Object.fromEntries(given) : undefined);
  }
  return normalised(value, []);
}

/** Carries the stack of the place that failed, because crash reports are grouped by it. */
function normalised(error: Error, causes: Error[], metadata?: Record<string, unknown>) {
  const known = new ObservabilityError({
    name: error.name,
    message: error.message,
    causes: causes.length ? causes : [error],
    metadata,
  });
  known.stack = error.stack;
  known.cause = causes[0] ?? error.cause;
  return known;
}

/** A thrown text becomes an error. What is neither text nor error has nothing to show as one. */
export const coerceThrowableToError = (value: unknown): Error | undefined =>
  value instanceof Error ? value : getObservabilityError(value);
