import { useApolloClient } from "@apollo/client/react";
import { PayConfirmStatus } from "@app/schema";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useEffect } from "react";
import { Text } from "react-native";
import * as keychain from "react-native-keychain";
import * as phone from "react-native-passkeys";
import { ToastContainer } from "@/app/toasts/ToastContainer";
import { PageType } from "@/core/currentPage/pageType";
import { setPersistedState } from "@/core/storage/persistedState";
import { beginSession, useAuthentication } from "@/network/session/authentication";
import { authStorage } from "@/network/tokens/authStorage";
import { keyValueStore } from "@/platform/keyValueStore";
import { renderApp } from "@/testing/renderApp";
import { renderNavigation } from "@/testing/renderNavigation";
import { PasskeySection } from "./list/PasskeySection";
import { usePasskeyRegistrationPromptBottomSheet } from "./prompt/usePasskeyRegistrationPromptBottomSheet";
import { usePasskeyLogin } from "./usePasskeyLogin";

beforeEach(() => {
  jest.mocked(phone.isSupported).mockReturnValue(true);
  jest.mocked(keychain.getSupportedBiometryType).mockResolvedValue("FaceID" as keychain.BIOMETRY_TYPE);
  jest.mocked(phone.create).mockResolvedValue({ id: "new" } as never);
  jest.mocked(phone.get).mockResolvedValue({ id: "old" } as never);
});

const passkey = {
  __typename: "WebauthnCredential",
  id: "1",
  externalId: "old",
  name: "My phone",
  deviceType: "PHONE",
  createdAt: "2020-05-04T10:00:00Z",
  lastSeenAt: null as string | null,
};
const accounts = [{ __typename: "GmailAccount", id: "7", primary: true, email: "ada@mail.example" }];
const ada = { __typename: "User", id: "12", publicId: "p", tovoAccountUuid: "u", email: "ada@mail.example" };
const wallet = (status: string) => ({
  payUserStatus: { __typename: "PayUserStatus", status, confirm: null },
});

const everything = {
  CurrentUser: { currentUser: { ...ada, displayName: "Ada" }, accounts },
  EnabledFlags: { enabledFlags: { features: [], experiments: [], sessionConsistentFeatures: "" } },
  PayUserStatus: wallet(PayConfirmStatus.confirmed),
  WebauthnCredentials: { webauthnCredentials: [] as object[] },
  WebauthnRegistrationInitiate: {
    webauthnRegistrationInitiate: { options: { challenge: "c" }, userErrors: [] },
  },
  WebauthnRegistrationComplete: {
    webauthnRegistrationComplete: {
      webauthnCredential: { ...passkey, id: "2", externalId: "new", name: "Tablet" },
      userErrors: [],
    },
  },
  WebauthnLoginInitiate: { webauthnLoginInitiate: { options: { challenge: "c" }, userErrors: [] } },
};

function Session() {
  const client = useApolloClient();
  useEffect(() => beginSession(client, "12"), [client]);
  return null;
}

function Home() {
  const { status, render, dismiss } = usePasskeyRegistrationPromptBottomSheet();
  return (
    <>
      <Session />
      <Text>{status}</Text>
      {status === "active" && render?.({ onDismiss: () => dismiss?.() })}
    </>
  );
}

describe("the invitation on the home screen", () => {
  beforeEach(() => setPersistedState("passkeysRegistrationPromptHomeScreen", null));

  // Each question is asked only when the answer before leaves it open.
  test.each([
    ["without a passkey sees it", {}, "WebauthnCredentials", "active"],
    [
      "with a passkey does not",
      { WebauthnCredentials: { webauthnCredentials: [passkey] } },
      "WebauthnCredentials",
      "inactive",
    ],
    [
      "without a confirmed wallet does not",
      { PayUserStatus: wallet(PayConfirmStatus.unset) },
      "PayUserStatus",
      "inactive",
    ],
    ["whose wallet is unknown does not", { PayUserStatus: new Error("no") }, "PayUserStatus", "inactive"],
    [
      "who is a guest does not",
      { CurrentUser: { currentUser: { ...ada, displayName: null }, accounts: [] } },
      "CurrentUser",
      "inactive",
    ],
  ])("a user %s", async (_, network, lastQuestion, status) => {
    const { requests } = await renderApp(<Home />, { network: { ...everything, ...network } });
    const lastAsked = () => requests.findLast(({ name }) => name in everything)?.name;
    await waitFor(() => expect(lastAsked()).toBe(lastQuestion));
    expect(await screen.findByText(status)).toBeOnTheScreen();
    expect(lastAsked()).toBe(lastQuestion);
  });

  test("adding a passkey ends it for good", async () => {
    await renderApp(<Home />, { network: everything });
    expect(await screen.findByText("Sign in with Face ID")).toBeOnTheScreen();
    await fireEvent.press(screen.getByText("Add passkey"));
    expect(await screen.findByText("inactive")).toBeOnTheScreen();
    const stored = JSON.parse((await keyValueStore.getItem("passkeysRegistrationPromptHomeScreen")) ?? "");
    expect(stored).toEqual({ 12: { promptType: "dismissed", firstSeenAt: expect.any(String) } });
  });
});

describe("the list", () => {
  const open = (network: object) =>
    renderApp(
      <>
        <PasskeySection />
        <ToastContainer />
      </>,
      { network: { ...everything, Passkeys: { webauthnCredentials: [passkey] }, ...network } },
    );

  test("a new passkey joins it; a refusal is explained", async () => {
    await open({});
    await fireEvent.press(await screen.findByText("Add"));
    expect(await screen.findByText("Tablet")).toBeOnTheScreen();
    expect(await screen.findByText("Passkey added")).toBeOnTheScreen();

    await screen.unmount();
    const refusal = { code: "MAX_ALLOWED_REACHED", field: null, message: "no" };
    await open({
      WebauthnRegistrationInitiate: {
        webauthnRegistrationInitiate: { options: null, userErrors: [refusal] },
      },
    });
    await fireEvent.press(await screen.findByText("Add"));
    expect(await screen.findByText(/You can’t have more passkeys/)).toBeOnTheScreen();
  });

  test("who hasn't confirmed their phone does so first, and then has the passkey", async () => {
    const { navigation } = await renderNavigation(undefined, {
      network: {
        ...everything,
        PayUserStatus: wallet(PayConfirmStatus.must_confirm_phone_number),
        Passkeys: { webauthnCredentials: [] },
        CurrentUserAccount: { currentUser: ada },
        UserPhoneNumberConfirmInitiate: {
          userPhoneNumberConfirmInitiate: { completionToken: "t", userPhoneNumber: "+1 5", userErrors: [] },
        },
        UserPhoneNumberVerify: { userPhoneNumberVerify: { userErrors: [] } },
      },
    });
    jest.mocked(phone.create).mockClear();
    await act(async () => navigation.navigate("Account.Login"));
    await fireEvent.press(await screen.findByText("Add"));
    expect(phone.create).not.toHaveBeenCalled();
    await fireEvent.changeText(await screen.findByLabelText(/6/), "123456");
    expect(await screen.findByText("Tablet")).toBeOnTheScreen();
    expect(phone.create).toHaveBeenCalledTimes(1);
  });

  test("a passkey leaves it when the server has deleted it", async () => {
    let userErrors = [{ field: null, code: null, message: "no" }];
    await open({ WebauthnCredentialDelete: () => ({ webauthnCredentialDelete: { userErrors } }) });
    await fireEvent.press(await screen.findByText("My phone"));
    await fireEvent.press(await screen.findByText("Delete passkey"));
    await screen.findByText("Delete this passkey?");
    const confirm = async () => fireEvent.press(screen.getAllByText("Delete passkey").at(-1) as never);
    await confirm();
    // In the app toasts lie above the sheet.
    expect(await screen.findByText(/^Something went wrong/, { includeHiddenElements: true })).toBeTruthy();
    expect(screen.getByText("Delete this passkey?")).toBeOnTheScreen();

    userErrors = [];
    await confirm();
    await waitFor(() => expect(screen.queryByText("My phone")).toBeNull());
  });

  test("what is added or deleted counts also when only the server's answer is lost", async () => {
    let webauthnCredentials = [passkey];
    const lose = (left: typeof webauthnCredentials) => () => {
      webauthnCredentials = left;
      throw new TypeError("The network was lost");
    };
    await open({
      Passkeys: () => ({ webauthnCredentials }),
      WebauthnRegistrationComplete: lose([
        passkey,
        { ...passkey, id: "2", externalId: "new", name: "Tablet" },
      ]),
      WebauthnCredentialDelete: lose([{ ...passkey, id: "2", externalId: "new", name: "Tablet" }]),
    });
    await fireEvent.press(await screen.findByText("Add"));
    expect(await screen.findByText("Passkey added")).toBeOnTheScreen();
    expect(screen.getAllByText("Tablet")).toHaveLength(1);

    await fireEvent.press(screen.getByText("My phone"));
    await fireEvent.press(await screen.findByText("Delete passkey"));
    await screen.findByText("Delete this passkey?");
    await fireEvent.press(screen.getAllByText("Delete passkey").at(-1) as never);
    await waitFor(() => expect(screen.queryByText("My phone")).toBeNull());
    expect(screen.queryByText("Delete this passkey?")).toBeNull();
  });

  const yearsAgo = (years: number, days = 0) => {
    const date = new Date();
    date.setFullYear(date.getFullYear() - years);
    date.setDate(date.getDate() + days);
    return date.toISOString();
  };
  test.each([
    [null, /^Created May 04, 2020$/, 0],
    [yearsAgo(1, 1), /^Last used/, 0],
    [yearsAgo(1), /^Last used/, 1],
  ])("one last used at %s says so", async (lastSeenAt, text, warnings) => {
    await open({ Passkeys: { webauthnCredentials: [{ ...passkey, lastSeenAt }] } });
    expect(await screen.findByText(text)).toBeOnTheScreen();
    expect(screen.queryAllByTestId("passkey-warning")).toHaveLength(warnings);
  });
});

let login: ReturnType<typeof usePasskeyLogin>;
let user: ReturnType<typeof useAuthentication>;
function SignIn() {
  login = usePasskeyLogin();
  user = useAuthentication();
  return null;
}

describe("signing in", () => {
  const signIn = () => act(() => login.loginWithPasskey({ pageType: PageType.Others }));
  const tokens = { __typename: "AuthPayload", accessToken: "access", refreshToken: "refresh", expiresIn: 60 };
  const complete = { authPayload: tokens, user: { ...ada, accounts }, userErrors: [] as object[] };

  test("keeps the tokens and registers the user", async () => {
    const network = { ...everything, WebauthnLoginComplete: { webauthnLoginComplete: complete } };
    const { requests } = await renderApp(<SignIn />, { network });
    expect(await signIn()).toEqual({ userVerified: true });
    expect(requests.find(({ name }) => name === "WebauthnLoginComplete")?.sent).toEqual({
      credential: { id: "old" },
    });
    expect(await authStorage.get("refreshToken")).toBe("refresh");
    expect(user.userId.value).toBe("12");
  });

  test("says why it did not come to that", async () => {
    const userErrors = [{ code: null, field: null, message: "unknown" }];
    await renderApp(<SignIn />, {
      network: {
        ...everything,
        WebauthnLoginComplete: { webauthnLoginComplete: { authPayload: null, user: null, userErrors } },
      },
    });
    expect(await signIn()).toEqual({ userVerified: false, reason: "InvalidResponse" });
    jest.mocked(phone.get).mockRejectedValue(new Error("UserCancelled"));
    expect(await signIn()).toEqual({ userVerified: false, reason: "Canceled" });
  });
});
