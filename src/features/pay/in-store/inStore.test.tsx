import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { renderNavigation } from "@/testing/renderNavigation";

const toast = sharedSlot("toastDescription", null);

const address = { __typename: "MailingAddress", address1: "48 Larch Street", country: "US" };
const card = (id: string, billingAddress: object | null) => ({
  __typename: "PayPaymentCard",
  id,
  billingAddress,
  paymentCard: { __typename: "PaymentCard", brand: "visa", lastDigits: id },
});

async function open(PayPaymentCards: unknown, PaymentCardUpdate?: unknown) {
  const { navigation, requests } = await renderNavigation(null, {
    network: { PayPaymentCards, PaymentCardUpdate },
  });
  await act(async () => navigation.navigate("Account.InStorePurchases"));
  return () => requests.filter(({ name }) => name === "PaymentCardUpdate").map(({ sent }) => sent);
}

test("a card's switch shows what the server has taken, and each press asks for what it shows", async () => {
  let isOn = false;
  let refuses = true;
  let isAnswerLost = false;
  const cards = () => {
    const first = card("4242", address);
    const paymentCard = { ...first.paymentCard, retailCardBuyerIdentificationEnabled: isOn };
    return { payPaymentCards: { nodes: [{ ...first, paymentCard }, card("4444", null)] } };
  };
  const sent = await open(cards, (update: Record<string, unknown>) => {
    if (refuses) return { payPaymentCardUpdate: { payPaymentCard: null, userErrors: [{ message: "No" }] } };
    isOn = update.retailCardBuyerIdentificationEnabled === true;
    if (isAnswerLost) throw new TypeError("offline");
    const [payPaymentCard] = cards().payPaymentCards.nodes;
    return { payPaymentCardUpdate: { payPaymentCard, userErrors: [] } };
  });
  const visa = await screen.findByRole("switch", { name: "Visa ending in 4242" });
  const isChecked = () => visa.props.accessibilityState.checked;

  await fireEvent.press(visa);
  await waitFor(() => expect(toast.value).toMatchObject({ type: "error" }));
  await waitFor(() => expect(isChecked()).toBe(false));

  refuses = false;
  await fireEvent.press(visa);
  await fireEvent.press(visa);
  await waitFor(() => expect(sent()).toHaveLength(3));
  expect(sent().map((update) => update.retailCardBuyerIdentificationEnabled)).toEqual([true, true, false]);
  expect(sent()[0]).toMatchObject({ cardId: "4242", address: { country: "US" } });
  await waitFor(() => expect(isChecked()).toBe(false));

  isAnswerLost = true;
  await act(async () => {
    toast.value = null;
  });
  await fireEvent.press(visa);
  await waitFor(() => expect(sent()).toHaveLength(4));
  await waitFor(() => expect(isChecked()).toBe(true));
  expect(toast.value).toBeNull();

  // The server takes no card without its address.
  expect(screen.getByRole("switch", { name: "Visa ending in 4444" })).toBeDisabled();
});

test("only who has no cards is told so", async () => {
  let answer: (cards: unknown) => void = () => undefined;
  await open(() => new Promise((resolve) => (answer = resolve)));
  expect(screen.queryByText("No cards saved")).toBeNull();
  await act(async () => answer(new Error("down")));
  await screen.findByTestId("query-error");
  expect(screen.queryByText("No cards saved")).toBeNull();
  await fireEvent.press(screen.getByText("Try again"));
  await act(async () => answer({ payPaymentCards: { nodes: [] } }));
  await screen.findByText("No cards saved");
});
