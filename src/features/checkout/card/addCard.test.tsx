import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { WebView } from "react-native-webview";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { observeEventBus } from "@/core/eventBus";
import { type Answers, fakeNetwork } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";

const view = jest.mocked(WebView as unknown as (props: Record<string, unknown>) => null);
const NUMBER = "4242424242424242";
const shippingAddress = { firstName: "Ada", address1: "12 Alder Lane", city: "Portland", country: "US" };
const added = {
  payPaymentCardAdd: { payPaymentCard: { __typename: "PayPaymentCard", id: "card" }, userErrors: [] },
};
const refused = (field: string[], message: string) => ({
  payPaymentCardAdd: { payPaymentCard: null, userErrors: [{ field, message }] },
});
const challenged = {
  payPaymentCardAdd: {
    payPaymentCard: null,
    threeDSecureAuthenticationRequest: { redirectUrl: "https://bank.test/ask", verificationId: "v" },
    userErrors: [],
  },
};

async function begin(answers: Answers, brands: string[] = []) {
  // The library warns of the function that tells how a screen has closed.
  jest.spyOn(console, "warn").mockImplementation();
  let tokens = 0;
  const network = {
    CallerIdentificationSignature: { callerIdentificationSignature: { signature: "caller-secret" } },
    CountryNames: { countries: [] },
    CountryAddressFields: { country: null },
    StoreDomain: { reze: { __typename: "Reze", id: "7", name: "Boots", mycorvaneDomain: "boots.test" } },
    "/meta.json": { corvane_pay_enabled_card_brands: brands },
    PayPaymentCards: { payPaymentCards: { nodes: [] } },
    "/sessions": () => ({ token: `token-${++tokens}` }),
    ...answers,
  };
  const { navigation } = await renderNavigation(undefined, { network });
  const requests = fakeNetwork(network);
  const params = {
    brokerId: "7",
    referrer: "cart",
    checkout: { __typename: "Checkout", id: "k", url: "https://pay.test/k/tovopay", cartId: "c" },
    progress: { status: "pay account created", phoneNumber: "+1 5" },
    shippingAddress,
  };
  await act(async () =>
    navigation.push("Checkout", {
      screen: "CheckoutOnboarding",
      params: { screen: "AddPaymentCard", params },
    }),
  );
  await screen.findByLabelText("Card number");
  return {
    path: () => focusedRoutes(navigation.getState()).map(({ name }) => name),
    sent: (name: string) => requests.filter((request) => request.name === name).map(({ sent }) => sent),
    requests,
  };
}

async function enterCard(number = NUMBER) {
  await fireEvent.changeText(screen.getByLabelText("Card number"), number);
  await fireEvent.changeText(screen.getByLabelText(/^Expiry/), "12/49");
  await fireEvent.changeText(screen.getByLabelText("Security code"), "987");
  await fireEvent.changeText(screen.getByLabelText("Name on card"), "Ada Moreau");
}
const save = () => fireEvent.press(screen.getByText("Save card and continue"));

test("a card goes to the vault alone, and leads on to the payment once it is in the wallet", async () => {
  const heard = jest.fn();
  const stop = observeEventBus(["pay_payment_card_updated"], heard);
  const { path, sent, requests } = await begin({ PayPaymentCardAdd: added });
  await save();
  expect(await screen.findByText("Check the card number.")).toBeOnTheScreen();
  await enterCard();
  expect(screen.queryByText("Check the card number.")).toBeNull();
  const { onClick } = screen.getByRole("button", { name: "Save card and continue" }).props;
  await act(async () => [onClick({}), onClick({})]);
  await waitFor(() => expect(path()).toEqual(["Checkout", "ReviewAndPay"]));
  stop();

  expect(heard).toHaveBeenCalledTimes(1);
  expect(sent("PayPaymentCardAdd")).toEqual([{ cardToken: "token-1", billingAddress: shippingAddress }]);
  expect(JSON.stringify(sent("/sessions"))).toContain(NUMBER);
  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  const others = requests
    .filter(({ name }) => name !== "/sessions")
    .map(({ url, sent: body }) => [url, body]);
  for (const secret of [NUMBER, '"987"', "token-1", "caller-secret"]) {
    expect(JSON.stringify(stored)).not.toContain(secret);
    if (secret !== "token-1") expect(JSON.stringify(others)).not.toContain(secret);
  }
});

test("a card's bills go where the order goes, unless that is unticked", async () => {
  const add = jest.fn(() => added);
  await begin({ PayPaymentCardAdd: add });
  await enterCard();
  await fireEvent.press(screen.getByLabelText("Same as shipping address, 12 Alder Lane, Portland, US"));
  await save();
  expect(screen.getByLabelText(/^Street address.*fill this in/)).toBeOnTheScreen();
  expect(add).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText("Same as shipping address"));
  expect(screen.queryByLabelText(/^Street address/)).toBeNull();
  await save();
  await waitFor(() =>
    expect(add).toHaveBeenCalledWith(expect.objectContaining({ billingAddress: shippingAddress })),
  );
});

test("after a lost answer the same card isn't added twice; a refused one is left anew", async () => {
  const add = jest
    .fn()
    .mockRejectedValueOnce(new TypeError("offline"))
    .mockReturnValueOnce(refused(["paymentCard", "base"], "failed_to_create_credit_card"))
    .mockReturnValue(added);
  const { path, sent } = await begin({ PayPaymentCardAdd: add });
  await enterCard();
  await save();
  await waitFor(() => expect(add).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(screen.getByLabelText("Card number")).toBeEnabled());
  await save();
  expect(await screen.findByTestId("errorMessageBanner")).toHaveTextContent(/couldn’t be added/);
  await waitFor(() => expect(screen.getByLabelText("Card number")).toBeEnabled());
  await save();
  await waitFor(() => expect(path().at(-1)).toBe("ReviewAndPay"));
  expect(sent("PayPaymentCardAdd").map(({ cardToken }) => cardToken)).toEqual([
    "token-1",
    "token-1",
    "token-2",
  ]);
});

test("a card that was added though its answer was lost is in the wallet, and not sent again", async () => {
  let isOffline = false;
  const cards = [{ id: "old" }];
  const { path, sent } = await begin({
    PayPaymentCardAdd() {
      cards.push({ id: "card" });
      isOffline = true;
      throw new TypeError("offline");
    },
    PayPaymentCards() {
      if (isOffline) throw new TypeError("offline");
      return { payPaymentCards: { nodes: [...cards] } };
    },
  });
  await enterCard();
  await save();
  await waitFor(() => expect(sent("PayPaymentCardAdd")).toHaveLength(1));
  await waitFor(() => expect(screen.getByLabelText("Card number")).toBeEnabled());
  isOffline = false;
  await save();
  await waitFor(() => expect(path().at(-1)).toBe("ReviewAndPay"));
  expect(sent("PayPaymentCardAdd")).toHaveLength(1);
});

test("a bank's question that is left adds nothing and blames nobody; one that is answered decides", async () => {
  const complete = jest
    .fn()
    .mockRejectedValueOnce(new TypeError("offline"))
    .mockReturnValueOnce({
      payPaymentCardCompleteVerificationAndVault: {
        payPaymentCard: null,
        userErrors: [{ field: ["paymentCard", "base"], message: "three_d_secure_authentication_failed" }],
      },
    })
    .mockReturnValue({ payPaymentCardCompleteVerificationAndVault: added.payPaymentCardAdd });
  const { path, sent } = await begin({
    PayPaymentCardAdd: challenged,
    PayPaymentCardCompleteVerificationAndVault: complete,
  });
  await enterCard();
  await save();
  const close = await screen.findByTestId("THREE_D_SECURE_CLOSE_BUTTON");
  await fireEvent.press(close);
  await waitFor(() => expect(screen.getByLabelText("Card number")).toBeEnabled());
  expect(complete).not.toHaveBeenCalled();
  expect(path().at(-1)).toBe("AddPaymentCard");
  expect(screen.getByLabelText("Card number")).toHaveDisplayValue("4242 4242 4242 4242");

  const answerBank = async () => {
    await save();
    await screen.findByText("Your bank’s check");
    const page = view.mock.lastCall?.[0] as { onMessage: (event: object) => void };
    const nativeEvent = { data: JSON.stringify({ type: "3ds_completed" }), url: "https://bank.test/ask" };
    await act(async () => page.onMessage({ nativeEvent }));
  };
  await answerBank();
  await waitFor(() => expect(screen.getByLabelText("Card number")).toBeEnabled());
  // What the server made of the answer is lost: it is asked for, and not the user.
  await save();
  expect(await screen.findByText(/bank didn’t confirm/)).toBeOnTheScreen();
  expect(sent("PayPaymentCardAdd")).toHaveLength(2);
  await waitFor(() => expect(screen.getByLabelText("Card number")).toBeEnabled());
  await answerBank();
  await waitFor(() => expect(path().at(-1)).toBe("ReviewAndPay"));
  expect(complete).toHaveBeenLastCalledWith({ verificationId: "v", billingAddress: shippingAddress });
});

test("a store's refusal of a brand is told before anything is sent, an address's refusal at its field", async () => {
  const { sent } = await begin(
    { PayPaymentCardAdd: refused(["billingAddress", "city"], "Not in this country") },
    ["master", "american_express"],
  );
  await enterCard();
  expect(await screen.findByText("Boots doesn’t take this kind of card.")).toBeOnTheScreen();
  await save();
  expect(sent("/sessions")).toEqual([]);
  await enterCard("378282246310005");
  await save();
  expect(await screen.findByText("Not in this country")).toBeOnTheScreen();
  expect(screen.getByLabelText("City")).toHaveDisplayValue("Portland");
});
