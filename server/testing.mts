// What the server's tests share: a server for each file, asked as the app and minis ask theirs.
import assert from "node:assert/strict";
import { after } from "node:test";
import { startServer } from "./app.mts";

interface Options {
  variables?: object;
  headers?: Record<string, string>;
  /** Default: the app's. */
  api?: "/graphql" | "/minis/graphql";
}

/** Runs a server as long as the tests of a file. */
export async function runServer() {
  const { url, close } = await startServer(0);
  after(close);

  /** Answers with the data; errors fail the test. */
  async function send(
    query: string,
    accessToken = "",
    { variables, headers, api = "/graphql" }: Options = {},
  ) {
    const response = await fetch(url + api, {
      method: "POST",
      headers: { "content-type": "application/json", authorization: `Bearer ${accessToken}`, ...headers },
      body: JSON.stringify({ query, variables }),
    });
    const { data, errors } = await response.json();
    assert.equal(errors, undefined);
    return data;
  }

  return {
    url,
    send,
    reset: () => fetch(`${url}/control`, { method: "POST", body: '{"reset": true}' }),

    /** Each gives an access token. */
    async signInAsGuest(): Promise<string> {
      const { signInAsGuest } = await send("mutation { signInAsGuest { authPayload { accessToken } } }");
      return signInAsGuest.authPayload.accessToken;
    },
    async signInAsShopper(): Promise<string> {
      const { signInWithGoogle } = await send(
        `mutation { signInWithGoogle(input: { idToken: "", authToken: "" }) { authPayload { accessToken } } }`,
      );
      return signInWithGoogle.authPayload.accessToken;
    },
  };
}
