import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";

const card = (id: string, brand: string, lastDigits: string) => ({
  __typename: "PayPaymentCard",
  id,
  paymentCard: { __typename: "PaymentCard", brand, lastDigits },
});

const address = (id: string, city: string) => ({
  __typename: "PayAddress",
  id,
  userPreferred: id === "home",
  address: { __typename: "MailingAddress", country: "US", city },
});

async function enterCard() {
  const fields = {
    "Card number": "5555555555554444",
    Expiry: "12/49",
    "Security code": "987",
    "Name on card": "Ada Moreau",
  };
  for (const [label, text] of Object.entries(fields)) {
    await fireEvent.changeText(await screen.findByLabelText(label), text);
  }
}

const PayUserStatus = { payUserStatus: { __typename: "PayUserStatus", status: "confirmed", confirm: null } };

test("a card that is added in the wallet stands among the others", async () => {
  // The library warns of the function that gets an address from the search.
  jest.spyOn(console, "warn").mockImplementation();
  const add = jest.fn().mockReturnValue({ payAddressAdd: { payAddress: { id: "a" }, userErrors: [] } });
  const cards = [card("a", "visa", "4242"), card("b", "unknown", "0005")];
  const { navigation } = await renderNavigation(undefined, {
    network: {
      PayUserStatus,
      PayAddresses: { payAddresses: { nodes: [] } },
      PayPaymentCards: () => ({ payPaymentCards: { nodes: [...cards] } }),
      CallerIdentificationSignature: { callerIdentificationSignature: null },
      CountryNames: { countries: [] },
      CountryAddressFields: {
        country: { __typename: "Country", code: "US", zones: [], formatting: { edit: "{city}" } },
      },
      "/sessions": { token: "token" },
      AddAddress: add,
      PayPaymentCardAdd: () => {
        cards.push(card("c", "master", "4444"));
        return { payPaymentCardAdd: { payPaymentCard: cards[2], userErrors: [] } };
      },
    },
  });
  await act(async () => navigation.navigate("PaySettings"));
  expect(await screen.findByLabelText("Visa, ends in 4242")).toBeOnTheScreen();
  expect(screen.getByLabelText("Card, ends in 0005")).toBeOnTheScreen();
  await fireEvent.press(screen.getByText("Add a card"));

  await enterCard();
  for (const label of ["First name", "Last name", "City"]) {
    await fireEvent.changeText(await screen.findByLabelText(label), "x");
  }
  await fireEvent.press(screen.getByLabelText("Street address"));
  await fireEvent.changeText(await screen.findByLabelText("Search for your address"), "12 Alder Lane");
  await fireEvent.press(screen.getByText("Use “12 Alder Lane”"));
  await fireEvent.press(screen.getByText("Save card"));
  // The wallet has no address yet.
  await fireEvent.press(await screen.findByText("Save address"));
  expect(await screen.findByLabelText("Mastercard, ends in 4444")).toBeOnTheScreen();
  expect(add).toHaveBeenCalledWith({
    address: { firstName: "x", lastName: "x", country: "US", address1: "12 Alder Lane", city: "x" },
  });
});

test("a card's bills go to any of the wallet's addresses, and a refusal of its phone number is shown", async () => {
  const add = jest.fn().mockReturnValue({
    payPaymentCardAdd: { payPaymentCard: null, userErrors: [{ field: ["phoneNumber"], message: "invalid" }] },
  });
  const { navigation } = await renderNavigation(undefined, {
    network: {
      PayAddresses: { payAddresses: { nodes: [address("studio", "Ottawa"), address("home", "Portland")] } },
      CallerIdentificationSignature: { callerIdentificationSignature: null },
      CountryNames: { countries: [] },
      CountryAddressFields: { country: null },
      "/sessions": { token: "token" },
      PayPaymentCardAdd: add,
    },
  });
  await act(async () => navigation.navigate("PayAddPaymentCardV2"));
  await enterCard();
  await fireEvent.press(screen.getByLabelText(/^Bills go to.*Portland/s));
  await fireEvent.press(await screen.findByLabelText(/Ottawa/));
  await fireEvent.press(screen.getByText("Save card"));
  expect(await screen.findByText("This doesn’t look right.")).toBeOnTheScreen();
  expect(add).toHaveBeenCalledWith({
    cardToken: "token",
    billingAddress: expect.objectContaining({ city: "Ottawa" }),
    origin: "TOVO_APP",
  });
});

test("a card for a plan with interest is added as one, and a refusal says which cards can pay", async () => {
  const add = jest.fn().mockReturnValue({
    payPaymentCardAdd: {
      payPaymentCard: null,
      userErrors: [{ field: ["paymentCard", "base"], message: "only_debit_card_allowed" }],
    },
  });
  const installmentsDetails = { __typename: "InstallmentsDetails", financingType: "INTEREST" };
  const { navigation } = await renderNavigation(undefined, {
    network: {
      InstallmentsPlanOfOrder: { order: { __typename: "Order", id: "7", installmentsDetails } },
      InstallmentsPaymentCards: { payPaymentCards: { nodes: [] } },
      PayAddresses: { payAddresses: { nodes: [address("home", "Portland")] } },
      PayPaymentCards: { payPaymentCards: { nodes: [] } },
      CallerIdentificationSignature: { callerIdentificationSignature: null },
      CountryAddressFields: { country: null },
      "/sessions": { token: "token" },
      PayPaymentCardAdd: add,
    },
  });
  await act(async () => navigation.navigate("InstallmentsPaymentSettings", { orderId: "7" }));
  await fireEvent.press(await screen.findByText("Add a card"));
  await enterCard();
  await fireEvent.press(screen.getByText("Save card"));
  expect(await screen.findByText(/debit/)).toBeOnTheScreen();
  expect(add).toHaveBeenCalledWith(expect.objectContaining({ origin: "TOVO_APP_INTEREST_BEARING" }));
});

test("an address is added, refused at its field, and corrected", async () => {
  const payAddress = { __typename: "PayAddress", id: "a" };
  const add = jest
    .fn()
    .mockReturnValueOnce({
      payAddressAdd: {
        payAddress: null,
        userErrors: [{ field: ["address", "city"], message: "No such city" }],
      },
    })
    .mockReturnValue({ payAddressAdd: { payAddress, userErrors: [] } });
  jest.spyOn(console, "warn").mockImplementation();
  const { navigation } = await renderNavigation(undefined, {
    network: {
      PayUserStatus,
      PayPaymentCards: { payPaymentCards: { nodes: [] } },
      PayAddresses: { payAddresses: { nodes: [] } },
      CountryNames: { countries: [] },
      CountryAddressFields: {
        country: { __typename: "Country", code: "US", zones: [], formatting: { edit: "{city}" } },
      },
      AddAddress: add,
    },
  });
  await act(async () => navigation.navigate("PaySettings"));
  await fireEvent.press(await screen.findByText("Add an address"));
  await fireEvent.press(await screen.findByText("Save address"));
  expect(screen.getAllByText("Please fill this in.")).toHaveLength(4);
  await fireEvent.press(screen.getByLabelText(/^Street address/));
  await fireEvent.changeText(await screen.findByLabelText("Search for your address"), "12 Alder Lane");
  await fireEvent.press(screen.getByText("Use “12 Alder Lane”"));
  for (const label of ["First name", "Last name", "City"]) {
    await fireEvent.changeText(await screen.findByLabelText(label), "x");
  }
  await fireEvent.press(screen.getByText("Save address"));
  expect(await screen.findByText("No such city")).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByLabelText("City"), "Portland");
  await fireEvent.press(screen.getByText("Save address"));
  await waitFor(() => expect(screen.queryByText("Save address")).toBeNull());
  expect(add).toHaveBeenLastCalledWith({
    address: { firstName: "x", lastName: "x", country: "US", address1: "12 Alder Lane", city: "Portland" },
  });
});
