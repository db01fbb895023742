import { openAuthSessionAsync } from "expo-web-browser";
import { parseQuery, parseUrl } from "@/core/url";
import { fakeNetwork } from "@/testing/fakeNetwork";
import { getOutlookAccessToken, signInWithMicrosoftAndGetAccessToken } from "./outlookAccessToken";
import { outlookAccessTokens, outlookRefreshTokens, storeOutlookTokenExpiry } from "./tokenStore";

jest.mock("expo-crypto", () => ({
  ...jest.requireActual("expo-crypto"),
  digestStringAsync: async () => "x",
}));
jest.mock("expo-web-browser");
jest.mocked(openAuthSessionAsync).mockImplementation(async (url) => ({
  type: "success",
  url: `tovoapp://auth/outlook/?code=c&state=${parseUrl(url).query.state}`,
}));

const TOKEN = "/common/oauth2/v2.0/token";
const formOf = ({ sent }: { sent: Record<string, unknown> }) => parseQuery(String(sent.text));

async function keep(email: string, minutesLeft: number) {
  await outlookAccessTokens.set(email, "old");
  await outlookRefreshTokens.set(email, "refresh");
  await storeOutlookTokenExpiry(email, minutesLeft * 60);
}

test("signing in keeps the tokens of the right mailbox, and of no other", async () => {
  const answer = { access_token: "new", refresh_token: "next", expires_in: 3600 };
  const [request] = fakeNetwork({ [TOKEN]: answer, "/v1.0/me": { mail: "ada@mail.example" } });
  expect(request).toBeUndefined();
  await expect(signInWithMicrosoftAndGetAccessToken("Ada@mail.example")).rejects.toThrow("wrong email");
  expect(await getOutlookAccessToken("Ada@mail.example")).toBeNull();

  expect(await signInWithMicrosoftAndGetAccessToken("ada@mail.example")).toBe("new");
  expect(await getOutlookAccessToken("ada@mail.example")).toBe("new");
});

test("a token is refreshed shortly before it ends", async () => {
  const requests = fakeNetwork({ [TOKEN]: { access_token: "new", refresh_token: "next", expires_in: 3600 } });
  await keep("a@b.c", 6);
  expect(await getOutlookAccessToken("a@b.c")).toBe("old");
  await keep("a@b.c", 4);
  expect(await getOutlookAccessToken("a@b.c")).toBe("new");
  expect(requests.map(formOf)).toMatchObject([{ grant_type: "refresh_token", refresh_token: "refresh" }]);
  expect(await outlookRefreshTokens.get("a@b.c")).toBe("next");
});

test.each([
  [
    "leaves out the refresh token, which stays good",
    { access_token: "new", expires_in: 60 },
    "new",
    "refresh",
  ],
  ["refuses, and the user has to sign in", { error: "invalid_grant" }, null, ""],
])("a refresh that %s", async (_, answer, accessToken, refreshToken) => {
  fakeNetwork({ [TOKEN]: answer });
  await keep("a@b.c", -1);
  expect(await getOutlookAccessToken("a@b.c")).toBe(accessToken);
  expect(await outlookRefreshTokens.get("a@b.c")).toBe(refreshToken);
});

test("two mailboxes that are stored at the same moment both stay", async () => {
  await Promise.all([keep("one@b.c", 60), keep("two@b.c", 60)]);
  expect(await Promise.all([getOutlookAccessToken("one@b.c"), getOutlookAccessToken("two@b.c")])).toEqual([
    "old",
    "old",
  ]);
});
