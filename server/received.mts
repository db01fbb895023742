import { runState } from "./state.mts";

/** One request as `GET /control/received` tells it. */
export type Received = {
  at: number;
  path: string;
  operation?: string;
  variables?: unknown;
  headers: Record<string, string>;
  body?: unknown;
  /** The status that a test had a collector answer with, instead of taking what came. */
  refused?: number;
};

const LIMIT = 5000;

export const received = runState("received", (): Received[] => []);

export function remember(request: Request, what: Omit<Received, "at" | "path" | "headers">) {
  const list = received();
  list.push({
    at: Date.now(),
    path: new URL(request.url).pathname,
    headers: Object.fromEntries(request.headers),
    ...what,
  });
  if (list.length > LIMIT) list.splice(0, list.length - LIMIT);
}
