import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { setPersistedState } from "@/core/storage/persistedState";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { authStorage } from "@/network/tokens/authStorage";
import { onSignOutSignal } from "@/network/tokens/signOutSignal";
import { getPortalSignal, OUTER_CONTAINER } from "@/shared/components/portal/portalSignals";
import { renderScreen } from "@/testing/renderScreen";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { AccountSettingsScreen } from "./AccountSettingsScreen";
import { AppearanceSettingsScreen } from "./AppearanceSettingsScreen";
import { CurrencyScreen } from "./CurrencyScreen";
import { MyTovoPassScreen } from "./MyTovoPassScreen";

const currentUser = { __typename: "User", id: "12", email: "ada@mail.example", displayName: "Ada" };

function Settings({ account }: { account?: "BasicAccount" }) {
  useSignedInUser(account);
  return <AccountSettingsScreen />;
}

test("a guest finds what needs no account, and only a known user logs out, once asked", async () => {
  const signOut = jest.fn();
  const stop = onSignOutSignal(signOut);
  const ofKnown = () => screen.queryAllByText(/^(Login and security|Tovo pass|Log out)$/);
  const { unmount } = await renderScreen(<Settings />);
  expect(await screen.findByText("Currency")).toBeOnTheScreen();
  expect(ofKnown()).toHaveLength(0);
  await unmount();

  await renderScreen(<Settings account="BasicAccount" />);
  await fireEvent.press(await screen.findByText("Log out"));
  expect(signOut).not.toHaveBeenCalled();
  await fireEvent.press(screen.getAllByText("Log out").at(-1) as never);
  expect(signOut).toHaveBeenCalled();
  expect(ofKnown().length).toBeGreaterThanOrEqual(3);
  stop();
});

/** Stands on another screen meanwhile. */
function Feed() {
  useFeedQuery({ id: "account" });
  return <CurrencyScreen />;
}

test("a currency counts as chosen once the server says so", async () => {
  const currency = (isoCode: string, name: string) => ({
    __typename: "Currency",
    isoCode,
    name,
    flagSymbol: null,
  });
  const dollar = currency("USD", "US dollar");
  const chosen = (isoCode: string) => ({
    userSetPreferredPricingCurrency: {
      user: { __typename: "User", id: "12", preferredPricingCurrency: { currency: currency(isoCode, "") } },
      userErrors: [],
    },
  });
  let answer = chosen("USD");
  const { requests } = await renderScreen(<Feed />, {
    network: {
      FeedQuery: { feed: null },
      PreferredCurrency: { currentUser: { ...currentUser, preferredPricingCurrency: null } },
      Currencies: { currencies: [dollar, currency("EUR", "Euro")] },
      SetPreferredCurrency: () => answer,
    },
  });
  const selected = () =>
    screen
      .getAllByTestId("currency_row")
      .map((row) => row.props.accessibilityState?.selected ?? row.props["aria-selected"]);
  const asksForHome = () => requests.some(({ name }) => name === "HomeFeed");

  await fireEvent.press(await screen.findByText("Euro (EUR)"));
  await waitFor(() => expect(sharedSlot("toastDescription", null).peek()).toMatchObject({ type: "error" }));
  expect(selected()).toEqual([true, false]);
  expect(asksForHome()).toBe(false);

  const countFeeds = () => requests.filter(({ name }) => name === "FeedQuery").length;
  const feedsBefore = countFeeds();
  answer = chosen("EUR");
  await fireEvent.press(screen.getByText("Euro (EUR)"));
  await waitFor(() => expect(selected()).toEqual([false, true]));
  await waitFor(() => expect(asksForHome()).toBe(true));
  // Its prices are old ones, too.
  await waitFor(() => expect(countFeeds()).toBeGreaterThan(feedsBefore));
});

test("a currency whose answer is lost counts as chosen when the server has taken it", async () => {
  const currency = (isoCode: string) => ({
    __typename: "Currency",
    isoCode,
    name: isoCode,
    flagSymbol: null,
  });
  let preferred = "USD";
  const { requests } = await renderScreen(<CurrencyScreen />, {
    network: {
      PreferredCurrency: () => ({
        currentUser: { ...currentUser, preferredPricingCurrency: { currency: currency(preferred) } },
      }),
      Currencies: { currencies: [currency("USD"), currency("EUR")] },
      SetPreferredCurrency() {
        preferred = "EUR";
        throw new TypeError("Network request failed");
      },
    },
  });
  await fireEvent.press(await screen.findByText("EUR (EUR)"));
  await waitFor(() => expect(requests.some(({ name }) => name === "HomeFeed")).toBe(true));
});

test("confetti that is switched on falls at once, and goes with the switch", async () => {
  setPersistedState("confettiEnabled", false);
  await renderScreen(<AppearanceSettingsScreen />);
  const confetti = () => getPortalSignal(OUTER_CONTAINER).value;
  const toggle = async () => fireEvent.press(await screen.findByLabelText("Confetti"));
  await toggle();
  expect(confetti()).toBeTruthy();
  await toggle();
  expect(confetti()).toBeNull();
});

test("the pass comes with a fresh token, which stands in the header alone", async () => {
  await authStorage.storeAuthTokens("expired", "refresh");
  const authPayload = { accessToken: "fresh", refreshToken: "next", expiresIn: 3600 };
  const answers = [new Response(null, { status: 401 }), { code: "TOVO-PASS:1" }];
  const { requests } = await renderScreen(<MyTovoPassScreen />, {
    network: {
      RefreshAccessToken: { accessTokenRefresh: { authPayload, userErrors: [] } },
      "/api/wallet-pass": () => answers.shift(),
    },
  });
  expect(await screen.findByLabelText("Your pass as a code to scan")).toBeOnTheScreen();
  const asked = requests.filter(({ name }) => name === "/api/wallet-pass");
  expect(asked.map(({ headers }) => headers.get("authorization"))).toEqual([
    "Bearer expired",
    "Bearer fresh",
  ]);
  expect(asked.map(({ url }) => new URL(url).search)).toEqual(["", ""]);
});
