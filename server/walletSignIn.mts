// The wallet's sign-in in a browser window: an authorisation code with PKCE.
import { createHash, randomUUID } from "node:crypto";
import { runState } from "./state.mts";

export type Client = {
  /** Where the window goes back to: the app's own scheme, or the web app. */
  returnTo: string;
};

export type Grant = { email: string; isVerified: boolean; challenge: string; redirectUri: string };

export const clients = runState("walletClients", () => new Map<string, Client>());
const grants = runState("walletGrants", () => new Map<string, Grant>());

const RETURN_PATH = "auth/pay-web";

export function createClient(appOrigin: string | null) {
  const id = randomUUID();
  clients().set(id, { returnTo: appOrigin ? `${appOrigin}/${RETURN_PATH}` : `tovoapp://${RETURN_PATH}` });
  return id;
}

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
