import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { observeEventBus, produceEventBusEvent } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { renderApp } from "@/testing/renderApp";
import { renderScreen } from "@/testing/renderScreen";
import { ClaimReturn } from "./ClaimReturn";
import { DeliveryPredictionsDetails } from "./DeliveryPredictionsDetails";
import { getLineItemsGroups } from "./getLineItemsGroups";
import type { OrderArrivalFragment, OrderPromiseFragment } from "./promise.generated";
import { getPromiseDate, getPromises } from "./promiseDates";
import { TovoPromiseButton } from "./TovoPromiseButton";

const late = {
  __typename: "BrandedPromise",
  id: "p",
  handle: "TOVO_PROMISE",
  status: "ELIGIBLE",
  maximumEstimatedDeliveryTime: "2024-03-05T12:00:00",
  formattedPromisedDeliveryDate: "March 5",
  logoUrl: null,
  deliveryAgreement: null,
  eligibleAmount: { __typename: "MoneyV2", amount: "5.00", currencyCode: "USD" },
} as OrderPromiseFragment;

const orderWith = (agreements: (string | null)[], promises: object[], estimate: string | null = null) =>
  ({
    id: "1",
    reze: { id: "7" },
    lineItems: {
      nodes: agreements.map((corvaneDeliveryAgreementId, index) => ({
        id: String(index),
        deliveryAgreement: corvaneDeliveryAgreementId && { corvaneDeliveryAgreementId },
      })),
    },
    brandedPromises: promises,
    etaInfo: { estimatedTimeOfDelivery: estimate },
  }) as unknown as OrderArrivalFragment;

const estimate = "2024-03-08T12:00:00";

test.each([
  ["the promised day before the estimate", orderWith(["a", "a"], [late], estimate), "Tue, Mar 5"],
  [
    "the server's words where there is no time",
    orderWith([], [{ ...late, maximumEstimatedDeliveryTime: null }]),
    "March 5",
  ],
  ["an estimate that nobody stands by", orderWith([], [{ ...late, handle: null }], estimate), "Fri, Mar 8"],
  ["nothing of items that come apart", orderWith(["a", null], [late], estimate), null],
  ["nothing where nothing is known", orderWith(["a"], []), null],
])("a confirmation tells %s", async (_, order, day) => {
  await renderApp(<DeliveryPredictionsDetails order={order} />);
  expect(!!screen.queryByText("Delivery by")).toBe(day !== null);
  if (day) screen.getByText(day);
});

test("items stand below what covers them, the earliest promise first", () => {
  const on = (id: string | null) => ({ deliveryAgreement: id === null ? null : { id } });
  const promise = (agreement: string, day: string) => ({
    ...late,
    ...on(agreement),
    maximumEstimatedDeliveryTime: day,
  });
  const promises = [
    promise("x", "2024-03-12"),
    promise("y", "2024-03-09"),
    promise("elsewhere", "2024-03-01"),
  ];
  const groups = getLineItemsGroups([on("x"), on("y"), on(null)], promises);
  expect(groups.map((group) => [group.promise?.deliveryAgreement?.id, group.lineItems])).toEqual([
    ["y", [on("y")]],
    ["x", [on("x")]],
    [undefined, [on(null)]],
  ]);
});

test("of what can be claimed, the earliest day counts; it hides what can't be claimed", () => {
  const on = (status: string, time: string | null) =>
    ({ ...late, status, maximumEstimatedDeliveryTime: time }) as OrderPromiseFragment;
  const [soon, later] = [on("ELIGIBLE", "2024-03-09T12:00:00"), on("ELIGIBLE", "2024-03-12T12:00:00")];
  const inTime = on("INELIGIBLE", "2024-03-01T12:00:00");
  const order = { brandedPromises: [soon, inTime, later] };
  expect(getPromises("ELIGIBLE", order)).toEqual([later, soon]);
  expect(getPromiseDate("ELIGIBLE", order)).toEqual({ date: "Mar 9", promise: soon });
  expect(getPromises("INELIGIBLE", order)).toEqual([]);
  expect(getPromises("INELIGIBLE", { brandedPromises: [inTime] })).toEqual([inTime]);
  for (const time of [null, "soon"]) {
    expect(getPromiseDate("ELIGIBLE", { brandedPromises: [on("ELIGIBLE", time)] })).toBeNull();
  }
  expect(getPromiseDate("ELIGIBLE", { brandedPromises: null })).toBeNull();
});

const toast = sharedSlot("toastDescription", null);
const wallet = (...cards: string[]) => ({
  payPaymentCards: { nodes: cards.map((id) => ({ __typename: "PayPaymentCard", id })) },
  payAddresses: { nodes: [] },
  payUserStatus: { status: "confirmed" },
});

async function openClaim(network: Record<string, unknown>) {
  const heard = jest.fn();
  const stop = observeEventBus(["branded_promise_claimed"], heard);
  const app = await renderApp(
    <TovoPromiseButton brandedPromise={late} orderId="1" brokerId="7" text="Late" />,
    { network },
  );
  await fireEvent.press(screen.getByText("Late"));
  const claims = () => app.requests.filter(({ name }) => name === "BrandedPromiseClaim");
  return { heard, stop, claims };
}

test("a late order is claimed once, however often somebody presses", async () => {
  let pay = () => {};
  const claimed = { brandedPromise: { ...late, status: "REDEEMED" }, userErrors: [] };
  const { heard, stop, claims } = await openClaim({
    PaySavedDetails: wallet("card"),
    BrandedPromiseClaim: () =>
      new Promise((resolve) => {
        pay = () => resolve({ brandedPromiseClaimSubmit: claimed });
      }),
  });
  await screen.findByText(/We’re sorry/);
  const button = screen.getByRole("button", { name: "Claim $5.00" });
  await act(() => Promise.all([fireEvent.press(button), fireEvent.press(button)]));
  await waitFor(() => expect(claims()).toHaveLength(1));
  await act(async () => pay());
  await waitFor(() => expect(heard).toHaveBeenCalledTimes(1));
  expect(heard.mock.calls[0]?.[0]).toEqual({ orderId: "1" });
  expect(claims()).toHaveLength(1);
  await waitFor(() => expect(screen.queryByText(/We’re sorry/)).toBeNull());
  stop();
});

test.each([
  [
    "the server refuses",
    { brandedPromiseClaimSubmit: { userErrors: [{ message: "Came in time." }] } },
    "Came in time.",
  ],
  [
    "no word comes of it",
    { brandedPromiseClaimSubmit: null },
    "Your claim didn’t go through. Please try again.",
  ],
  ["the server fails", new Error("Internal"), "Your claim didn’t go through. Please try again."],
])("a claim can be tried again when %s", async (_, answer, text) => {
  const { heard, stop, claims } = await openClaim({
    PaySavedDetails: wallet("card"),
    BrandedPromiseClaim: answer,
  });
  await screen.findByText(/We’re sorry/);
  await fireEvent.press(screen.getByRole("button", { name: "Claim $5.00" }));
  await waitFor(() => expect(toast.peek()).toMatchObject({ type: "error", text }));
  await fireEvent.press(await screen.findByRole("button", { name: "Claim $5.00" }));
  await waitFor(() => expect(claims()).toHaveLength(2));
  expect(heard).not.toHaveBeenCalled();
  stop();
});

test("what was claimed though its answer was lost is told, and not claimed again", async () => {
  let unreachable = 3;
  const lose = () => {
    throw new TypeError("Network request failed");
  };
  const { heard, stop, claims } = await openClaim({
    PaySavedDetails: wallet("card"),
    BrandedPromiseClaim: lose,
    OrderPromises: () =>
      unreachable-- > 0
        ? lose()
        : { order: { __typename: "Order", id: "1", brandedPromises: [{ ...late, status: "REDEEMED" }] } },
  });
  await screen.findByText(/We’re sorry/);
  const claim = async () => fireEvent.press(await screen.findByRole("button", { name: "Claim $5.00" }));
  await claim();
  await waitFor(() => expect(toast.peek()).toMatchObject({ type: "error" }));
  await waitFor(() => expect(heard).toHaveBeenCalled());
  await claim();
  await waitFor(() => expect(toast.peek()?.text).toMatch(/\$5.00/));
  expect(claims()).toHaveLength(1);
  stop();
});

const claimedOrder = { id: "1", reze: { __typename: "Reze" as const, id: "7" }, brandedPromises: [late] };

test("the claim comes back with who went to add a card, and not with who didn't", async () => {
  const slot = sharedSlot("fromTovoPromise", undefined);
  const { cover, comeBack } = await renderScreen(<ClaimReturn order={claimedOrder} />, {
    network: { PaySavedDetails: wallet("card") },
  });
  const leave = async () => {
    slot.value = "gid://tovoapp/Order/1";
    await cover();
  };
  await leave();
  await comeBack();
  expect([slot.peek(), screen.queryByText("Our promise")]).toEqual([undefined, null]);

  await leave();
  await act(async () => produceEventBusEvent("pay_payment_card_updated"));
  await comeBack();
  await screen.findByText("Our promise");
  expect(slot.peek()).toBeUndefined();
});

test("the claim comes back on one page only, where both the order's and its package's are open", async () => {
  const slot = sharedSlot("fromTovoPromise", undefined);
  const { cover, comeBack } = await renderScreen(<ClaimReturn order={claimedOrder} />, {
    network: { PaySavedDetails: wallet("card") },
  });
  slot.value = "1";
  await cover();
  await act(async () => produceEventBusEvent("pay_payment_card_updated"));
  // The page above this one was the first to be seen again.
  await act(async () => {
    slot.value = undefined;
  });
  await comeBack();
  expect(screen.queryByText("Our promise")).toBeNull();
});

test("a link can lead to the claim itself", async () => {
  await renderScreen(<ClaimReturn order={claimedOrder} isAskedFor />, {
    network: { PaySavedDetails: wallet("card") },
  });
  await screen.findByText("Our promise");
});
