import { createHash } from "node:crypto";
import { GoogleSignin } from "@react-native-google-signin/google-signin";
import { act } from "@testing-library/react-native";
import { openAuthSessionAsync } from "expo-web-browser";
import { PageType } from "@/core/currentPage/pageType";
import { observeEventBus } from "@/core/eventBus";
import { parseUrl } from "@/core/url";
import { useAuthentication } from "@/network/session/authentication";
import { authStorage } from "@/network/tokens/authStorage";
import { renderApp } from "@/testing/renderApp";
import { useSignInWithProvider } from "./useSignInWithProvider";

const sha256 = (text: string) => createHash("sha256").update(text);
jest.mock("expo-crypto", () => ({
  ...jest.requireActual("expo-crypto"),
  digestStringAsync: async (_: string, text: string) => sha256(text).digest("base64"),
}));
jest.mock("expo-web-browser");
const browser = jest.mocked(openAuthSessionAsync);

const accounts = [{ __typename: "GmailAccount", id: "7", primary: true, email: "ada@mail.example" }];
const user = { __typename: "User", id: "12", publicId: "p", tovoAccountUuid: "u", email: "ada@mail.example" };
const tokens = { __typename: "AuthPayload", accessToken: "access", refreshToken: "refresh", expiresIn: 60 };
const signedIn = { userErrors: [], authPayload: tokens, user: { ...user, accounts } };
const everySignIn = {
  CurrentUser: { currentUser: { ...user, displayName: "Ada" }, accounts },
  EnabledFlags: { enabledFlags: { features: [], experiments: [], sessionConsistentFeatures: "" } },
};

type SignIn = ReturnType<typeof useSignInWithProvider>;
const screen = {} as { signIn: SignIn; user: ReturnType<typeof useAuthentication> };
function Screen() {
  screen.signIn = useSignInWithProvider();
  screen.user = useAuthentication();
  return null;
}

const shownError = jest.fn();
observeEventBus(["global_error"], shownError);
const reported = jest.fn();
observeEventBus(["analytics_event"], reported);

async function signIn(provider: Parameters<SignIn>[0]["provider"], network: Record<string, unknown>) {
  const { requests } = await renderApp(<Screen />, { network: { ...everySignIn, ...network } });
  const result = await act(() =>
    screen.signIn({ provider, pageType: PageType.Others, updateCache: true, emailHint: "ada@mail.example" }),
  );
  return { result, sent: (name: string) => requests.find((request) => request.name === name)?.sent };
}

beforeEach(async () => {
  jest.clearAllMocks();
  await authStorage.clear();
});

describe("Google", () => {
  const picked = { type: "success", data: { serverAuthCode: "code", idToken: "id", user: { email: "" } } };
  const pick = jest.fn();
  beforeEach(() => {
    pick.mockResolvedValue(picked);
    Object.assign(GoogleSignin, {
      configure: jest.fn(),
      hasPlayServices: jest.fn(),
      signOut: jest.fn(),
      signIn: pick,
    });
  });

  test("a picked account signs the user in, and the app knows them", async () => {
    const { result, sent } = await signIn("google", {
      SignInWithGoogle: { signInWithGoogle: signedIn },
      PayUserStatus: { payUserStatus: null },
    });
    expect(result?.user?.id).toBe("12");
    expect(sent("SignInWithGoogle")).toEqual({ input: { authToken: "code", idToken: "id" } });
    expect(await authStorage.get("refreshToken")).toBe("refresh");
    expect([screen.user.userId.value, screen.user.isVerifiedUser.value]).toEqual(["12", true]);
    expect(shownError).not.toHaveBeenCalled();
  });

  test.each([
    ["the user backs out", {}, { type: "cancelled", data: null }, 0],
    ["the server refuses", { signInWithGoogle: { ...signedIn, userErrors: [{ message: "No" }] } }, picked, 1],
    ["the server gives no user", { signInWithGoogle: { ...signedIn, user: null } }, picked, 1],
    ["the request fails", new Error("down"), picked, 1],
  ])("nobody is signed in when %s", async (_, answer, choice, errors) => {
    pick.mockResolvedValue(choice);
    const { result } = await signIn("google", { SignInWithGoogle: answer });
    expect(result).toBeNull();
    expect(shownError).toHaveBeenCalledTimes(errors);
  });
});

describe("Microsoft", () => {
  const comeBack = (answer: (state: string) => string) =>
    browser.mockImplementation(async (url) => ({
      type: "success",
      url: `tovoapp://auth/outlook/#${answer(String(parseUrl(url).query.state))}`,
    }));

  test("the code goes to the server with the secret behind it", async () => {
    comeBack((state) => `code=a%21b&id_token=id&state=${state}`);
    const { result, sent } = await signIn("microsoft", {
      SignInWithMicrosoft: { signInWithMicrosoft: signedIn },
    });
    expect(result?.user?.id).toBe("12");
    const { input } = sent("SignInWithMicrosoft") as { input: Record<string, string> };
    expect(input).toMatchObject({ authToken: "a!b", idToken: "id", redirectUri: "tovoapp://auth/outlook/" });
    const { query } = parseUrl(browser.mock.calls[0]?.[0]);
    expect(query.code_challenge).toBe(sha256(input.codeChallengeVerifier ?? "").digest("base64url"));
  });

  test.each([
    ["the user refuses", (state: string) => `error=access_denied&state=${state}`, 0],
    ["there is no id token", (state: string) => `code=c&state=${state}`, 0],
    ["the answer belongs to another request", () => "code=c&id_token=id&state=other", 1],
  ])("the server is not asked when %s", async (_, answer, errors) => {
    comeBack(answer);
    const { result, sent } = await signIn("microsoft", {});
    expect(result).toBeNull();
    expect(sent("SignInWithMicrosoft")).toBeUndefined();
    expect(shownError).toHaveBeenCalledTimes(errors);
  });
});

describe("the wallet", () => {
  const initiated = {
    signInWithWebSessionInitiate: { authorizeUrl: "https://pay.example/auth", clientId: "app", scope: "a b" },
  };
  const completed = (webAuthPayload: object) => ({
    SignInWithWebSessionInitiate: initiated,
    SignInWithWebSessionComplete: { signInWithWebSessionComplete: { userErrors: [], webAuthPayload } },
  });
  const verified = completed({ __typename: "WebAuthVerified", authTokens: tokens });
  const comeBack = (answer: string) =>
    browser.mockImplementation(async (url) => ({
      type: "success",
      url: `tovoapp://auth/pay-web${answer.replace("STATE", String(parseUrl(url).query.state))}`,
    }));
  const exits = () =>
    reported.mock.calls
      .filter(([{ type }]) => type === "web_auth_session_completed")
      .map(([{ validSession, exitReason }]) => [validSession, exitReason]);

  test("a verified user is signed in", async () => {
    comeBack("?code=c&state=STATE");
    const { result, sent } = await signIn("tovo-pay", verified);
    expect(result?.user?.id).toBe("12");
    expect(await authStorage.get("accessToken")).toBe("access");
    expect(exits()).toEqual([[true, undefined]]);

    const { query } = parseUrl(browser.mock.calls[0]?.[0]);
    const { codeVerifier, redirectUri } = sent("SignInWithWebSessionComplete") as Record<string, string>;
    expect(query).toMatchObject({
      scope: "a b",
      redirect_uri: redirectUri,
      code_challenge: sha256(codeVerifier ?? "").digest("base64url"),
      email_hint: "ada@mail.example",
      osp_flow: "false",
      entry_point: "APP_BOOT",
    });
    expect(redirectUri).toBe("https://pay.example/auth/complete");
  });

  test("whoever can't be named afterwards stays the guest that they were", async () => {
    await authStorage.storeAuthTokens("guest", "guest-refresh");
    comeBack("?code=c&state=STATE");
    const { result } = await signIn("tovo-pay", { ...verified, CurrentUser: new TypeError("lost") });
    expect(result).toBeNull();
    expect(await authStorage.get("accessToken")).toBe("guest");
    expect(shownError).toHaveBeenCalledTimes(1);
  });

  test("an unverified user's address comes back without tokens", async () => {
    comeBack("?code=c&state=STATE");
    const payload = { __typename: "WebAuthUnverified", email: "new@mail.example" };
    const { result } = await signIn("tovo-pay", completed(payload));
    expect(result).toEqual({ userState: "unverified", email: "new@mail.example" });
    expect(await authStorage.get("accessToken")).toBeNull();
  });

  test.each([
    [
      "?user_state=unverified&email=a%2Bb@c.d&state=STATE",
      { userState: "unverified", email: "a+b@c.d" },
      "email_hint",
      0,
    ],
    ["?user_state=unverified&state=STATE", { userState: "unverified" }, "no_session", 0],
    ["", null, "error", 1],
    ["?code=c&state=other", null, "error", 1],
    ["?user_state=unverified&email=stranger@c.d", { userState: "unverified" }, "no_session", 0],
    ["?error=access_denied&state=STATE", null, "error", 1],
  ])("the page that comes back with '%s'", async (answer, outcome, exitReason, errors) => {
    comeBack(answer);
    const { result } = await signIn("tovo-pay", verified);
    expect(result).toEqual(outcome);
    expect(exits()).toEqual([[false, exitReason]]);
    expect(shownError).toHaveBeenCalledTimes(errors);
  });

  test("a closed page is no error", async () => {
    browser.mockResolvedValue({ type: "cancel" } as never);
    expect((await signIn("tovo-pay", verified)).result).toBeNull();
    expect(exits()).toEqual([[false, "cancelled"]]);
    expect(shownError).not.toHaveBeenCalled();
  });
});
