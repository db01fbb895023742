// How tests make the server misbehave: for everyone by `POST /control`, for one request by the header
// `x-tovo-test`, both holding JSON of this form.
import { runState } from "./state.mts";

type Fault = {
  /** Milliseconds before the answer. */
  delay?: number;
  /** An HTTP status instead of the answer. */
  status?: number;
  /** Seconds, sent along with the status. */
  retryAfter?: number;
  /** A GraphQL error with this message instead of the data. */
  error?: string;
  code?: string;
  /** The fault ends after so many requests. */
  times?: number;
};

export type Switches = {
  /** Milliseconds before every GraphQL answer. */
  delay?: number;
  /** By operation name; `*` is any. */
  operations?: Record<string, Fault>;
  collectors?: Fault;
  /**
   * By address beside `/graphql`, such as `/spotify/v1/me` or `/spotify/*`: a fault, or a fixed answer. What is asked
   * through this server goes by the address that it is asked of.
   */
  paths?: Record<string, Fault & { answer?: unknown }>;
  /** All access tokens given out so far; by header this request's. */
  expireAccessTokens?: boolean;
  /** All refresh tokens given out so far; by header this request's. */
  revokeRefreshTokens?: boolean;
  /** The order that a store refunds now, for every user who has one of that id. */
  refundOrder?: string;
  /** Enumeration values that the app does not know: everywhere, or only of the enumerations named. */
  unknownEnums?: boolean | string[];
  /** Null wherever the schema allows it: everywhere below the root, or only in the types named. */
  nullFields?: boolean | string[];
  /** Seconds by which limited releases are further on than since the server's start. */
  dropSeconds?: number;
  /** Fixed answers by `Type.field`, such as `{"AppVersionUpgrade.required": true}`. */
  fields?: Record<string, unknown>;
};

const NAMES: Record<keyof Switches, true> = {
  delay: true,
  operations: true,
  collectors: true,
  paths: true,
  expireAccessTokens: true,
  revokeRefreshTokens: true,
  refundOrder: true,
  unknownEnums: true,
  nullFields: true,
  dropSeconds: true,
  fields: true,
};

const TEST_HEADER = "x-tovo-test";

export const switches = runState("switches", (): Switches => ({}));

/** Throws for a misspelt switch, which would otherwise leave a test without its fault. */
export function readSwitches(value: unknown): Switches {
  if (typeof value !== "object" || value === null || Array.isArray(value)) {
    throw new Error("The switches must be a JSON object.");
  }
  const unknown = Object.keys(value).filter((name) => !Object.hasOwn(NAMES, name));
  if (unknown.length) throw new Error(`There is no switch "${unknown.join('", "')}".`);
  return value as Switches;
}

export function switchesFor(request: Request): Switches {
  const header = request.headers.get(TEST_HEADER);
  return header ? { ...switches(), ...readSwitches(JSON.parse(header)) } : switches();
}

export function appliesTo(value: boolean | string[] | undefined, name: string) {
  return Array.isArray(value) ? value.includes(name) : Boolean(value);
}

/** Counts the use of a fault that ends by itself; an ended one is no fault any more. */
export function takeFault(fault: Fault | undefined): Fault | undefined {
  if (!fault || fault.times === 0) return undefined;
  if (fault.times !== undefined) fault.times -= 1;
  return fault;
}

export function refusal({ status = 500, retryAfter, error }: Fault) {
  const headers = retryAfter === undefined ? undefined : { "retry-after": String(retryAfter) };
  return Response.json({ error: error ?? `The test asked for ${status}.` }, { status, headers });
}

/** What a test wants of an address instead of its own answer. */
export async function answerInstead(path: string, { paths }: Switches): Promise<Response | undefined> {
  // Or no test could take it back.
  if (!paths || path === "/control") return undefined;
  const pattern = Object.keys(paths).find((key) => key.endsWith("*") && path.startsWith(key.slice(0, -1)));
  const wanted = paths[path] ?? paths[pattern ?? ""];
  const fault = takeFault(wanted);
  if (!wanted || !fault) return undefined;
  await sleep(fault.delay);
  if (fault.status || fault.error) return refusal(fault);
  return wanted.answer === undefined ? undefined : Response.json(wanted.answer);
}

export const sleep = (milliseconds = 0) =>
  milliseconds > 0 ? new Promise<void>((done) => setTimeout(done, milliseconds)) : undefined;
