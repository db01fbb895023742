import type * as phones from "./index.ts";

export type { GoogleUser } from "./index.ts";

/** A sample account, which the local server knows. */
export const googleSignIn: typeof phones.googleSignIn = async () => ({
  serverAuthCode: "sample",
  idToken: "sample",
  email: "maya.lindqvist@gmail.example",
});

export const getGmailAccessToken: typeof phones.getGmailAccessToken = async () => "sample";

export const googleSignOut: typeof phones.googleSignOut = async () => undefined;
