// By which a mini's own server knows who uses it.
import { randomUUID } from "node:crypto";
import type { User } from "../sessions.mts";
import { runState } from "../state.mts";

const given = runState("miniUserTokens", () => new Map<string, { user: User; expires: number }>());
const HOUR = 3_600_000;

export function giveUserToken(user: User) {
  const token = `mini-user-${randomUUID()}`;
  const expires = Date.now() + HOUR;
  given().set(token, { user, expires });
  return { token, expiresAt: new Date(expires).toISOString() };
}

export function userOfToken(token: string | null) {
  const found = given().get(token ?? "");
  return found && found.expires > Date.now() ? found.user : undefined;
}
