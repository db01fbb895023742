/*
 * Plays the first steps of a new user against a running server: claiming an order by code, telling
 * preferences and naming an e-mail address. The tests share the server, but each signs in guests
 * of its own through `guest`, so they don't see each other's orders or preferences.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { runServer } from "./testing.mts";

const server = await runServer();

/**
 * Each call signs in another guest. The function that it gives keeps that guest's token, so two of
 * them act as two users.
 */
async function guest() {
  const accessToken = await server.signInAsGuest();
  return (query: string) => server.send(query, accessToken);
}

/**
 * Takes the first `value` attribute in the page's HTML. Without one it gives an empty text, and
 * the test fails later, at the order.
 */
async function codeOf(store: string) {
  const page = await (await fetch(`${server.url}/shops/${store}/status`)).text();
  return /value="([^"]+)"/.exec(page)?.[1] ?? "";
}

const take = (code: string) =>
  `mutation { corvaneBuyerTokenProcessor(token: "${code}") { order { id } userErrors { message } } }`;

test("the code of a status page gives its order to the user, once, and tells their address", async () => {
  const send = await guest();
  const code = await codeOf("saltgrass-row");
  // The same code is sent twice, in turn, and both answers must name the same order.
  const orders = [await send(take(code)), await send(take(code))].map(
    ({ corvaneBuyerTokenProcessor }) => corvaneBuyerTokenProcessor.order,
  );
  const { filteredOrders, currentUser } = await send(
    "{ filteredOrders(first: 9) { nodes { id } } currentUser { userStatus { email } } }",
  );
  // The list is spread twice to match the two answers. This holds only if it has exactly one
  // order: a second one would make four entries against two.
  assert.deepEqual(orders, [...filteredOrders.nodes, ...filteredOrders.nodes]);
  assert.match(currentUser.userStatus.email, /@/);

  // An unknown code isn't an error of the whole request: the order is null and the reason stands
  // in `userErrors`.
  const { corvaneBuyerTokenProcessor: refused } = await send(take("AS-0123456789012345678901"));
  assert.deepEqual([refused.order, refused.userErrors.length], [null, 1]);
});

test("what a user shops for is known of them, and can be taken back", async () => {
  const send = await guest();
  const set = (preferences: string) =>
    send(`mutation { shoppingPreferencesSet(genderPreferences: ${preferences}) { userErrors { message } } }`);
  const known = async () =>
    (await send("{ buyerProfiles { relation attributes { key values { value } } } }")).buyerProfiles;
  await set("[FEMALE, NEUTRAL]");
  assert.deepEqual(await known(), [
    {
      relation: "SELF",
      attributes: [{ key: "GENDER", values: [{ value: "FEMALE" }, { value: "NEUTRAL" }] }],
    },
  ]);
  // An empty list takes the attribute away, but the profile itself stays, so there is still a
  // first entry to look at.
  await set("[]");
  assert.deepEqual((await known())[0].attributes, []);
});

test("an address that a guest only names stays free for its owner", async () => {
  const email = "ada@mail.example";
  const update = (address: string) =>
    `mutation { guestUserAccountEmailUpdate(email: "${address}") { userErrors { code } } }`;
  const send = await guest();
  await send(update(email));
  const known = "{ currentUser { id email userStatus { email } } accounts { __typename } }";
  // The named address shows up only in `userStatus`. The user's own `email` stays null, and the
  // account counts as unverified.
  const { currentUser, accounts } = await send(known);
  assert.deepEqual(
    [currentUser.email, currentUser.userStatus.email, accounts],
    [null, email, [{ __typename: "UnverifiedAccount" }]],
  );
  const { guestUserAccountEmailUpdate: refused } = await send(update("ada"));
  assert.deepEqual(refused.userErrors, [{ code: "INVALID_EMAIL" }]);

  // Whoever shows that it is theirs doesn't become that guest.
  const owner = await guest();
  // A token has three parts with dots between them. Only the middle one, the claims as base64url
  // JSON, is filled here.
  const claims = Buffer.from(JSON.stringify({ email })).toString("base64url");
  const signIn = `mutation { signInWithGoogle(input: { idToken: ".${claims}.", authToken: "" }) { user { id } } }`;
  const { signInWithGoogle } = await owner(signIn);
  assert.notEqual(signInWithGoogle.user.id, currentUser.id);
});
