import type { googleSignIn as phones } from "./index.ts";

export type { GoogleUser } from "./index.ts";

/** A sample account, which the local server knows. */
export const googleSignIn: typeof phones = async () => ({
  serverAuthCode: "sample",
  idToken: "sample",
  email: "maya.lindqvist@gmail.example",
});
