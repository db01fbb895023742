import { act } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { EmailVerificationState } from "@/network/signIn/useHandleEmailVerificationLink";
import { authStorage } from "@/network/tokens/authStorage";
import { renderApp } from "@/testing/renderApp";
import { useEmailVerification } from "./useEmailVerification";

function Verifier() {
  useEmailVerification();
  return null;
}

const user = {
  __typename: "User",
  id: "7",
  publicId: "public-7",
  tovoAccountUuid: null,
  email: "ada@mail.example",
  displayName: null,
  accounts: [],
};
const authPayload = {
  __typename: "AuthPayload",
  accessToken: "new",
  refreshToken: "new-refresh",
  expiresIn: 3600,
};

test.each([
  ["signs the user in", { authPayload, user, userErrors: [] }, true],
  ["fails", { authPayload: null, user: null, userErrors: [{ message: "Too old", field: null }] }, false],
])("the link of a sign-in mail %s, and the next one works again", async (_case, answer, isSignedIn) => {
  const verified = jest.fn();
  const stop = observeEventBus(["email_verified"], verified);
  await authStorage.set("basicAccountSignupToken", "signup");
  await renderApp(<Verifier />, {
    network: {
      SignInWithEmailComplete: { signInWithEmailComplete: answer },
      EnabledFlags: { enabledFlags: { features: [], experiments: [], sessionConsistentFeatures: "" } },
    },
  });
  const token = sharedSlot("emailVerificationToken", undefined);
  EmailVerificationState.verificationInProcess = true;
  await act(async () => {
    token.value = "secret";
  });
  expect(token.value).toBeUndefined();
  expect(EmailVerificationState.verificationInProcess).toBe(false);
  expect(verified).toHaveBeenCalledTimes(isSignedIn ? 1 : 0);
  const told = sharedSlot("toastDescription", null).value?.text;
  expect(told).toEqual(isSignedIn ? undefined : expect.stringContaining("new one"));
  stop();
});
