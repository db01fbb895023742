import "@/app/texts";
import { formatMoneyV2 } from "@/core/money";
import { condenseTovoCashAmount } from "./condenseTovoCashAmount";
import { expirationReminderSummary, formatTransactionDate, formatUpcomingExpiration } from "./expirations";

const now = new Date(2030, 4, 10, 15);
beforeEach(() => void jest.useFakeTimers({ now }));
afterEach(() => void jest.useRealTimers());

const ending = (day: number, amount: string, currencyCode = "USD") => ({
  __typename: "TovoCashExpiration" as const,
  date: `2030-05-${String(day).padStart(2, "0")}`,
  expiresAt: new Date(2030, 4, day, 23, 59).toISOString(),
  money: { __typename: "MoneyV2" as const, amount, currencyCode },
});

test.each([
  ["adds up, dated by the first", [ending(12, "0.70"), ending(11, "0.40")], "$1.10", "tomorrow"],
  ["too little to tell of", [ending(11, "0.40")], undefined, undefined],
  ["today until its end, not yesterday", [ending(9, "5"), ending(10, "2")], "$2.00", "today"],
  ["the third day still, not the fourth", [ending(13, "3"), ending(14, "5")], "$3.00", "May 13"],
  ["dollars of two countries", [ending(11, "2", "CAD"), ending(12, "5")], "CA$2.00", "tomorrow"],
  ["a date that can't be read", [{ ...ending(11, "2"), date: "soon" }], undefined, undefined],
])("cash that ends soon: %s", (_case, expirations, cash, day) => {
  const summary = expirationReminderSummary({ expirations, now });
  expect([summary?.formattedExpiringSoonCash, summary?.formattedShortExpirationDate]).toEqual([cash, day]);
});

test("days are named where the phone is", () => {
  const names = [-1, 0, 1, 400].map((days) =>
    formatTransactionDate(new Date(2030, 4, 10 + days, 0, 1).toISOString()),
  );
  expect(names).toEqual(["yesterday", "today", "tomorrow", "Jun 14, 2031"]);
  expect([
    formatUpcomingExpiration(new Date(2030, 4, 9).toISOString()),
    formatUpcomingExpiration("?"),
  ]).toEqual(["May 9", "-"]);
});

test.each([
  ["99.99", "$99.99"],
  ["1234.99", "$1,234"],
  ["-120.50", "-$121"],
])("a balance of %s is written %s in a narrow place", (amount, text) => {
  const balance = { amount, currencyCode: "USD" };
  expect(condenseTovoCashAmount(balance)).toBe(text);
  expect(formatMoneyV2(balance)).toContain(amount.slice(-2));
});
