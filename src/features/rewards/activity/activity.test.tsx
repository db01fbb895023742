import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { addDays } from "date-fns/addDays";
import { AppState } from "react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { renderScreen } from "@/testing/renderScreen";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { ActivityScreen } from "./ActivityScreen";
import { groupActivityByDate, interweavePendingActivities, isTitleItem } from "./activityHistory";
import { createModelFor } from "./activityModel";
import { activitySheetTexts } from "./activitySheetTexts";
import type { CashActivityFragment } from "./cashActivity.generated";
import { formatDaysLeft, groupExpiringCash } from "./expiringCash";

const NOW = new Date(2030, 4, 10, 12);
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] }));
afterEach(() => jest.useRealTimers());

const usd = (amount: string) => ({ __typename: "MoneyV2" as const, amount, currencyCode: "USD" });
const inDays = (days: number, hour = 12) => {
  const date = addDays(NOW, days);
  date.setHours(hour, 0, 0, 0);
  return date.toISOString();
};

const movement = (
  event: CashActivityFragment["event"],
  amount = "5.00",
  rest?: Partial<CashActivityFragment>,
): CashActivityFragment => ({
  __typename: "TovoCashActivity",
  event,
  dateTime: inDays(0),
  money: usd(amount),
  expiresAt: null,
  isSpent: false,
  cashbackPercentage: null,
  resourceType: null,
  url: null,
  order: null,
  ...rest,
});

const logoImage = { url: "https://cdn.example/logo.png" };
const order = {
  id: "1",
  reze: { id: "2", name: "Olive", visualTheme: { id: "3", logoImage } },
} as unknown as CashActivityFragment["order"];

test.each([
  ["EARNED", "5.00", { order }, "Earned", "Olive · Today"],
  ["EARNED", "5.00", { order, cashbackPercentage: 0.015 }, "Earned", "Olive · 1.5% back · Today"],
  ["CREDITED", "5.00", {}, "Earned", "Today"],
  ["EXPIRED", "-5.00", { resourceType: "MARKETING_GIFT_REWARD" }, "Expired", "Gift · Today"],
  ["OTHER", "0.00", {}, "Earned", "Today"],
  ["OTHER", "-1.00", {}, "Spent", "Today"],
  ["PENDING", "-1.00", { order }, "Spent", "Olive · Pending"],
  ["PENDING", "1.00", {}, "Earned", "Pending"],
  ["NEWER_THAN_THE_APP", "-1.00", {}, "Spent", "Today"],
])("%s of %s with %j reads %s, %s", (event, amount, rest, title, details) => {
  const model = createModelFor(movement(event as "OTHER", amount, rest as Partial<CashActivityFragment>));
  expect(model).toMatchObject({ title, details });
});

test("only what is pending is dimmed", () => {
  expect(createModelFor(movement("PENDING", "1", { order })).decal).toEqual({ logoImage, opacity: 0.3 });
  expect(createModelFor(movement("EARNED", "1", { order })).decal).toEqual({ logoImage, opacity: 1 });
  expect(createModelFor(movement("GIFTED")).decal.opacity).toBe(1);
});

// The last day counts to its end, and what ended yesterday is gone.
test.each([
  [inDays(-1, 23), undefined, "It ended on May 9th, 2030."],
  [inDays(0, 0), "Ends today", "Spend it by May 10th, 2030."],
  [inDays(1, 0), "1 day left", "Spend it by May 11th, 2030."],
  [inDays(5, 23), "5 days left", "Spend it by May 15th, 2030."],
])("a gift until %s: %s, %s", (expiresAt, countdown, body) => {
  const gift = movement("GIFTED", "5.00", { expiresAt });
  expect(createModelFor(gift).formattedExpiresAt).toBe(countdown);
  expect(activitySheetTexts(gift)?.body).toBe(body);
  expect(createModelFor({ ...gift, isSpent: true }).formattedExpiresAt).toBeUndefined();
});

test("what is pending stands at its place in time, and the last page shows all of it", () => {
  const [recent, ancient] = [-2, -700].map((days) => movement("PENDING", "1", { dateTime: inDays(days) }));
  const [newer, older] = [-1, -30].map((days) => movement("EARNED", "1", { dateTime: inDays(days) }));
  const all = [recent, ancient, newer, older] as CashActivityFragment[];
  expect(interweavePendingActivities(all, true)).toEqual([newer, recent, older]);
  expect(interweavePendingActivities(all, false)).toEqual([newer, recent, older, ancient]);
});

test("months are those of the phone's calendar, with the year where another one begins", () => {
  const dates = [
    new Date(2030, 4, 31, 23, 30),
    new Date(2030, 4, 1, 0, 30),
    new Date(2030, 0, 5),
    new Date(2029, 11, 5),
    new Date(2029, 10, 5),
  ];
  const rows = groupActivityByDate(
    dates.map((date) => movement("EARNED", "1", { dateTime: date.toISOString() })),
  );
  expect(rows.filter(isTitleItem).map(({ title }) => title)).toEqual([
    "MAY",
    "JANUARY",
    "DECEMBER, 2029",
    "NOVEMBER",
  ]);
  const twins = groupActivityByDate([movement("EARNED"), movement("EARNED")]);
  expect(new Set(twins.map(({ key }) => key)).size).toBe(3);
});

test("cash that ends soon is one sum for each day and currency", () => {
  const groups = groupExpiringCash([
    { expiresAt: inDays(2), money: usd("1.00") },
    { expiresAt: inDays(-1), money: usd("2.00") },
    { expiresAt: inDays(0, 23), money: usd("3.10") },
    { expiresAt: inDays(0, 23), money: { amount: "7.00", currencyCode: "CAD" } },
    { expiresAt: inDays(4, 0), money: usd("9.00") },
  ]);
  const read = groups.map(
    ({ daysLeft, expiringAmount: { amount, currencyCode } }) =>
      `${amount} ${currencyCode} ${formatDaysLeft(daysLeft)}`,
  );
  expect(read).toEqual(["5.10 USD today", "7.00 CAD today", "1.00 USD in 2 days"]);
});

function Activity() {
  useSignedInUser("BasicAccount");
  return <ActivityScreen />;
}
const page = (nodes: CashActivityFragment[], endCursor: string | null = null) => ({
  tovoCashActivity: {
    __typename: "TovoCashActivityConnection",
    nodes,
    pageInfo: { __typename: "PageInfo", hasNextPage: !!endCursor, endCursor },
  },
});

test("a gift and what has ended explain themselves, and what comes later shows without a restart", async () => {
  let nodes = [movement("GIFTED", "5.00"), movement("EXPIRED", "-3.00"), movement("EARNED", "2.00")];
  let balance = "7.00";
  await renderScreen(<Activity />, {
    network: {
      CashActivityPage: () => page(nodes),
      TovoCashInfo: {
        tovoCashInfo: { __typename: "TovoCashInfo", eligibleTovoCashBackRate: 1, hasTovoCashBack: true },
      },
      TovoCashExtraInfo: () => ({
        payTovoCashBalance: { __typename: "PayTovoCashBalance", available: usd(balance) },
        tovoCashExpirations: {
          __typename: "TovoCashExpirationConnection",
          nodes: [
            {
              __typename: "TovoCashExpiration",
              date: "2030-05-10",
              expiresAt: inDays(0, 23),
              money: usd("0.40"),
            },
          ],
        },
      }),
    },
  });
  expect(await screen.findByText("$7.00")).toBeOnTheScreen();
  expect(await screen.findByText("$0.40 ends today")).toBeOnTheScreen();

  await fireEvent.press(screen.getByText("$5.00"));
  expect(await screen.findByText("You claimed $5.00")).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId("activity-item-modal-cta"));
  await fireEvent.press(screen.getByText("-$3.00"));
  expect(await screen.findByText("Some cash has ended")).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole("button", { name: "Close" }));

  nodes = [movement("EARNED", "1.23"), ...nodes];
  balance = "8.23";
  await act(async () => produceEventBusEvent("order_confirmed", {} as never));
  expect(await screen.findByText("$1.23")).toBeOnTheScreen();
  expect(await screen.findByText("$8.23")).toBeOnTheScreen();

  // A refund comes while the user is elsewhere.
  nodes = [movement("REFUNDED", "4.00"), ...nodes];
  balance = "12.23";
  const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
  for (const state of ["background", "active"] as const)
    await act(async () => listeners.forEach((listener) => void listener(state)));
  expect(await screen.findByText("$12.23")).toBeOnTheScreen();
  expect(await screen.findByText("$4.00")).toBeOnTheScreen();
});

test("the movements wait for the balance above them, but not for ever", async () => {
  await renderScreen(<Activity />, {
    network: {
      CashActivityPage: page([movement("EARNED", "2.00")]),
      TovoCashExtraInfo: () => new Promise(() => {}),
    },
  });
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.queryByText("$2.00")).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText("$2.00");
});

test("a new user sees the slides; without an answer there is another try", async () => {
  let answer: unknown = new Error("Down");
  await renderScreen(<Activity />, { network: { CashActivityPage: () => answer } });
  const retry = await screen.findByTestId("error-view-cta");
  expect(screen.queryByText("Your Tovo Cash starts here")).toBeNull();
  answer = page([]);
  await fireEvent.press(retry);
  await waitFor(() => expect(screen.getByText("Your Tovo Cash starts here")).toBeOnTheScreen());
});
