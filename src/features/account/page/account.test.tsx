import { useApolloClient } from "@apollo/client/react";
import { PayConfirmStatus } from "@app/schema";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useEffect } from "react";
import * as keychain from "react-native-keychain";
import * as phone from "react-native-passkeys";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { sleep } from "@/core/lib/sleep";
import { setPersistedState } from "@/core/storage/persistedState";
import { beginSession, endSession } from "@/network/session/authentication";
import { renderNavigation } from "@/testing/renderNavigation";
import { renderScreen } from "@/testing/renderScreen";
import { setConnected } from "@/testing/setConnected";
import { AccountNotificationStack } from "./AccountNotificationStack";
import { AccountScreen } from "./AccountScreen";
import { useAccountPasskeyNotification } from "./useAccountPasskeyNotification";

function Session({ id = "12" }: { id?: string }) {
  const client = useApolloClient();
  useEffect(() => {
    beginSession(client, id);
    return endSession;
  }, [client, id]);
  return null;
}

const userOf = (id: string, account = "BasicAccount") => ({
  currentUser: {
    __typename: "User",
    id,
    publicId: "p",
    tovoAccountUuid: "u",
    displayName: "Ada",
    email: "ada@mail.example",
    avatar: null,
  },
  accounts: [{ __typename: account, id: "7", primary: true, email: "ada@mail.example" }],
});
const order = (id: string) => ({
  __typename: "Order",
  id,
  displayStatus: "delivered",
  reze: { __typename: "Reze", id, name: `Store ${id}` },
  lineItems: { __typename: "OrderLineItemConnection", nodes: [] },
});
const card = (id: string, lastDigits: string) => ({
  __typename: "PayPaymentCard",
  id,
  paymentCard: { __typename: "PaymentCard", brand: "visa", lastDigits },
});
const history = (account?: string) => ({
  deliveriesOrdersList: {
    __typename: "DeliveriesOrdersListConnection",
    nodes: ["1", "2", "3", "4"].map(order),
    pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
  },
  accounts: userOf("12", account).accounts,
});
const everything = {
  CurrentUser: userOf("12"),
  AccountsAvatar: userOf("12"),
  PayUserStatus: {
    payUserStatus: { __typename: "PayUserStatus", status: PayConfirmStatus.confirmed, confirm: null },
  },
  PayPaymentCards: { payPaymentCards: { nodes: [card("a", "4242"), card("b", "0005")] } },
  OrderHistory: history(),
  FeedQuery: { feed: null },
  ProductListQuery: { productList: null },
  ShopsFollowed: { shopsFollowed: null },
  WebauthnCredentials: { webauthnCredentials: [] },
};

describe("the page", () => {
  const open = async (network: object = {}) => {
    const app = await renderNavigation(<Session />, { network: { ...everything, ...network } });
    await act(async () => app.navigation.navigate("Account"));
    return app;
  };

  test("a part that fails says so, and the others stand", async () => {
    let isDown = true;
    await open({
      OrderHistory: () => (isDown ? new Error("Down") : everything.OrderHistory),
      FeedQuery: () => (isDown ? new Error("Down") : everything.FeedQuery),
    });
    await screen.findByText("Ada");
    await screen.findByLabelText("Visa, ends in 4242");
    isDown = false;
    await waitFor(() => expect(screen.getAllByText("Try again")).toHaveLength(2));
    for (const retry of screen.getAllByText("Try again")) await fireEvent.press(retry);
    await screen.findByText("Store 3");
    await waitFor(() => expect(screen.queryByText("Try again")).toBeNull());
    // The history has the rest.
    expect(screen.queryByText("Store 4")).toBeNull();
  });

  test("what shows no failure of its own comes once the connection is back", async () => {
    const { requests } = await open({
      ProductListQuery: new TypeError("offline"),
      ShopsFollowed: new TypeError("offline"),
      PayUserStatus: new TypeError("offline"),
    });
    await screen.findByText("Ada");
    await setConnected(false);
    const parts = ["ProductListQuery", "ShopsFollowed", "PayUserStatus"];
    const countOf = (part: string) => requests.filter(({ name }) => name === part).length;
    await waitFor(() => expect(parts.map(countOf)).not.toContain(0));
    await act(() => sleep(100));
    const before = parts.map(countOf);
    await setConnected(true);
    await waitFor(() => {
      for (const [place, part] of parts.entries()) expect(countOf(part)).toBeGreaterThan(before[place] ?? 0);
    });
  });

  test("a store that is followed elsewhere is asked for", async () => {
    const { requests } = await open();
    const asked = () => requests.filter(({ name }) => name === "ShopsFollowed").length;
    await screen.findByText("Ada");
    await waitFor(() => expect(asked()).toBe(1));
    await act(async () => produceEventBusEvent("reze_follow_was_changed", { rezeId: "2", action: "follow" }));
    await waitFor(() => expect(asked()).toBe(2));
  });

  test("who has no photo is told where to add one, during one visit", async () => {
    setPersistedState("avatarTooltipSeen", null);
    const { navigation } = await open();
    await screen.findByTestId("avatar-tooltip");
    await act(async () => navigation.navigate("Account.Settings"));
    await act(async () => navigation.goBack());
    await screen.findByText("Ada");
    expect(screen.queryByTestId("avatar-tooltip")).toBeNull();
  });

  test("who can't be told who they are still gets to the settings", async () => {
    await open({ AccountsAvatar: new Error("Down") });
    await screen.findByTestId("error-view-cta");
    expect(screen.getByLabelText("Settings")).toBeOnTheScreen();
  });

  test("a card opens also when it never arrives, and the page is there again afterwards", async () => {
    const { navigation } = await open();
    await fireEvent.press(await screen.findByLabelText("Visa, ends in 0005"));
    const overlay = () => screen.getByTestId("card-transition", { includeHiddenElements: true });
    expect(overlay()).toHaveStyle({ opacity: 1 });
    // Here nothing has a layout, and so the card can't set out.
    expect(await screen.findByTestId("pay-card-details-header")).toHaveTextContent("Visa •••• 0005");
    await act(async () => navigation.goBack());
    expect(overlay()).toHaveStyle({ opacity: 0 });
  });

  test.each([
    ["UnverifiedAccount", PayConfirmStatus.confirmed, "guest-sign-in-card"],
    ["BasicAccount", PayConfirmStatus.must_confirm_phone_number, "phone-verification-card"],
  ])("a user with an %s and a wallet that is %s is shown the %s", async (account, status, testID) => {
    await open({
      CurrentUser: userOf("12", account),
      OrderHistory: history(account),
      PayUserStatus: { payUserStatus: { __typename: "PayUserStatus", status, confirm: null } },
      UserPhoneNumberConfirmInitiate: new Error("Down"),
    });
    expect(await screen.findByTestId(testID)).toBeOnTheScreen();
  });
});

const Invitation = () => <AccountNotificationStack {...useAccountPasskeyNotification()} />;

describe("the invitation to add a passkey", () => {
  const title = "Sign in faster next time with a passkey";
  const open = (id = "12", page = <Invitation />, network: object = {}) =>
    renderScreen(
      <>
        <Session id={id} />
        {page}
      </>,
      {
        network: {
          ...everything,
          CurrentUser: userOf(id),
          AccountsAvatar: userOf(id),
          WebauthnRegistrationInitiate: {
            webauthnRegistrationInitiate: { options: { challenge: "c" }, userErrors: [] },
          },
          WebauthnRegistrationComplete: {
            webauthnRegistrationComplete: {
              webauthnCredential: { __typename: "WebauthnCredential", id: "2", externalId: "new" },
              userErrors: [],
            },
          },
          ...network,
        },
      },
    );

  beforeEach(() => {
    serverFlags.value = { ...EMPTY_ENABLED_FLAGS, features: [FeatureFlag.AccountPasskeyNotice] };
    setPersistedState("accountPasskeyNotificationDismissed", null);
    jest.mocked(keychain.getSupportedBiometryType).mockResolvedValue("FaceID" as keychain.BIOMETRY_TYPE);
    jest.mocked(phone.isSupported).mockReturnValue(true);
    jest.mocked(phone.create).mockResolvedValue({ id: "new" } as never);
  });
  afterEach(() => jest.useRealTimers());
  afterAll(() => {
    serverFlags.value = undefined;
  });

  test.each([
    ["has been sent away", () => screen.getByLabelText("Dismiss")],
    ["has done its work", () => screen.getByText(title)],
  ])("stays away from a user once it %s, and not from the next one", async (_, button) => {
    await open();
    await screen.findByText(title);
    await fireEvent.press(button());
    await waitFor(() => expect(screen.queryByText(title)).toBeNull());
    await screen.unmount();

    await open();
    await act(() => sleep(100));
    expect(screen.queryByText(title)).toBeNull();
    await screen.unmount();

    await open("13");
    await screen.findByText(title);
  });

  test("stays when no passkey was made", async () => {
    jest.mocked(phone.create).mockRejectedValue(new Error("Cancelled"));
    await open();
    await fireEvent.press(await screen.findByText(title));
    await waitFor(() => expect(phone.create).toHaveBeenCalled());
    await act(async () => undefined);
    expect(screen.getByText(title)).toBeOnTheScreen();
  });

  test("stands there from the start, since the page waits for it", async () => {
    // However slow the machine is.
    jest.useFakeTimers({ doNotFake: ["queueMicrotask", "setImmediate", "nextTick"] });
    await open("12", <AccountScreen />);
    await screen.findByText("Saved");
    screen.getByText(title);
  });

  function lateCredentials() {
    let resolve = (_: object) => {};
    return {
      WebauthnCredentials: () =>
        new Promise<object>((settle) => {
          resolve = settle;
        }),
      answer: () => resolve(everything.WebauthnCredentials),
    };
  }

  test("comes with the next visit when it is late", async () => {
    const { answer, ...credentials } = lateCredentials();
    const { cover, comeBack } = await open("12", <AccountScreen />, credentials);
    await screen.findByText("Saved");
    await act(async () => answer());
    await act(() => sleep(100));
    expect(screen.queryByText(title)).toBeNull();
    await cover();
    await comeBack();
    await screen.findByText(title);
  });

  test("is reported from the account page, also when it came while the user was elsewhere", async () => {
    const reported = jest.spyOn(analyticsReporter, "reportEvent").mockReturnValue();
    const { answer, ...credentials } = lateCredentials();
    const { navigation } = await renderNavigation(<Session />, {
      network: { ...everything, ...credentials },
    });
    await act(async () => navigation.navigate("Account"));
    await screen.findByText("Saved");
    await act(async () => navigation.navigate("Account.Settings"));
    await act(async () => answer());
    await act(async () => navigation.goBack());
    await fireEvent.press(await screen.findByText(title));
    expect(reported.mock.calls.map(([event]) => event)).toContainEqual(
      expect.objectContaining({
        interactionType: InteractionType.PasskeyAccountNotificationTapped,
        pageType: PageType.AccountProfile,
      }),
    );
  });
});
