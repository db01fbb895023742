import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { captureRef } from "react-native-view-shot";
import type { SentRequest } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";

const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });

const planWith = (amountPaid: string, rest = {}) => ({
  order: {
    __typename: "Order",
    id: "7",
    reze: { __typename: "Reze", id: "3", name: "Moss" },
    billingAddress: { __typename: "MailingAddress", country: "US" },
    installmentsDetails: {
      __typename: "InstallmentsDetails",
      status: "due",
      financingType: "SPLIT_PAY",
      amountPaid: usd(amountPaid),
      amountNextDue: usd("25.00"),
      amountRemaining: usd(String(100 - Number(amountPaid))),
      paymentProgress: String(Number(amountPaid) / 100),
      timeline: null,
      ...rest,
    },
  },
});

const card = (id: string, lastDigits: string) => ({
  __typename: "PayPaymentCard",
  id,
  paymentCard: { __typename: "PaymentCard", brand: "visa", lastDigits },
});

const made = { installmentsPayment: { id: "p", amount: usd("25.00") }, userErrors: [] };
const refused = (message: string) => ({ userErrors: [{ message }] });
const challenge = (id: string) => ({
  userErrors: [],
  challengeTemplate: "three_d_secure",
  challengeContent: [{ challenges: [{ id, token: `token-${id}`, redirectionUrl: "https://bank.test" }] }],
});
const lost = () => {
  throw new TypeError("The connection was lost");
};

/** Opens the form; `pay` answers each payment that is sent, `plan` each question for the plan. */
const cards = { payPaymentCards: { nodes: [card("a", "4242"), card("b", "4444")] } };

async function open({
  pay,
  plan = () => planWith("25.00"),
  wallet = () => cards,
}: {
  pay: () => unknown;
  plan?: () => unknown;
  wallet?: () => unknown;
}) {
  jest.spyOn(console, "warn").mockImplementation();
  jest.mocked(captureRef).mockResolvedValue("picture");
  const payments: SentRequest["sent"][] = [];
  const app = await renderNavigation(undefined, {
    network: {
      InstallmentsPlanOfOrder: plan,
      InstallmentsPaymentCards: wallet,
      InstallmentsDisclosure: { installmentsDisclosure: "<p>Terms</p>" },
      InstallmentsPaymentCreate: async (sent: SentRequest["sent"]) => {
        payments.push(sent);
        return { installmentsPaymentCreate: await pay() };
      },
    },
  });
  await act(async () => app.navigation.navigate("MakeInstallmentPayment", { orderId: "7" }));
  return { ...app, payments };
}
const pressPay = async (amount = "$25.00") => {
  const button = await screen.findByRole("button", { name: `Pay ${amount}`, disabled: false });
  await fireEvent.press(button);
};

test("a payment that is pressed twice is sent once, and thanked for", async () => {
  let answer = (_: unknown) => {};
  const { payments, navigation } = await open({
    pay: () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  });
  const button = await screen.findByRole("button", { name: "Pay $25.00", disabled: false });
  await fireEvent.press(button);
  await fireEvent.press(button);
  await waitFor(() => expect(payments).toHaveLength(1));
  // Nobody leaves without knowing whether they have paid.
  await fireEvent.press(screen.getByLabelText("Close"));
  await act(async () => navigation.goBack());
  await act(async () => answer(made));
  expect(await screen.findByText("You paid $25.00 with VISA 4242.")).toBeOnTheScreen();
  expect(payments).toEqual([
    expect.objectContaining({
      payPaymentCardId: "a",
      amount: { amount: "25.00", currencyCode: "USD" },
      evidence: "picture",
    }),
  ]);
  await fireEvent.press(screen.getByText("Done"));
  expect(screen.queryByText("Thank you!")).toBeNull();
});

test("a payment whose answer is lost is sent again as it was, and as a new one after an answer", async () => {
  const pay = jest.fn().mockImplementationOnce(lost).mockReturnValueOnce(refused("card_declined"));
  const { payments } = await open({ pay: pay.mockReturnValue(made) });
  await pressPay();
  expect(await screen.findByText(/you only pay once/)).toBeOnTheScreen();
  await pressPay();
  expect(await screen.findByText(/Your card was declined/)).toBeOnTheScreen();
  await pressPay();
  expect(await screen.findByText("Thank you!")).toBeOnTheScreen();
  expect(payments[1]).toEqual(payments[0]);
  expect(payments[2]?.idempotencyKey).not.toBe(payments[0]?.idempotencyKey);
});

test("a payment that was made though its answer was lost is not sent again", async () => {
  let paid = "25.00";
  const { payments } = await open({
    plan: () => planWith(paid),
    pay: () => {
      paid = "50.00";
      return lost();
    },
  });
  await pressPay();
  expect(await screen.findByText("You paid $25.00 with VISA 4242.")).toBeOnTheScreen();
  expect(await screen.findByLabelText("Paid $50.00")).toBeOnTheScreen();
  expect(payments).toHaveLength(1);
});

const silentLender = () =>
  planWith("25.00", { __typename: "InstallmentsDetailsError", code: "installments_service_error" });

test.each([
  ["is lost", lost],
  ["is an error", silentLender],
])(
  "before another card pays, the plan has to tell that the first one didn't; its answer %s",
  async (_, answer) => {
    let plan = () => planWith("25.00") as unknown;
    const { payments } = await open({ plan: () => plan(), pay: lost });
    plan = answer;
    await pressPay();
    expect(await screen.findByText(/you only pay once/)).toBeOnTheScreen();

    await fireEvent.press(screen.getByRole("button", { name: "Visa ending in 4242" }));
    await fireEvent.press(screen.getByLabelText("Visa ending in 4444"));
    await pressPay();
    await screen.findByRole("button", { name: "Pay $25.00", disabled: false });
    expect(payments).toHaveLength(1);

    // It was slow, not lost.
    plan = () => planWith("50.00");
    await pressPay();
    expect(await screen.findByText("You paid $25.00 with VISA 4242.")).toBeOnTheScreen();
    expect(payments).toHaveLength(1);
  },
);

test("after a bank's question the payment is sent with its answer; who closes it twice is let go", async () => {
  const { payments } = await open({
    pay: jest.fn().mockReturnValueOnce(challenge("one")).mockReturnValueOnce(challenge("two")),
  });
  await pressPay();
  await fireEvent.press(await screen.findByTestId("THREE_D_SECURE_CLOSE_BUTTON"));
  await screen.findByRole("button", { name: "Pay $25.00", disabled: false });
  expect(payments).toHaveLength(2);
  expect(payments[1]).toMatchObject({
    evidence: "picture",
    challengeAnswers: [{ challengeId: "one", token: "token-one" }],
  });
  expect(payments[1]?.idempotencyKey).not.toBe(payments[0]?.idempotencyKey);
  expect(screen.queryByTestId("THREE_D_SECURE_CLOSE_BUTTON")).toBeNull();
  expect(screen.queryByText(/didn’t go through/)).toBeNull();
});

test.each([
  ["12,5", "$12.50"],
  [".75", "$0.75"],
  ["75", "$75.00"],
  ["75.01", undefined],
  ["-5", undefined],
  ["0", undefined],
  ["1.234", undefined],
  ["1e1", undefined],
])("an amount typed as %s", async (typed, paid) => {
  await open({ pay: () => made });
  await fireEvent.press(await screen.findByText("Another amount"));
  await fireEvent.changeText(await screen.findByPlaceholderText("0.00"), typed);
  if (paid) expect(screen.getByRole("button", { name: `Pay ${paid}` })).toBeOnTheScreen();
  else expect(screen.getByText("Enter an amount up to what’s left to pay.")).toBeOnTheScreen();
});

test("a plan with interest is settled with its payoff, not with all that was still to come", async () => {
  const interest = {
    financingType: "INTEREST",
    amountPayoff: usd("70.00"),
    amountInterestRebate: usd("5.00"),
  };
  const { payments } = await open({ plan: () => planWith("25.00", interest), pay: () => made });
  await fireEvent.press(await screen.findByText("Everything that’s left"));
  await pressPay("$70.00");
  await waitFor(() => expect(payments).toMatchObject([{ amount: { amount: "70.00" } }]));
});

test("a plan that doesn't load can be asked for again", async () => {
  const plan = jest.fn().mockReturnValueOnce(new Error("Down")).mockReturnValue(planWith("25.00"));
  await open({ plan, pay: () => made });
  await fireEvent.press(await screen.findByTestId("error-view-cta"));
  expect(await screen.findByText("How much")).toBeOnTheScreen();
});

test("cards that don't load are asked for as often as the user likes; who gives up is told why they can't pay", async () => {
  const wallet = jest.fn(() => new Error("Down"));
  await open({ pay: () => made, wallet });
  await fireEvent.press(await screen.findByText("Try again"));
  await waitFor(() => expect(wallet).toHaveBeenCalledTimes(2));
  await fireEvent.press(await screen.findByText("Not now"));
  expect(await screen.findByText(/Your cards couldn’t be loaded/)).toBeOnTheScreen();
  expect(screen.queryByText(/has no card yet/)).toBeNull();
});
