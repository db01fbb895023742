// What a sign-in in a browser window gives the app: an authorisation code with PKCE.
import { createHash, randomUUID } from "node:crypto";
import { runState } from "./state.mts";

type Grant = { email: string; isVerified: boolean; challenge: string; redirectUri: string };

const grants = runState("authorizationCodes", () => new Map<string, Grant>());

export function grantCode(grant: Grant) {
  const code = randomUUID();
  grants().set(code, grant);
  return code;
}

/** A code works once, and only for the app that asked for it. */
export function redeemCode(code: string, verifier: string, redirectUri: string): Grant | undefined {
  const grant = grants().get(code);
  grants().delete(code);
  const challenge = createHash("sha256").update(verifier).digest("base64url");
  return grant?.challenge === challenge && grant.redirectUri === redirectUri ? grant : undefined;
}
