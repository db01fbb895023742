import { useApolloClient } from "@apollo/client/react";
import { GoogleSignin } from "@react-native-google-signin/google-signin";
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useEffect } from "react";
import { sharedSlot } from "@/core/state/sharedState";
import { forgetPersistedStates, setPersistedState } from "@/core/storage/persistedState";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { beginSession, endSession } from "@/network/session/authentication";
import { useIdentityData } from "@/network/session/useIdentityData";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import { SmartOnboardingNavigator } from "../flow/SmartOnboardingNavigator";

const toast = sharedSlot("toastDescription", null);
const picked = {
  type: "success",
  data: { serverAuthCode: "code", idToken: "id", user: { email: "ada@mail.example" } },
};
const pick = jest.fn();
Object.assign(GoogleSignin, {
  configure: jest.fn(),
  hasPlayServices: jest.fn(),
  signOut: jest.fn(),
  signIn: pick,
});
beforeEach(() => {
  forgetPersistedStates();
  endSession();
  pick.mockReset().mockResolvedValue(picked);
  toast.value = null;
});

const Root = createExtendedNativeStackNavigator();
const App = () => <Text>In the app</Text>;

const accounts = [{ __typename: "BasicAccount", id: "7", primary: true, email: "ada@mail.example" }];
const ada = { __typename: "User", id: "12", publicId: "p", tovoAccountUuid: "u", email: "ada@mail.example" };
const identity = (own: object[]) => ({ currentUser: { ...ada, displayName: null }, accounts: own });

function Session() {
  const client = useApolloClient();
  useEffect(() => beginSession(client, "12"), [client]);
  const { accounts: known } = useIdentityData();
  return known ? <Text>The user is known</Text> : null;
}

async function open(step: string, { isVerified = false, network = {} } = {}) {
  setPersistedState("smartOnboardingState", step);
  const known = identity(isVerified ? accounts : []);
  const { requests } = await renderApp(
    <>
      <Session />
      <Root.Navigator initialRouteName="SmartOnboarding">
        <Root.Screen name="SmartOnboarding" component={SmartOnboardingNavigator} />
        <Root.Screen name="App" component={App} />
      </Root.Navigator>
    </>,
    {
      network: {
        CurrentUser: known,
        UserWithLastOrder: {
          currentUser: { id: "12", userStatus: { email: "ada@gmail.com" }, accounts: [] },
          filteredOrders: null,
          filteredTrackers: null,
        },
        UserOnboardingStepComplete: {
          userOnboardingStepComplete: { step: "HOME", assets: [], userErrors: [] },
        },
        UserJourneyStepComplete: { userJourneyStepComplete: { userErrors: [] } },
        ...network,
      },
    },
  );
  await screen.findByText("The user is known");
  return () =>
    requests
      .filter(({ name }) => name === "UserOnboardingStepComplete")
      .map(({ sent }) => [sent.step, sent.reason, sent.result]);
}
const button = (name: string) => screen.findByRole("button", { name });
const arrives = () => screen.findByText("In the app");

test("a guest who backs out can try again, and is then signed in with the mailbox", async () => {
  const signedIn = {
    userErrors: [],
    authPayload: { __typename: "AuthPayload", accessToken: "a", refreshToken: "r", expiresIn: 60 },
    user: { ...ada, accounts },
  };
  const completed = await open("CONNECT_SOURCE_BRAND_UPLIFT", {
    network: {
      SignInWithGoogle: { signInWithGoogle: signedIn },
      EnabledFlags: { enabledFlags: { features: [], experiments: [], sessionConsistentFeatures: "" } },
    },
  });
  let backOut = (_: unknown) => {};
  pick.mockReturnValueOnce(
    new Promise((resolve) => {
      backOut = resolve;
    }),
  );
  await fireEvent.press(await button("Connect Gmail"));
  // Neither a second mailbox nor a way past the one that is being connected.
  await fireEvent.press(screen.getByText("Not now"));
  await fireEvent.press(await button("Connect Outlook"));
  backOut({ type: "cancelled", data: null });
  const again = await button("Connect Gmail");
  expect(completed()).toEqual([]);
  await fireEvent.press(again);
  await arrives();
  expect(completed()).toEqual([["CONNECT_SOURCE_BRAND_UPLIFT", "NO_REASON", "SUCCESS"]]);
});

test("a mailbox that belongs to somebody else doesn't count, and the user goes on without", async () => {
  const userErrors = [{ message: "Account already belongs to user" }];
  const completed = await open("CONNECT_GOOGLE_BRAND_UPLIFT", {
    isVerified: true,
    network: { LinkGmailAccount: { linkGmailAccount: { account: null, postLinkPath: null, userErrors } } },
  });
  expect(screen.queryByText("Connect Outlook")).toBeNull();
  await fireEvent.press(await button("Connect Gmail"));
  await fireEvent.press(await screen.findByRole("button", { name: "OK" }));
  expect(completed()).toEqual([]);
  await fireEvent.press(await screen.findByText("Not now"));
  await arrives();
  expect(completed()).toEqual([["CONNECT_GOOGLE_BRAND_UPLIFT", "USER_SKIPPED", "SKIPPED"]]);
});

test("a verified user's mailbox is linked", async () => {
  const account = { __typename: "GmailAccount", id: "8", primary: false, email: "ada@mail.example" };
  const linked = { account, postLinkPath: "account", userErrors: [] };
  const completed = await open("CONNECT_GOOGLE", {
    isVerified: true,
    network: { LinkGmailAccount: { linkGmailAccount: linked } },
  });
  await fireEvent.press(await screen.findByLabelText("Connect Gmail"));
  await arrives();
  expect(completed()).toEqual([["CONNECT_GOOGLE", "NO_REASON", "SUCCESS"]]);
  await waitFor(() => expect(toast.value).toMatchObject({ type: "info" }));
});

test("who is only known by an address is mailed a link, or connects that mailbox", async () => {
  const completed = await open("AUTOMATION_WITH_EMAIL_VERIFICATION", {
    network: {
      SignInWithEmailInitiate: { signInWithEmailInitiate: { completionToken: "t", userErrors: [] } },
    },
  });
  await fireEvent.press(await button("Email me a link"));
  await screen.findByText(/We’ve sent a link to ada@gmail.com/);
  expect(screen.queryByText("Connect Outlook")).toBeNull();
  expect(await button("Connect Gmail")).toBeEnabled();
  expect(completed()).toEqual([]);
});

test("whoever doesn't connect the one mailbox is offered only the other", async () => {
  const next = ({ step }: Record<string, unknown>) => ({
    userOnboardingStepComplete: {
      step: step === "CONNECT_GOOGLE_BRAND_UPLIFT" ? "CONNECT_OUTLOOK_BRAND_UPLIFT" : "HOME",
      assets: [],
      userErrors: [],
    },
  });
  await open("CONNECT_GOOGLE_BRAND_UPLIFT", { network: { UserOnboardingStepComplete: next } });
  await button("Connect Gmail");
  await fireEvent.press(screen.getByText("Not now"));
  await button("Connect Outlook");
  await waitFor(() => expect(screen.queryByText("Connect Gmail")).toBeNull());
  await fireEvent.press(screen.getByText("Not now"));
  await arrives();
});
