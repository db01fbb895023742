import { waitFor } from "@testing-library/react-native";
import { openAuthSessionAsync } from "expo-web-browser";
import type { ComponentType } from "react";
import * as keychain from "react-native-keychain";
import * as phone from "react-native-passkeys";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { parseUrl } from "@/core/url";
import { clipboard } from "@/platform/clipboard";
import { renderApp } from "@/testing/renderApp";
import { getHasWebSignInBeenSkipped, setHasWebSignInBeenSkipped } from "../flow/smartOnboardingState";
import type { StepComponentProps } from "../flow/step";
import { emailProviderOf } from "./emailProvider";
import { PasskeysBrandUpliftStep, PasskeysStep } from "./PasskeysStep";
import { WebSignInStep } from "./WebSignInStep";

jest.mock("expo-crypto", () => ({
  ...jest.requireActual("expo-crypto"),
  digestStringAsync: async () => "x",
}));
jest.mock("expo-web-browser");
const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);

const accounts = [{ __typename: "BasicAccount", id: "7", primary: true, email: "ada@mail.example" }];
const ada = { __typename: "User", id: "12", publicId: "p", tovoAccountUuid: "u", email: "ada@mail.example" };
const tokens = { __typename: "AuthPayload", accessToken: "access", refreshToken: "refresh", expiresIn: 60 };
const known = {
  CurrentUser: { currentUser: { ...ada, displayName: "Ada" }, accounts },
  EnabledFlags: { enabledFlags: { features: [], experiments: [], sessionConsistentFeatures: "" } },
};

/** Runs a step to its end, and gives its only completion. */
async function run(Step: ComponentType<StepComponentProps>, network: object) {
  const onCompleteStep = jest.fn();
  const nothing = () => undefined;
  const { requests } = await renderApp(
    <Step
      onCompleteStep={onCompleteStep}
      onStepReady={nothing}
      navigateTo={nothing}
      setButtonsDisabled={nothing}
      buttonsDisabled={false}
      remainingStepsCount={0}
    />,
    { network: { ...known, ...network } },
  );
  await waitFor(() => expect(onCompleteStep).toHaveBeenCalled());
  expect(onCompleteStep).toHaveBeenCalledTimes(1);
  const { completedStepName, reason, result } = onCompleteStep.mock.calls[0][0];
  return { requests, outcome: [completedStepName, reason, result] };
}

describe("a passkey", () => {
  const network = {
    WebauthnLoginInitiate: { webauthnLoginInitiate: { options: { challenge: "c" }, userErrors: [] } },
    WebauthnLoginComplete: {
      webauthnLoginComplete: { authPayload: tokens, user: { ...ada, accounts }, userErrors: [] },
    },
  };
  beforeEach(() => {
    reported.mockClear();
    jest.mocked(phone.isSupported).mockReturnValue(true);
    jest.mocked(keychain.getSupportedBiometryType).mockResolvedValue("FaceID" as keychain.BIOMETRY_TYPE);
    jest.mocked(phone.get).mockResolvedValue({ id: "old" } as never);
    clipboard.hasText = async () => true;
  });

  test.each([
    ["that the user doesn't choose", "UserCancelled", "USER_SKIPPED", "SKIPPED"],
    ["that isn't there", "NoCredentials", "NOT_VISIBLE", "SKIPPED"],
    ["of an app that the site doesn't know", "not associated with domain", "INVALID_CONFIG", "FAILURE"],
    ["that fails", "Whatever", undefined, "FAILURE"],
  ])("%s lets the user go on", async (_case, error, reason, result) => {
    jest.mocked(phone.get).mockRejectedValue(new Error(error));
    expect((await run(PasskeysStep, network)).outcome).toEqual(["PASSKEYS", reason, result]);
  });

  test("isn't asked for where the phone has none", async () => {
    jest.mocked(phone.isSupported).mockReturnValue(false);
    const { outcome } = await run(PasskeysBrandUpliftStep, network);
    expect(outcome).toEqual(["PASSKEYS_BRAND_UPLIFT", "NOT_SUPPORTED", "SKIPPED"]);
  });

  test.each([
    ["PASSKEYS", PasskeysStep, ["smart_onboarding_passkey_login"]],
    ["PASSKEYS_BRAND_UPLIFT", PasskeysBrandUpliftStep, []],
  ])("signs the user in at %s, and the clipboard can wait", async (name, Step, deferred) => {
    const { outcome } = await run(Step, network);
    expect(outcome).toEqual([name, undefined, "SUCCESS"]);
    const values = () =>
      reported.mock.calls.flatMap(([event]) =>
        "interactionValue" in event && event.interactionValue ? [event.interactionValue] : [],
      );
    await waitFor(() => expect(values()).toEqual(deferred));
  });
});

describe("the wallet", () => {
  const updated = (...userErrors: object[]) => ({ guestUserAccountEmailUpdate: { userErrors } });
  const network = {
    SignInWithWebSessionInitiate: {
      signInWithWebSessionInitiate: { authorizeUrl: "https://pay.example/auth", clientId: "app", scope: "a" },
    },
    SignInWithWebSessionComplete: {
      signInWithWebSessionComplete: {
        userErrors: [],
        webAuthPayload: { __typename: "WebAuthVerified", authTokens: tokens },
      },
    },
    GuestUserAccountEmailUpdate: updated(),
  };
  const refused = { GuestUserAccountEmailUpdate: updated({ code: null, field: null, message: "No" }) };
  const unconfirmed = "user_state=unverified&email=a%40b.cd";

  test.each([
    ["signs the user in", "code=c", {}, undefined, "SUCCESS", []],
    ["is closed", null, {}, "USER_SKIPPED", "SKIPPED", []],
    ["tells an address that isn't confirmed", unconfirmed, {}, undefined, "FAILURE", ["a@b.cd"]],
    ["tells an address that the server refuses", unconfirmed, refused, undefined, "ERROR", ["a@b.cd"]],
    ["doesn't know the user", "user_state=unverified", {}, undefined, "FAILURE", []],
  ])("%s", async (_case, answer, answers, reason, result, emails) => {
    setHasWebSignInBeenSkipped(false);
    jest.mocked(openAuthSessionAsync).mockImplementation(async (url) =>
      answer === null
        ? ({ type: "cancel" } as never)
        : {
            type: "success",
            url: `tovoapp://auth/pay-web?${answer}&state=${parseUrl(url).query.state}`,
          },
    );
    const { outcome, requests } = await run(WebSignInStep, { ...network, ...answers });
    expect(outcome).toEqual(["WEB_SIGN_IN", reason, result]);
    const updates = requests.filter(({ name }) => name === "GuestUserAccountEmailUpdate");
    expect(updates.map(({ sent }) => sent.email)).toEqual(emails);
    expect(await getHasWebSignInBeenSkipped()).toBe(answer === null);
  });
});

test.each([
  ["ada@gmail.com", "gmail"],
  ["ada@googlemail.co.uk", "gmail"],
  ["ada@hotmail.fr", "outlook"],
  ["ada@notgmail.com", undefined],
  ["ada@gmail.", undefined],
])("the mailbox of %s is %s", (address, provider) => {
  expect(emailProviderOf(address)).toBe(provider);
});
