import { GoogleSignin } from "@react-native-google-signin/google-signin";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { openAuthSessionAsync } from "expo-web-browser";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { parseUrl } from "@/core/url";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import { useConnectEmailSheet } from "./useConnectEmailSheet";

jest.mock("expo-crypto", () => ({
  ...jest.requireActual("expo-crypto"),
  digestStringAsync: async () => "x",
}));
jest.mock("expo-web-browser");

const toast = sharedSlot("toastDescription", null);
const happened = jest.fn();
observeEventBus(
  ["account_added", "account_automated_with_gmail", "outlook_account_added"],
  (payload: unknown, eventId: unknown) => happened(eventId, payload),
);
const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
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
  jest.clearAllMocks();
  pick.mockResolvedValue(picked);
  toast.value = null;
});

function Opener() {
  const open = useConnectEmailSheet();
  return <Text onPress={open}>Open</Text>;
}

async function press(name: string, network: Record<string, unknown>) {
  const { requests } = await renderApp(<Opener />, { network: { CurrentUser: {}, ...network } });
  await fireEvent.press(screen.getByText("Open"));
  await fireEvent.press(await screen.findByRole("button", { name }));
  return requests;
}
const isOpen = () => screen.queryByRole("button", { name: "Connect Gmail" }) !== null;

const account = { __typename: "GmailAccount", id: "7", primary: false, email: "ada@mail.example" };
const linked = { account, postLinkPath: null, userErrors: [] };
const refused = (message: string) => ({ account: null, postLinkPath: null, userErrors: [{ message }] });

test("a connected Gmail mailbox closes the sheet, and the orders list hears of it", async () => {
  const requests = await press("Connect Gmail", { LinkGmailAccount: { linkGmailAccount: linked } });
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(toast.value).toMatchObject({ type: "info", text: expect.stringContaining("is connected") });
  expect(happened.mock.calls).toEqual([
    ["account_added", { id: "7" }],
    ["account_automated_with_gmail", { id: "7" }],
  ]);
  expect(requests.map(({ name }) => name)).toEqual(
    expect.arrayContaining(["LinkGmailAccount", "CurrentUser"]),
  );
});

test.each([
  ["the server fails", picked, new Error("down"), /Something went wrong/],
  ["the server refuses for another reason", picked, refused("Server error"), /Something went wrong/],
  ["the user doesn’t allow to read mail", picked, refused("Insufficient Scope"), /may not read/],
  [
    "Google gives no code",
    { ...picked, data: { ...picked.data, serverAuthCode: null } },
    linked,
    /went wrong/,
  ],
  ["the user backs out", { type: "cancelled", data: null }, linked, undefined],
])("the sheet stays open when %s", async (_, choice, answer, text) => {
  pick.mockResolvedValue(choice);
  const LinkGmailAccount = answer instanceof Error ? answer : { linkGmailAccount: answer };
  await press("Connect Gmail", { LinkGmailAccount });
  await waitFor(() => expect(screen.getByRole("button", { name: "Connect Outlook" })).toBeEnabled());
  expect(isOpen()).toBe(true);
  if (text) expect(toast.value).toMatchObject({ type: "error", text: expect.stringMatching(text) });
  else expect(toast.value).toBeNull();
  expect(happened).not.toHaveBeenCalled();
});

test("a mailbox of another user is named", async () => {
  const answer = refused("Account already belongs to user");
  await press("Connect Gmail", { LinkGmailAccount: { linkGmailAccount: answer } });
  await screen.findByText(/^ada@mail.example is connected to another/);
  await fireEvent.press(screen.getByRole("button", { name: "OK" }));
  expect(toast.value).toBeNull();
});

test.each([
  ["is connected", linked, "info", ["account_added", "outlook_account_added"]],
  ["is refused", refused("Account already belongs to user"), "error", []],
  ["comes back without an account", { ...linked, account: null }, "error", []],
])("an Outlook mailbox that %s", async (_, answer, type, events) => {
  jest.mocked(openAuthSessionAsync).mockImplementation(async (url) => ({
    type: "success",
    url: `tovoapp://auth/outlook/?code=c&state=${parseUrl(url).query.state}`,
  }));
  const requests = await press("Connect Outlook", { LinkOutlookAccount: { linkOutlookAccount: answer } });
  await waitFor(() => expect(toast.value).toMatchObject({ type }));
  expect(happened.mock.calls.map(([event]) => event)).toEqual(events);
  expect(requests.find(({ name }) => name === "LinkOutlookAccount")?.sent).toMatchObject({
    authorizationCode: "c",
    redirectUri: "tovoapp://auth/outlook/",
  });
});

test("each panel of the sheet counts once", async () => {
  await press("Other ways to track", {});
  await fireEvent.press(screen.getByRole("button", { name: "Got it" }));
  await fireEvent.press(screen.getByRole("button", { name: "Other ways to track" }));
  await act(async () => undefined);
  const panels = reported.mock.calls.flatMap(([event]) =>
    "interactionValue" in event ? [event.interactionValue] : [],
  );
  expect(panels).toEqual(["select_provider", "other"]);
});
