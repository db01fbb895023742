import { GoogleSignin } from "@react-native-google-signin/google-signin";
import { act, fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import { openAuthSessionAsync } from "expo-web-browser";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { parseUrl } from "@/core/url";
import { outlookAccessTokens } from "@/features/order-import/outlook/tokenStore";
import { BRING_ORDERS_LATER } from "@/features/orders/data/ordersToCome";
import type { Answers } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";
import { sortConnectedAccounts } from "./connectedAccounts";

jest.mock("expo-crypto", () => ({
  ...jest.requireActual("expo-crypto"),
  digestStringAsync: async () => "x",
}));
jest.mock("expo-web-browser");

const pick = jest.fn();
Object.assign(GoogleSignin, {
  configure: jest.fn(),
  hasPlayServices: jest.fn(),
  signOut: jest.fn(),
  signIn: pick,
});
const googleUser = (email: string | null) => ({
  type: "success",
  data: { serverAuthCode: "code", idToken: "id", user: { email } },
});

const toast = sharedSlot("toastDescription", null);
const happened = jest.fn();
observeEventBus(
  ["account_added", "account_removed", "account_reconnected", ...BRING_ORDERS_LATER],
  (payload, eventId: unknown) => happened(eventId, payload),
);
beforeEach(() => {
  jest.clearAllMocks();
  toast.value = null;
});

const own = { __typename: "BasicAccount", id: "1", primary: true, email: "ada@mail.example" };
const gmail = {
  __typename: "GmailAccount",
  id: "2",
  primary: false,
  email: "ada@gmail.example",
  authenticated: false,
};
const outlook = {
  __typename: "OutlookAccount",
  id: "3",
  primary: false,
  email: "ada@outlook.example",
  authenticated: false,
};

async function open(network: Answers) {
  const all = { Accounts: { accounts: [outlook, own, gmail] }, CurrentUser: new Error("down"), ...network };
  const { navigation, requests } = await renderNavigation(null, { network: all });
  await act(async () => navigation.navigate("ProgressiveOnboarding.AutoImportOrdersProfile"));
  await screen.findByText(gmail.email);
  return requests;
}
const shown = () => screen.queryAllByText(/^ada@/).map(({ props }) => props.children);

test.each([
  ["Gmail stands before Outlook", ["O1", "G1", "O2", "G2"], ["G1", "G2", "O1", "O2"]],
  ["also with another account between them", ["O1", "B1", "G1"], ["G1", "B1", "O1"]],
  ["the first primary account leads", ["G1", "O1!", "B1!"], ["O1!", "G1", "B1!"]],
])("%s", (_, given, wanted) => {
  const kinds: Record<string, string> = { G: "GmailAccount", O: "OutlookAccount", B: "BasicAccount" };
  const accounts = given.map((id) => ({ id, __typename: kinds[id.charAt(0)], primary: id.endsWith("!") }));
  expect(sortConnectedAccounts(accounts).map(({ id }) => id)).toEqual(wanted);
  expect(accounts.map(({ id }) => id)).toEqual(given);
});

async function removeOutlook(userErrors: object[]) {
  await outlookAccessTokens.set(outlook.email, "token");
  await open({ RemoveAccount: { removeAccount: { userErrors } } });
  expect(shown()).toEqual([own.email, gmail.email, outlook.email]);
  await fireEvent.press(screen.getByRole("button", { name: "Remove Outlook" }));
  await fireEvent.press(within(screen.getByTestId("REMOVE_ACCOUNT_ALERT")).getByText("Disconnect"));
  await waitFor(() => expect(toast.value).not.toBeNull());
}

test("a mailbox that was removed is gone, and the phone can't read it any more", async () => {
  await removeOutlook([]);
  expect(shown()).toEqual([own.email, gmail.email]);
  expect(happened.mock.calls).toEqual([["account_removed", { id: "3" }]]);
  await waitFor(async () => expect(await outlookAccessTokens.get(outlook.email)).toBeUndefined());
});

test("a mailbox that the server keeps stays", async () => {
  await removeOutlook([{ message: "No" }]);
  expect(toast.value).toMatchObject({ type: "error" });
  expect(shown()).toContain(outlook.email);
  expect(happened).not.toHaveBeenCalled();
  expect(await outlookAccessTokens.get(outlook.email)).toBe("token");
});

const reconnected = { account: { ...gmail, authenticated: true }, userErrors: [] };
const refused = (message: string) => ({ account: null, userErrors: [{ message }] });

test.each([
  ["the same address in capitals", "ADA@gmail.example", reconnected, /connected again/, 1],
  ["an account without an address", null, reconnected, /connected again/, 1],
  ["another account", "bob@gmail.example", reconnected, /^Choose ada@gmail.example/, 0],
  ["one that is taken", gmail.email, refused("Account already belongs to user"), /another Tovo account/, 1],
  ["one that may not be read", gmail.email, refused("Insufficient Scope"), /may not read/, 1],
  ["one that the server says nothing of", gmail.email, { account: null, userErrors: [] }, /went wrong/, 1],
])("reconnecting Gmail with %s", async (_, email, answer, text, requestCount) => {
  pick.mockResolvedValue(googleUser(email));
  const requests = await open({ ReconnectAccount: { reconnectAccount: answer } });
  await fireEvent.press(screen.getByRole("link", { name: "Reconnect Gmail" }));
  await waitFor(() => expect(toast.value ?? screen.queryByText(text)).not.toBeNull());
  if (toast.value) expect(toast.value).toMatchObject({ text: expect.stringMatching(text) });
  expect(pick).toHaveBeenCalledWith({ loginHint: gmail.email });
  expect(requests.filter(({ name }) => name === "ReconnectAccount")).toHaveLength(requestCount);
  const isDone = answer === reconnected && requestCount > 0;
  const events = ["account_reconnected", "account_automated_with_gmail"];
  expect(happened.mock.calls).toEqual(isDone ? events.map((event) => [event, { id: "2" }]) : []);
  // An alert hides the screen behind it.
  const button = screen.queryByText("Reconnect Gmail", { includeHiddenElements: true });
  expect(button === null).toBe(isDone);
});

test.each([
  ["the same account", outlook, /connected again/, "account_reconnected"],
  ["another account", { ...outlook, id: "4", email: "bob@outlook.example" }, /is connected/, "account_added"],
])("reconnecting Outlook with %s", async (_, account, text, event) => {
  let hint: unknown;
  jest.mocked(openAuthSessionAsync).mockImplementation(async (url) => {
    const { query } = parseUrl(url);
    hint = query.login_hint;
    return { type: "success", url: `tovoapp://auth/outlook/?code=c&state=${query.state}` };
  });
  const linked = { account: { ...account, authenticated: true }, postLinkPath: null, userErrors: [] };
  await open({ LinkOutlookAccount: { linkOutlookAccount: linked } });
  await fireEvent.press(screen.getByRole("link", { name: "Reconnect Outlook" }));
  await waitFor(() => expect(toast.value).toMatchObject({ text: expect.stringMatching(text) }));
  expect(hint).toBe(outlook.email);
  expect(happened.mock.calls).toEqual(
    [event, "outlook_account_added"].map((each) => [each, { id: account.id }]),
  );
});

const asBefore = [outlook, own, gmail];
const work = (account: typeof gmail) =>
  asBefore.map((each) => (each === account ? { ...account, authenticated: true } : each));
const added = { ...gmail, id: "4", email: "eve@gmail.example", authenticated: true };

test.each([
  ["Reconnect Gmail", "ReconnectAccount", work(gmail), "account_reconnected"],
  ["Reconnect Outlook", "LinkOutlookAccount", work(outlook), "account_reconnected"],
  ["Connect Gmail", "LinkGmailAccount", [...asBefore, added], "account_added"],
  ["Remove Outlook", "RemoveAccount", [own, gmail], "account_removed"],
])("“%s” counts when only its answer is lost", async (name, operation, after, event) => {
  pick.mockResolvedValue(googleUser(name === "Connect Gmail" ? added.email : gmail.email));
  jest.mocked(openAuthSessionAsync).mockImplementation(async (url) => ({
    type: "success",
    url: `tovoapp://auth/outlook/?code=c&state=${parseUrl(url).query.state}`,
  }));
  let accounts: object[] = asBefore;
  await open({
    Accounts: () => ({ accounts }),
    [operation]: () => {
      accounts = after;
      throw new TypeError("Network request failed");
    },
  });
  await fireEvent.press(screen.getByLabelText(name));
  if (operation === "RemoveAccount") await fireEvent.press(screen.getByText("Disconnect"));
  await waitFor(() => expect(toast.value).toMatchObject({ type: "info" }));
  expect(happened.mock.calls.filter(([id]) => id === event)).toHaveLength(1);
});
