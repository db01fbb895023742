import assert from "node:assert/strict";
import { createHash } from "node:crypto";
import { beforeEach, test } from "node:test";
import { buildSchema, graphql } from "graphql";
import { sampleAnswer } from "./sampleAnswers.mts";
import { runServer } from "./testing.mts";

const server = await runServer();
beforeEach(() => server.reset());

const APP = "http://localhost:8081";

async function send(query: string, accessToken = "", headers: Record<string, string> = {}, api = "/graphql") {
  const response = await fetch(server.url + api, {
    method: "POST",
    headers: {
      "content-type": "application/json",
      origin: APP,
      authorization: `Bearer ${accessToken}`,
      ...headers,
    },
    body: JSON.stringify({ query }),
  });
  const body = await response.json();
  return { status: response.status, headers: response.headers, data: body.data, errors: body.errors };
}

async function control(switches: object) {
  const response = await fetch(`${server.url}/control`, { method: "POST", body: JSON.stringify(switches) });
  return response.status;
}

const TOKENS = "authPayload { accessToken refreshToken } userErrors { message }";

async function signInAsGuest() {
  const { data } = await send(`mutation SignInAsGuest { signInAsGuest { ${TOKENS} } }`);
  return data.signInAsGuest.authPayload as { accessToken: string; refreshToken: string };
}

async function refresh(refreshToken: string) {
  const { data } = await send(
    `mutation { accessTokenRefresh(refreshToken: "${refreshToken}") { ${TOKENS} } }`,
  );
  return data.accessTokenRefresh;
}

async function currentUser(accessToken: string) {
  const { status, data } = await send("query CurrentUser { currentUser { id email } }", accessToken);
  return status === 200 ? data.currentUser : status;
}

test("an expired access token is refused until it is refreshed, and a refresh token serves twice", async () => {
  const guest = await signInAsGuest();
  const other = await signInAsGuest();
  const user = await currentUser(guest.accessToken);
  assert.notEqual(user.id, (await currentUser(other.accessToken)).id);

  await control({ expireAccessTokens: true });
  assert.equal(await currentUser(guest.accessToken), 401);
  for (const _ of ["app", "mini"]) {
    const { authPayload } = await refresh(guest.refreshToken);
    assert.deepEqual(await currentUser(authPayload.accessToken), user);
  }

  await control({ revokeRefreshTokens: true });
  const refused = await refresh(guest.refreshToken);
  assert.equal(refused.authPayload, null);
  assert.equal(refused.userErrors.length, 1);
});

test("signing out ends the session with its refreshed tokens, and its pushes, and no other", async () => {
  const guest = await signInAsGuest();
  const other = await signInAsGuest();
  const { authPayload } = await refresh(guest.refreshToken);
  const register = (token: string) =>
    `mutation { deviceRegister(pushToken: "${token}", deviceType: IOS) { userErrors { message } } }`;
  await send(register("guest's phone"), guest.accessToken);
  await send(register("other's phone"), other.accessToken);
  await send("mutation { userLogout { userErrors { message } } }", guest.accessToken);
  assert.equal(await currentUser(authPayload.accessToken), 401);
  assert.equal((await refresh(authPayload.refreshToken)).authPayload, null);
  assert.notEqual(await currentUser(other.accessToken), 401);
  const { devices } = await (await fetch(`${server.url}/control`)).json();
  assert.deepEqual(Object.keys(devices), ["other's phone"]);
});

async function signInByMail(accessToken: string) {
  const start = 'mutation { signInWithEmailInitiate(email: "Ada@mail.example") { completionToken } }';
  const { completionToken } = (await send(start, accessToken)).data.signInWithEmailInitiate;
  const { mails } = await (await fetch(`${server.url}/control`)).json();
  const { link } = mails[completionToken];
  assert.ok(link.startsWith(`${APP}/sign-in/email?token=`));
  const complete = (secret: string) =>
    send(
      `mutation { signInWithEmailComplete(input: {
        verificationToken: "${completionToken}", verificationSecret: "${secret}"
      }) { user { id email } ${TOKENS} } }`,
      accessToken,
    );
  assert.equal((await complete("wrong")).data.signInWithEmailComplete.user, null);
  return (await complete(link.split("token=")[1])).data.signInWithEmailComplete.user;
}

test("a mailed link makes the guest a user with an address, who is found again by it", async () => {
  const guest = await signInAsGuest();
  const { id } = await currentUser(guest.accessToken);
  assert.deepEqual(await signInByMail(guest.accessToken), { id, email: "ada@mail.example" });
  assert.equal((await signInByMail((await signInAsGuest()).accessToken)).id, id);
});

test("a deleted account is gone once its app has signed out, and its address begins anew", async () => {
  const guest = await signInAsGuest();
  const { id } = await signInByMail(guest.accessToken);
  const remove = async (rest: string) => {
    const { data } = await send(
      `mutation { answer: userDelete${rest} { userErrors { code } } }`,
      guest.accessToken,
    );
    return data.answer.userErrors.map(({ code }: { code: string }) => code);
  };
  assert.deepEqual(await remove("Initiate"), ["USER_HAS_PENDING_INSTALLMENTS"]);
  await control({ fields: { "PayUserInfo.hasInstallments": false } });
  assert.deepEqual(await remove("Initiate"), []);
  assert.deepEqual(await remove('Complete(code: "654321")'), ["INVALID_DELETION_CODE"]);
  assert.deepEqual(await remove('Complete(code: "123456")'), []);
  assert.deepEqual(await remove('Complete(code: "123456")'), ["USER_NOT_FOUND"]);
  assert.equal((await currentUser(guest.accessToken)).id, id);

  await send("mutation { userLogout { userErrors { message } } }", guest.accessToken);
  assert.equal(await currentUser(guest.accessToken), 401);
  assert.notEqual((await signInByMail((await signInAsGuest()).accessToken)).id, id);
});

test("the wallet's code works once, with its verifier", async () => {
  const { data } = await send("mutation { signInWithWebSessionInitiate { authorizeUrl clientId } }");
  const { authorizeUrl, clientId } = data.signInWithWebSessionInitiate;
  const redirectUri = `${authorizeUrl}/complete`;
  const authorize = async () => {
    const query = new URLSearchParams({
      client_id: clientId,
      redirect_uri: redirectUri,
      code_challenge: createHash("sha256").update("verifier").digest("base64url"),
      state: "a&b",
      email_hint: 'ada@mail.example"><script>',
    });
    const page = await (await fetch(`${authorizeUrl}?${query}`)).text();
    assert.ok(!page.includes("<script>"));
    const [, link = ""] = /href="([^"]+)"/.exec(page) ?? [];
    const address = link.replace(/&#(\d+);/g, (_, code) => String.fromCharCode(code));
    const answer = await fetch(server.url + address, { redirect: "manual" });
    const target = new URL(answer.headers.get("location") ?? "");
    assert.equal(target.origin + target.pathname, `${APP}/auth/pay-web`);
    assert.equal(target.searchParams.get("state"), "a&b");
    return target.searchParams.get("code");
  };
  const complete = async (code: string | null, verifier: string) => {
    const answer = await send(`mutation { signInWithWebSessionComplete(
      code: "${code}", codeVerifier: "${verifier}", redirectUri: "${redirectUri}"
    ) { webAuthPayload { __typename } } }`);
    return answer.data.signInWithWebSessionComplete.webAuthPayload?.__typename;
  };
  assert.equal(await complete(await authorize(), "another"), undefined);
  const code = await authorize();
  assert.equal(await complete(code, "verifier"), "WebAuthVerified");
  assert.equal(await complete(code, "verifier"), undefined);
});

test("a passkey signs its user in, each challenge once", async () => {
  const google = 'signInWithGoogle(input: { authToken: "a", idToken: "b" })';
  const { data } = await send(`mutation { ${google} { user { id } ${TOKENS} } }`);
  const { user, authPayload } = data.signInWithGoogle;
  const credentialFor = async (field: string) => {
    const answer = await send(`mutation { ${field} { options } }`, authPayload.accessToken);
    const { challenge } = answer.data[field].options;
    const clientDataJSON = Buffer.from(JSON.stringify({ challenge })).toString("base64url");
    return `credential: { id: "key", response: { clientDataJSON: "${clientDataJSON}" } }`;
  };
  const registration = await credentialFor("webauthnRegistrationInitiate");
  await send(
    `mutation { webauthnRegistrationComplete(${registration}) { userErrors { message } } }`,
    authPayload.accessToken,
  );

  const login = `mutation { webauthnLoginComplete(${await credentialFor("webauthnLoginInitiate")}) { user { id } } }`;
  assert.equal((await send(login)).data.webauthnLoginComplete.user.id, user.id);
  assert.equal((await send(login)).data.webauthnLoginComplete.user, null);
});

test("minis have an API of their own, with the app's sessions and global ids", async () => {
  const ask = (accessToken: string) =>
    send(
      `{ reze(id: "gid://corvane/Reze/70001") {
        isFollowing productsByIds(ids: ["gid://corvane/Product/100101", "gid://corvane/Product/100201"]) { id }
      } }`,
      accessToken,
      {},
      "/minis/graphql",
    );
  const { accessToken } = await signInAsGuest();
  assert.equal((await ask("")).status, 401);
  await send('mutation { rezeUnfollow(id: "1001") { reze { id } } }', accessToken);
  assert.deepEqual((await ask(accessToken)).data.reze, {
    isFollowing: false,
    // The other one is sold elsewhere.
    productsByIds: [{ id: "gid://corvane/Product/100101" }, null],
  });
});

test("faults come as asked and end by themselves", async () => {
  const query = "query Where { currentJurisdiction { countryCode isMemberOfEuropeanUnion } }";
  await control({ operations: { Where: { status: 503, times: 1 } } });
  assert.equal((await send(query)).status, 503);
  assert.equal((await send(query)).data.currentJurisdiction.countryCode, "US");

  const once = (switches: object) => send(query, "", { "x-tovo-test": JSON.stringify(switches) });
  assert.equal((await once({ operations: { "*": { error: "No" } } })).errors[0].message, "No");
  assert.deepEqual((await once({ unknownEnums: true, nullFields: true })).data.currentJurisdiction, {
    countryCode: "NEWER_THAN_THE_APP",
    isMemberOfEuropeanUnion: null,
  });
  assert.equal(await control({ operation: {} }), 400);
});

test("collectors answer each event, fail as asked, and tell what they got", async () => {
  const report = (path: string, body: object) =>
    fetch(server.url + path, { method: "POST", body: JSON.stringify(body) });
  const batch = await report("/unstable/produce_batch", { events: [{ type: "a" }, { type: "b" }] });
  assert.deepEqual(
    (await batch.json()).result.map((one: { status: number }) => one.status),
    [200, 200],
  );
  await control({ collectors: { status: 429, retryAfter: 2 } });
  const refused = await report("/v1/metrics", { resourceMetrics: [] });
  assert.deepEqual([refused.status, refused.headers.get("retry-after")], [429, "2"]);

  const received = await (await fetch(`${server.url}/control/received?path=/v1/metrics`)).json();
  assert.deepEqual(
    received.map((one: { body: unknown }) => one.body),
    [{ resourceMetrics: [] }],
  );
});

test("a browser may send any header, and read the request's id", async () => {
  const preflight = await fetch(`${server.url}/graphql`, {
    method: "OPTIONS",
    headers: {
      origin: APP,
      "access-control-request-method": "POST",
      "access-control-request-headers": "x-features,x-new",
    },
  });
  assert.equal(preflight.headers.get("access-control-allow-headers"), "x-features,x-new");
  const { headers } = await send("query { appVersionUpgrade { required } }");
  assert.ok(headers.get("x-request-id"));
  assert.match(headers.get("access-control-expose-headers") ?? "", /x-request-id/);
});

test("fields that nobody answers get the same samples in every run, others for other arguments", async () => {
  const schema = buildSchema(`
    type Query { shelf(page: Int): Shelf }
    type Shelf { title: String! cards: [Card!]! userErrors: [Shelf!]! }
    union Card = Product | Note
    type Product { id: ID! price: Money }
    type Money { amount: String }
    type Note { text: String }
  `);
  const ask = (page: number) =>
    graphql({
      schema,
      source: `{ shelf(page: ${page}) { title userErrors { title }
        cards { __typename ... on Product { id price { amount } } ... on Note { text } } } }`,
      fieldResolver: (parent, args, _, info) => parent?.[info.fieldName] ?? sampleAnswer(parent, args, info),
    });
  const first = await ask(1);
  assert.equal(first.errors, undefined);
  assert.deepEqual(await ask(1), first);
  assert.notDeepEqual(await ask(2), first);
  assert.match(JSON.stringify(first), /"userErrors":\[\]/);
});

test("pictures are drawn at the width asked for", async () => {
  const picture = await fetch(`${server.url}/cdn/saltgrass-row-logo?width=96`);
  assert.equal(picture.headers.get("content-type"), "image/svg+xml");
  assert.match(await picture.text(), /width="96" height="96"/);
  assert.equal((await fetch(`${server.url}/cdn/nothing`)).status, 404);
  assert.equal((await fetch(`${server.url}/cdn/..%2Fcatalogue.mts`)).status, 404);
});

test("only the app on this machine gets other sites' pages", async () => {
  const ask = async (origin?: string) => {
    const page = `${server.url}/page?url=${encodeURIComponent(`${server.url}/pages/return-policy`)}`;
    return (await fetch(page, { headers: origin ? { origin } : {} })).status;
  };
  assert.deepEqual(
    [await ask("http://localhost:8081"), await ask("https://evil.example"), await ask()],
    [200, 403, 403],
  );
});

test("a film is sent in the parts asked for", async () => {
  const film = `${server.url}/cdn/lookbook-1.mp4`;
  const whole = Buffer.from(await (await fetch(film)).arrayBuffer());
  const { length } = whole;
  for (const [range, start, end] of [
    ["bytes=0-1", 0, 2],
    ["bytes=100-", 100, length],
    [`bytes=${length - 5}-${length + 99}`, length - 5, length],
    ["bytes=-7", length - 7, length],
  ] as const) {
    const part = await fetch(film, { headers: { range } });
    assert.equal(part.status, 206);
    assert.equal(part.headers.get("content-range"), `bytes ${start}-${end - 1}/${length}`);
    assert.deepEqual(Buffer.from(await part.arrayBuffer()), whole.subarray(start, end));
  }
  assert.equal((await fetch(film, { headers: { range: `bytes=${length}-` } })).status, 416);
});

test("an address answers as a test wants, and then by itself again", async () => {
  const policy = "/pages/return-policy";
  const headers = { origin: "http://localhost:8081" };
  const ask = async (path: string) => (await fetch(server.url + path, { headers })).status;
  const fault = { status: 503, times: 2 };
  await control({ paths: { [policy]: fault, "/partner/*": { answer: { id: 7 } } } });
  assert.equal(await ask(policy), 503);
  // Read through the server, it is the same address.
  assert.equal(await ask(`/page?url=${encodeURIComponent(server.url + policy)}`), 503);
  assert.equal(await ask(policy), 200);
  assert.deepEqual(await (await fetch(`${server.url}/partner/items`)).json(), { id: 7 });
  await control({ paths: null });
  assert.equal(await ask("/partner/items"), 404);
});

test("only another version of the app is asked to upgrade, and a withdrawn one must", async () => {
  const advice = async (headers: Record<string, string>) => {
    const { data } = await send("{ appVersionUpgrade { required recommended } }", "", headers);
    return data.appVersionUpgrade;
  };
  assert.deepEqual(await advice({}), { required: false, recommended: false });
  assert.deepEqual(await advice({ "x-app-version": "2.165.3" }), { required: false, recommended: true });
  assert.deepEqual(await advice({ "x-app-version": "2.0.0" }), { required: true, recommended: false });
});
