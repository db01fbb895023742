import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { captureRef } from "react-native-view-shot";
import { sharedSlot } from "@/core/state/sharedState";
import type { SentRequest } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";

const card = (id: string, lastDigits: string) => ({
  __typename: "PayPaymentCard",
  id,
  paymentCard: { __typename: "PaymentCard", brand: "visa", lastDigits },
});
const cards = [card("a", "4242"), card("b", "4444")];

const refused = { userErrors: [{ message: "invalid_card" }] };
const challenge = {
  userErrors: [],
  challengeTemplate: "three_d_secure",
  challengeContent: [{ challenges: [{ id: "c", token: "t", redirectionUrl: "https://bank.test" }] }],
};

interface Options {
  isOn?: boolean;
  enable?: () => unknown;
  disable?: () => unknown;
  wallet?: unknown;
}

const toast = sharedSlot("toastDescription", null);
/** What the server has changed. */
let inPlan: object = {};

async function open({ isOn = false, enable, disable, wallet = { nodes: cards } }: Options) {
  inPlan = {};
  toast.value = null;
  jest.spyOn(console, "warn").mockImplementation();
  jest.mocked(captureRef).mockResolvedValue("picture");
  const sent: SentRequest["sent"][] = [];
  const plan = {
    __typename: "InstallmentsDetails",
    status: "due",
    autopayEnabled: isOn,
    autopayPaymentCard: isOn ? cards[0] : null,
  };
  const { navigation } = await renderNavigation(undefined, {
    network: {
      InstallmentsPlanOfPayOrder: () => ({ payInstallmentsOrderDetails: { ...plan, ...inPlan } }),
      InstallmentsPaymentCards: () => ({ payPaymentCards: wallet }),
      EnableAutopay: (variables: SentRequest["sent"]) => {
        sent.push(variables);
        return { installmentsAutopayEnable: enable?.() };
      },
      DisableAutopay: (variables: SentRequest["sent"]) => {
        sent.push(variables);
        return { installmentsAutopayDisable: disable?.() };
      },
    },
  });
  const ids = { orderId: "7", payOrderId: "plan-7" };
  await act(async () => navigation.navigate("InstallmentsPaymentSettings", ids));
  await screen.findByText(/^Visa ending in 4242|Your wallet has no card/);
  return sent;
}
const toldThat = (text: RegExp) =>
  waitFor(() => expect(toast.peek()).toMatchObject({ text: expect.stringMatching(text) }));

const autopay = (checked: boolean) =>
  screen.findByRole("switch", { name: "Pay automatically", checked, disabled: false });

test("a bank's question comes before autopay is on; if nothing comes of it, the plan says so", async () => {
  const enable = jest.fn().mockReturnValueOnce(challenge).mockReturnValueOnce(refused);
  const sent = await open({ enable });
  await fireEvent.press(await autopay(false));
  await fireEvent.press(await screen.findByTestId("THREE_D_SECURE_CLOSE_BUTTON"));
  await toldThat(/Autopay couldn’t be set up/);
  expect(await autopay(false)).toBeOnTheScreen();
  expect(screen.getByText(/Never miss an installment/)).toBeOnTheScreen();
  expect(sent).toEqual([
    expect.objectContaining({ payPaymentCardId: "a", evidence: "picture", challengeAnswers: null }),
    expect.objectContaining({ challengeAnswers: [{ challengeId: "c", token: "t" }] }),
  ]);
});

test("a card that is refused leaves the one that pays", async () => {
  const sent = await open({ isOn: true, enable: () => refused });
  await fireEvent.press(screen.getByLabelText("Visa ending in 4242"));
  // The same card again only closes the list.
  await fireEvent.press(screen.getByRole("radio", { name: "Visa ending in 4242" }));
  await fireEvent.press(screen.getByLabelText("Visa ending in 4242"));
  await fireEvent.press(screen.getByLabelText("Visa ending in 4444"));
  await waitFor(() => expect(sent).toHaveLength(1));
  await toldThat(/Autopay couldn’t be set up/);
  expect(await autopay(true)).toBeOnTheScreen();
  expect(screen.getByLabelText("Visa ending in 4242")).toBeOnTheScreen();
});

test("a change whose answer is lost counts as what the plan says of it", async () => {
  const lose = () => {
    throw new TypeError("offline");
  };
  await open({
    enable() {
      inPlan = { autopayEnabled: true, autopayPaymentCard: cards[0] };
      return lose();
    },
    disable: lose,
  });
  await fireEvent.press(await autopay(false));
  expect(await autopay(true)).toBeOnTheScreen();
  expect(toast.peek()).toBeNull();

  await fireEvent.press(await autopay(true));
  await toldThat(/couldn’t be switched off/);
  expect(await autopay(true)).toBeOnTheScreen();
});

test("autopay can be switched off without a card, and stays on when that is refused", async () => {
  const disable = jest.fn().mockReturnValueOnce(refused).mockReturnValue({ userErrors: [] });
  const sent = await open({ isOn: true, disable, wallet: { nodes: [] } });
  await fireEvent.press(await autopay(true));
  await toldThat(/couldn’t be switched off/);
  expect(await autopay(true)).toBeOnTheScreen();

  await fireEvent.press(await autopay(true));
  expect(await screen.findByText(/Never miss an installment/)).toBeOnTheScreen();
  expect(sent).toEqual([{ payOrderId: "plan-7" }, { payOrderId: "plan-7" }]);

  // On again needs a card.
  await fireEvent.press(await autopay(false));
  await toldThat(/Add a card that can pay/);
  expect(await autopay(false)).toBeOnTheScreen();
  expect(sent).toHaveLength(2);
});
