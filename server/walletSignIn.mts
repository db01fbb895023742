// The apps that may ask for the wallet's sign-in.
import { randomUUID } from "node:crypto";
import { runState } from "./state.mts";

export type Client = {
  /** Where the window goes back to: the app's own scheme, or the web app. */
  returnTo: string;
};

export const clients = runState("walletClients", () => new Map<string, Client>());

const RETURN_PATH = "auth/pay-web";

export function createClient(appOrigin: string | null) {
  const id = randomUUID();
  clients().set(id, { returnTo: appOrigin ? `${appOrigin}/${RETURN_PATH}` : `tovoapp://${RETURN_PATH}` });
  return id;
}
