import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";

const card = (id: string, brand: string, lastDigits: string) => ({
  __typename: "PayPaymentCard",
  id,
  paymentCard: { __typename: "PaymentCard", brand, lastDigits },
});

test("a card that is added in the wallet stands among the others", async () => {
  const cards = [card("a", "visa", "4242"), card("b", "unknown", "0005")];
  const { navigation } = await renderNavigation(undefined, {
    network: {
      PayPaymentCards: () => ({ payPaymentCards: { nodes: [...cards] } }),
      CallerIdentificationSignature: { callerIdentificationSignature: null },
      CountryNames: { countries: [] },
      CountryAddressFields: {
        country: { __typename: "Country", code: "US", zones: [], formatting: { edit: "{city}" } },
      },
      "/sessions": { token: "token" },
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

  const fields = {
    "Card number": "5555555555554444",
    "Expiry (MM/YY)": "12/49",
    "Security code": "987",
    "Name on card": "Ada Moreau",
    "First name": "Ada",
    "Last name": "Moreau",
    "Street address": "12 Alder Lane",
    City: "Portland",
  };
  for (const [label, text] of Object.entries(fields)) {
    await fireEvent.changeText(await screen.findByLabelText(label), text);
  }
  await fireEvent.press(screen.getByText("Save card"));
  expect(await screen.findByLabelText("Mastercard, ends in 4444")).toBeOnTheScreen();
});
