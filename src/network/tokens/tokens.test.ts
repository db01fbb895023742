import { gql } from "@apollo/client";
import { sleep } from "@/core/lib/sleep";
import { buildApolloClient } from "@/network/client/buildApolloClient";
import { appBootPriorityLink } from "@/network/links/appBootPriorityLink";
import { secureStore } from "@/platform/secureStore";
import { type Answers, fakeNetwork, type SentRequest } from "@/testing/fakeNetwork";
import { authStorage } from "./authStorage";
import { InvalidRefreshTokenError } from "./errors";
import { issueTokens } from "./refreshAccessToken";
import { onSignOutSignal } from "./signOutSignal";

appBootPriorityLink.ungateImmediately();
const signedOut = jest.fn();
onSignOutSignal(signedOut);

beforeEach(async () => {
  signedOut.mockClear();
  await authStorage.storeAuthTokens("old", "refresh-old", 3600);
});

const refused = () => Response.json({ errors: [{ message: "Expired" }] }, { status: 401 });
const newTokens = {
  accessTokenRefresh: {
    authPayload: { accessToken: "new", refreshToken: "refresh-new", expiresIn: 3600 },
    userErrors: [],
  },
};
const revoked = { accessTokenRefresh: { authPayload: null, userErrors: [{ message: "Revoked" }] } };

let requests: SentRequest[];
const sentTimes = (name: string) => requests.filter((request) => request.name === name).length;

/** Asks for so many users at once, from a server that knows the user by the access token "new" alone. */
async function askForUsers(count: number, answers: Answers) {
  requests = fakeNetwork({
    CurrentUser: async ({ id }: { id?: number }) => {
      const isKnown = requests.at(-1)?.headers.get("authorization") === "Bearer new";
      await sleep(Number(id) % 20);
      return isKnown ? { user: { __typename: "User", id } } : refused();
    },
    ...answers,
  });
  const client = buildApolloClient();
  const query = gql`query CurrentUser($id: ID) { user(id: $id) { id } }`;
  return Promise.allSettled(
    Array.from({ length: count }, (_, id) =>
      client.query({ query, variables: { id }, fetchPolicy: "no-cache" }),
    ),
  );
}

const reasons = (outcomes: PromiseSettledResult<unknown>[]) =>
  outcomes.map((outcome) => outcome.status === "rejected" && outcome.reason);

test("an expired access token with 100 requests in flight causes one refresh and no failed request", async () => {
  const outcomes = await askForUsers(100, { RefreshAccessToken: newTokens });
  expect(outcomes.filter(({ status }) => status === "fulfilled")).toHaveLength(100);
  expect(sentTimes("RefreshAccessToken")).toBe(1);
  expect(sentTimes("CurrentUser")).toBe(200);
  expect(await authStorage.get("refreshToken")).toBe("refresh-new");
});

test("a revoked refresh token signs the user out once", async () => {
  const outcomes = await askForUsers(30, { RefreshAccessToken: revoked });
  for (const reason of reasons(outcomes)) expect(reason).toBeInstanceOf(InvalidRefreshTokenError);
  expect(signedOut).toHaveBeenCalledTimes(1);
  expect(await authStorage.get("accessToken")).toBeNull();
  expect(await authStorage.get("refreshToken")).toBeNull();
});

test("a refresh that fails on the way leaves the session as it is", async () => {
  const offline = () => {
    throw new TypeError("Network request failed");
  };
  const outcomes = await askForUsers(2, { RefreshAccessToken: offline });
  expect(reasons(outcomes)).toEqual([expect.any(TypeError), expect.any(TypeError)]);
  expect(signedOut).not.toHaveBeenCalled();
  expect(await authStorage.get("refreshToken")).toBe("refresh-old");
});

test.each([
  ["a refused", revoked],
  [
    "an accepted",
    { accessTokenRefresh: { authPayload: { accessToken: "guest", refreshToken: "guest", expiresIn: 1 } } },
  ],
])("a sign-in during %s refresh counts", async (_, answer) => {
  const [outcome] = await askForUsers(1, {
    RefreshAccessToken: async () => {
      await authStorage.storeAuthTokens("new", "refresh-new", 3600);
      return answer;
    },
  });
  expect(outcome?.status).toBe("fulfilled");
  expect(signedOut).not.toHaveBeenCalled();
  expect(await authStorage.get("refreshToken")).toBe("refresh-new");
});

test.each([
  ["the expired access token", false],
  ["the refresh token", true],
])("a refresh refused with 401 for %s", async (_, isRevoked) => {
  const [outcome] = await askForUsers(1, {
    RefreshAccessToken: () =>
      isRevoked || requests.at(-1)?.headers.has("authorization") ? refused() : newTokens,
  });
  expect(sentTimes("RefreshAccessToken")).toBe(2);
  expect(signedOut).toHaveBeenCalledTimes(isRevoked ? 1 : 0);
  expect(outcome?.status).toBe(isRevoked ? "rejected" : "fulfilled");
  expect(await authStorage.get("refreshToken")).toBe(isRevoked ? null : "refresh-new");
});

test("a damaged access token is renewed like an expired one", async () => {
  await authStorage.set("accessToken", "old\u0000é");
  const [outcome] = await askForUsers(1, { RefreshAccessToken: newTokens });
  expect(outcome?.status).toBe("fulfilled");
});

test("a token that the phone cannot read now is there later", async () => {
  await secureStore.setItem("outlookAccessTokens", "{}");
  jest.spyOn(secureStore, "getItem").mockRejectedValueOnce(new Error("locked"));
  await expect(authStorage.get("outlookAccessTokens")).rejects.toThrow("locked");
  expect(await authStorage.get("outlookAccessTokens")).toBe("{}");
});

test("a server that refuses fresh tokens too is not asked for ever", async () => {
  const [outcome] = await askForUsers(1, { CurrentUser: refused, RefreshAccessToken: newTokens });
  expect(outcome).toMatchObject({ status: "rejected", reason: { statusCode: 401 } });
  expect(sentTimes("CurrentUser")).toBe(3);
});

test.each([
  ["is renewed", { RefreshAccessToken: newTokens }, { accessToken: "new", refreshToken: "refresh-new" }],
  ["is refused with the session's token", { RefreshAccessToken: revoked }, "InvalidRefreshTokenError"],
  ["can't be reached", {}, "TypeError"],
])("a pair for another client %s, and the app keeps its own", async (_, answers, expected) => {
  fakeNetwork(answers);
  const outcome = await issueTokens(buildApolloClient()).catch(({ name }: Error) => name);
  expect(outcome).toEqual(expected);
  expect(await authStorage.get("refreshToken")).toBe("refresh-old");
});

test("a pair for another client belongs to whoever has signed in meanwhile", async () => {
  fakeNetwork({
    async RefreshAccessToken({ refreshToken }: { refreshToken?: string }) {
      if (refreshToken === "refresh-next") return newTokens;
      await authStorage.storeAuthTokens("next", "refresh-next");
      return revoked;
    },
  });
  expect(await issueTokens(buildApolloClient())).toMatchObject({ accessToken: "new" });
});
