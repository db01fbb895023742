import { act, waitFor } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import * as onboarding from "@/core/onboardingState";
import { sharedSlot } from "@/core/state/sharedState";
import { useEmailVerification } from "@/features/onboarding/useEmailVerification";
import { useAuthentication } from "@/network/session/authentication";
import { authStorage } from "@/network/tokens/authStorage";
import { recentReports } from "@/platform/crashReporter/index.web";
import { renderApp } from "@/testing/renderApp";
import { isEmailLink, isEmailVerificationLink } from "./emailLinks";
import { useCompleteEmailSignIn } from "./useCompleteEmailSignIn";
import { useEmailSignIn } from "./useEmailSignIn";
import { useHandleEmailVerificationLink } from "./useHandleEmailVerificationLink";

const accounts = [{ __typename: "BasicAccount", id: "7", primary: true, email: "ada@mail.example" }];
const user = { __typename: "User", id: "12", publicId: "p", tovoAccountUuid: "u", email: "ada@mail.example" };
const authPayload = {
  __typename: "AuthPayload",
  accessToken: "access",
  refreshToken: "refresh",
  expiresIn: 60,
};
const complete = { userErrors: [], authPayload, user: { ...user, accounts } };

const screen = {} as {
  signIn: ReturnType<typeof useEmailSignIn>["signIn"];
  verify: ReturnType<typeof useCompleteEmailSignIn>["verify"];
  openLink: ReturnType<typeof useHandleEmailVerificationLink>;
  user: ReturnType<typeof useAuthentication>;
};
function Screen() {
  screen.signIn = useEmailSignIn().signIn;
  screen.verify = useCompleteEmailSignIn().verify;
  screen.openLink = useHandleEmailVerificationLink();
  screen.user = useAuthentication();
  return null;
}

function Waiting() {
  useEmailVerification();
  return <Screen />;
}

const reported = jest.fn();
observeEventBus(["analytics_event"], reported);
const toast = sharedSlot("toastDescription", null);
const signupToken = () => authStorage.get("basicAccountSignupToken");

beforeEach(async () => {
  jest.clearAllMocks();
  recentReports.length = 0;
  await authStorage.clear();
});

test("asking for a mail keeps its completion token, and only that", async () => {
  const answers = [
    { completionToken: "t", userErrors: [{ message: "too_many_alias_email_sign_ups" }] },
    { completionToken: null, userErrors: [] },
    { completionToken: "t", userErrors: [] },
  ];
  await renderApp(<Screen />, {
    network: { SignInWithEmailInitiate: () => ({ signInWithEmailInitiate: answers.shift() }) },
  });
  const ask = () => act(() => screen.signIn("ada@mail.example").catch(({ message }) => message));
  expect(await ask()).toBe("too_many_alias_email_sign_ups");
  expect(await ask()).toMatch(/without completion token/);
  expect(await signupToken()).toBeNull();
  await ask();
  expect(await signupToken()).toBe("t");
});

test.each([
  ["NO_SIGNUP_SECRET_PROVIDED", "", "t", complete, "event"],
  ["NO_SIGNUP_TOKEN_FOUND", "secret", "", complete, "event"],
  ["USER_ERROR", "secret", "t", { ...complete, userErrors: [{ message: "Too old" }] }, "event"],
  ["NO_AUTH_PAYLOAD", "secret", "t", { ...complete, authPayload: null }, "warning"],
  ["NO_USER_RETURNED", "secret", "t", { ...complete, user: null }, "warning"],
  ["SERVER_ERROR", "secret", "t", new Error("down"), "warning"],
])("a link that fails with %s signs nobody in", async (reason, secret, token, answer, report) => {
  if (token) await authStorage.set("basicAccountSignupToken", token);
  await renderApp(<Screen />, {
    network: {
      SignInWithEmailComplete: answer instanceof Error ? answer : { signInWithEmailComplete: answer },
    },
  });
  const error = await act(() => screen.verify(secret).catch((error) => error));
  expect(error).toMatchObject({ reason, message: expect.stringMatching(/^Email Confirmation Error: ./) });
  expect(await authStorage.get("accessToken")).toBeNull();
  expect((await signupToken()) ?? "").toBe(token);
  expect(recentReports).toHaveLength(report === "warning" ? 1 : 0);
  const value = reported.mock.calls[0]?.[0].interactionValue;
  if (report === "event") expect(JSON.parse(value)).toMatchObject({ reason });
});

test("an opened link signs in who waits for it, and a failed one does not block the next", async () => {
  jest.spyOn(onboarding, "isSmartOnboarding").mockReturnValue(true);
  const sent: unknown[] = [];
  await renderApp(<Waiting />, {
    network: {
      SignInWithEmailComplete: ({ input }: { input?: unknown }) => {
        sent.push(input);
        const userErrors = sent.length === 1 ? [{ message: "Too old" }] : [];
        return { signInWithEmailComplete: { ...complete, userErrors } };
      },
      CurrentUser: { currentUser: { ...user, displayName: null }, accounts },
      EnabledFlags: { enabledFlags: { features: [], experiments: [], sessionConsistentFeatures: "" } },
    },
  });
  await authStorage.set("basicAccountSignupToken", "t");
  const open = (token: string) => act(() => screen.openLink({ token }));

  await open("");
  await Promise.all([open("old"), open("ignored")]);
  await waitFor(() => expect(toast.value?.type).toBe("error"));
  await open("new");
  await waitFor(() => expect(screen.user.isVerifiedUser.value).toBe(true));
  expect(sent).toEqual([
    { verificationToken: "t", verificationSecret: "old" },
    { verificationToken: "t", verificationSecret: "new" },
  ]);
  expect(await signupToken()).toBeNull();

  // Who has a verified address already needs no link.
  await open("another");
  expect(sharedSlot("emailVerificationToken", undefined).value).toBeUndefined();
});

test("a link that nobody waits for is reported", async () => {
  jest.spyOn(onboarding, "isSmartOnboarding").mockReturnValue(false);
  await renderApp(<Screen />);
  await act(() => screen.openLink({ token: "t" }));
  expect(sharedSlot("emailVerificationToken", undefined).value).toBeUndefined();
  expect(recentReports).toHaveLength(1);
});

test("mail links", () => {
  const links = [
    "sign-in/email?token=abc",
    "sign-in/email?token=",
    "sign-in/email",
    "https://tovo.example/sign-in/email?token=abc",
    "",
  ];
  expect(links.map(isEmailVerificationLink)).toEqual([true, false, false, false, false]);
  const urls = ["HTTPS://LINKS.TOVO.EXAMPLE/x", "https://tovo.example/links.tovo.example", undefined];
  expect(urls.map(isEmailLink)).toEqual([true, false, false]);
});
