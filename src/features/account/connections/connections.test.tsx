/*
 * Drives the connection screens through real navigation against a fake network, and checks what
 * the user would notice: toasts, buttons and names. The screen tests start from open(), which lays
 * the default lists under the test's own answers. Where the server's state changes midway, the
 * answers are functions that read variables such as left and isOffline at the time of the request.
 * The last test needs no screen and checks how scopes become icons and words.
 */
import { ConferrableScopeEnum } from "@app/schema";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { getCustomTabsSupportingBrowsersAsync, openAuthSessionAsync } from "expo-web-browser";
import { sharedSlot } from "@/core/state/sharedState";
import type { Answers } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";
import { getScopeIcon, sharedDataOf } from "./sharedData";

jest.mock("expo-web-browser");
const browser = jest.mocked(openAuthSessionAsync);

/**
 * The toast is read from shared state, so a test needn't find it on the screen.
 */
const toast = sharedSlot("toastDescription", null);
beforeEach(() => {
  // Clears the recorded calls, which the browser test counts, but leaves mock implementations in
  // place.
  jest.clearAllMocks();
  toast.value = null;
  jest.mocked(getCustomTabsSupportingBrowsersAsync).mockResolvedValue({ browserPackages: ["b"] } as never);
});
// Two tests switch to fake timers, which would otherwise stay on for those after them.
afterEach(() => jest.useRealTimers());

/**
 * OUT makes revoking go through ExportConnectionDestroy; the imported case below overrides it with
 * IN.
 */
const diary = {
  __typename: "ClientConnection",
  id: "5",
  handle: "parcel-diary",
  direction: "OUT",
  disconnectUrl: null,
  createdAt: "2026-01-05T10:00:00Z",
  disconnected: false,
  disconnectedAt: null,
  scopes: ["ORDERS"],
  client: { name: "Parcel Diary", logoUrl: null, type: "PARTNER", descriptionShort: "A diary", ctaUrl: null },
};
const gmail = {
  __typename: "GmailAccount",
  id: "2",
  primary: false,
  email: "ada@gmail.example",
  authenticated: true,
};

/**
 * Answers in network replace the default of the same name as a whole. The list is visited first,
 * so the screen under test is reached from it, as a user would reach it.
 */
async function open(name: string, params: object, network: Answers) {
  const lists = {
    Accounts: { accounts: [gmail] },
    AvailableClientConnections: { availableClientConnections: [] },
    EstablishedClientConnections: { establishedClientConnections: [diary] },
  };
  const { navigation, requests, page } = await renderNavigation(null, { network: { ...lists, ...network } });
  await act(async () => navigation.navigate("Account.Connections"));
  await act(async () => navigation.navigate(name as never, params as never));
  return { requests, navigation, page };
}

const list = (...establishedClientConnections: object[]) => ({ establishedClientConnections });
const done = { userErrors: [] };
const refused = { userErrors: [{ message: "No", code: "NO" }] };
/**
 * Ended on the partner's side and not a mini, so hasEnded holds and the screen offers Delete in
 * place of Revoke access.
 */
const ended = { ...diary, disconnected: true };

// The last column says whether the connection should be gone. A null payload counts as a failure
// just like user errors do, since takeAway throws on both.
test.each([
  ["revoked", diary, "Revoke access", { ExportConnectionDestroy: { exportConnectionDestroy: done } }, true],
  [
    "kept by the server",
    diary,
    "Revoke access",
    { ExportConnectionDestroy: { exportConnectionDestroy: refused } },
    false,
  ],
  [
    "that the server says nothing of",
    diary,
    "Revoke access",
    { ExportConnectionDestroy: { exportConnectionDestroy: null } },
    false,
  ],
  [
    "imported and revoked",
    { ...diary, direction: "IN" },
    "Revoke access",
    { ImportConnectionDestroy: { importConnectionDestroy: done } },
    true,
  ],
  [
    "that had ended and is deleted",
    ended,
    "Delete",
    { DisconnectedClientConnectionRemove: { disconnectedClientConnectionRemove: { id: "5", ...done } } },
    true,
  ],
  [
    "that had ended and can't be deleted",
    ended,
    "Delete",
    { DisconnectedClientConnectionRemove: { disconnectedClientConnectionRemove: { id: null, ...refused } } },
    false,
  ],
])("a connection %s", async (_, connection, button, network: Answers, isGone) => {
  // Revoking is stretched to two seconds for the user's sake. With fake timers waitFor moves the
  // clock itself, and the test needn't sit through them.
  jest.useFakeTimers();
  let left = [connection];
  await open(
    "Account.Connection",
    { id: "5" },
    { EstablishedClientConnections: () => list(...left), ...network },
  );
  const pressed = await screen.findByText(button);
  // Changed after the screen has shown the connection and before the press, so that the refetch
  // following the removal doesn't bring it back.
  if (isGone) left = [];
  await fireEvent.press(pressed);
  await waitFor(() => expect(toast.value).toMatchObject({ type: isGone ? "info" : "error" }));
  await waitFor(() => expect(screen.queryByText(button) === null).toBe(isGone));
  expect(screen.queryAllByText("Parcel Diary").length > 0).toBe(!isGone);
});

test("access that was revoked unheard isn't revoked again", async () => {
  jest.useFakeTimers();
  let left = [diary];
  let isOffline = false;
  // The server does its work but the answer is lost, and the list can't be asked for either, so
  // the app can't know yet.
  const revoke = jest.fn(() => {
    left = [];
    isOffline = true;
    throw new TypeError("offline");
  });
  await open(
    "Account.Connection",
    { id: "5" },
    {
      EstablishedClientConnections() {
        if (isOffline) throw new TypeError("offline");
        return list(...left);
      },
      ExportConnectionDestroy: revoke,
    },
  );
  // The first round ends in an error, and then the network returns. In the second the list shows
  // that the connection is gone, which counts as success without sending the mutation again.
  for (const type of ["error", "info"]) {
    await fireEvent.press(await screen.findByText("Revoke access"));
    await waitFor(() => expect(toast.value).toMatchObject({ type }));
    isOffline = false;
  }
  expect(revoke).toHaveBeenCalledTimes(1);
});

test("mailboxes stand there also when the partners don't come", async () => {
  await open("Account.Connections", {}, { AvailableClientConnections: new Error("down") });
  await screen.findByText(gmail.email);
  await screen.findByText("Try again");
});

test("each press asks for a fresh address, and only the partner's yes counts", async () => {
  // One is taken per press: the first press gets no address, the second is refused by the partner,
  // and the third succeeds.
  const links: unknown[] = [null, "https://a.example/1", "https://a.example/2"];
  const { requests } = await open(
    "Account.ConnectPartner",
    { handle: "amazon" },
    {
      GenerateClientConnectionAuthorizationLink: () => ({
        generateClientConnectionAuthorizationLink: { authorizationUrl: links.shift(), userErrors: [] },
      }),
      PayUrl: ({ redirectUrl }: { redirectUrl: string }) => ({
        payUrl: `https://pay.example/?to=${redirectUrl}`,
      }),
    },
  );
  const press = async () => {
    // Without this the wait below would be satisfied by the toast of the press before.
    toast.value = null;
    await fireEvent.press(await screen.findByText("Continue"));
    await waitFor(() => expect(toast.value).not.toBeNull());
    return toast.value;
  };
  const returnTo = "tovoapp://auth/external-connection";

  expect(await press()).toMatchObject({ type: "error" });
  expect(browser).not.toHaveBeenCalled();

  browser.mockResolvedValue({ type: "success", url: `${returnTo}?error=access_denied` });
  expect(await press()).toMatchObject({ type: "error", text: expect.stringContaining("Nothing was shared") });
  expect(screen.getByText("Continue")).toBeOnTheScreen();

  browser.mockResolvedValue({ type: "success", url: returnTo });
  expect(await press()).toMatchObject({ type: "info" });
  await waitFor(() => expect(screen.queryByText("Continue")).toBeNull());
  // Compares just the address and the return address of each call, whatever else is passed along.
  expect(browser.mock.calls.map(([address, back]) => [address, back])).toEqual([
    ["https://pay.example/?to=https://a.example/1", returnTo],
    ["https://pay.example/?to=https://a.example/2", returnTo],
  ]);
  // Two for three presses, because the first had no authorization address to ask a pay address
  // for.
  expect(requests.filter(({ name }) => name === "PayUrl")).toHaveLength(2);
});

test.each([
  ["works", {}, ["Disconnect"]],
  ["is signed in with", { primary: true }, []],
  ["has lapsed", { authenticated: false }, ["Reconnect"]],
  ["will lapse soon", { reauthRecommended: true }, ["Reconnect", "Disconnect"]],
])("what can be done with a mailbox that %s", async (_, change, buttons) => {
  await open("Account.Mailbox", { accountId: "2" }, { Accounts: { accounts: [{ ...gmail, ...change }] } });
  await screen.findByText("How it works");
  // The pattern is anchored, so longer texts that contain these words aren't taken for buttons.
  // The order counts too.
  const shown = screen.queryAllByText(/^(Reconnect|Disconnect)$/).map(({ props }) => props.children);
  expect(shown).toEqual(buttons);
});

test("what is shared stands under its kind, in words", () => {
  // Families match by how the lowercased name begins, so a PAY in the middle of
  // UMA_PAY_ADDRESS_READ doesn't count. Single names match in their exact case, so "orders" falls
  // back to the shield while "ORDERS" doesn't.
  const icons = ["SHOPS_FOLLOWS", "PAY_CREDIT_CARDS", "ORDERS", "orders", "UMA_PAY_ADDRESS_READ", ""].map(
    getScopeIcon,
  );
  expect(icons).toEqual([
    "reze",
    "credit-card",
    "order",
    "privacy-shield",
    "privacy-shield",
    "privacy-shield",
  ]);

  const all = sharedDataOf([...Object.values(ConferrableScopeEnum), "NEWER_THAN_THE_APP"]);
  const words = all.flatMap(({ title, details }) => [title, ...details]);
  // An underscore, a hyphen or nothing but capitals betrays a raw scope or a translation key, such
  // as one ending in "credit-card".
  expect(words.filter((text) => /_|-|^[A-Z ]+$/.test(text))).toEqual([]);
});
