import { compileDeliveryTemplate, DESTINATION } from "./deliveryTemplate";
import { displayArrivesBeforeChristmas, wordingOf } from "./shippingChoice";

const now = Date.parse("2024-03-05T12:00:00Z");
const HOUR = 3_600_000;
const after = (hours: number) => new Date(now + hours * HOUR).toISOString();
const usd = (amount: string) => ({ __typename: "MoneyV2" as const, amount, currencyCode: "USD" });

test.each([
  ["Here for {deliverycost}", { cost: usd("5.00") }, "Here for $5"],
  [
    "{MinTransitTime}–{maxtransittime} days",
    { minCalendarDaysToDelivery: 3, maxTransitTime: 176_400 },
    "3–3 days",
  ],
  ["By {maxdeliverydateshort}", { deliveryAt: "2024-03-05T12:00:00" }, "By Tue, Mar 5"],
  ["Within {countdown}", { expiresAt: after(26 + 5 / 60) }, "Within 26h 5m"],
  ["Within {countdown}", { expiresAt: after(-0.1) }, undefined],
  ["Always {new placeholder} and { countdown }", {}, "Always {new placeholder} and { countdown }"],
  [" ", {}, undefined],
])("%j becomes what is known of the delivery", (template, facts, text) => {
  const onMissing = jest.fn();
  expect(compileDeliveryTemplate(template, facts, { now, onMissing })?.join("")).toBe(text);
  expect(onMissing).not.toHaveBeenCalled();
});

test("what isn't known is left out and told, and the address keeps its place", () => {
  const missing: string[] = [];
  const template =
    "To {destination} for {deliveryCost}, in {mintransittime} days, by {maxdeliverydateshort}, {countdown}";
  const facts = { minCalendarDaysToDelivery: 0, deliveryAt: "soon" };
  const sentence = compileDeliveryTemplate(template, facts, { now, onMissing: (name) => missing.push(name) });
  expect(sentence?.slice(0, 4)).toEqual(["To ", DESTINATION, " for ", ""]);
  expect(missing).toEqual(["deliveryCost", "mintransittime", "maxdeliverydateshort", "countdown"]);
});

test.each([
  ["tovo_promise", "4.95", true, false, "HolidayLine.paidDelivery"],
  ["tovo_promise", null, true, false, "HolidayLine.unknownShippingCost"],
  ["tovo_promise", "0.00", true, false, "TovoPromiseLine.freeDelivery"],
  ["tovo_promise", "4.95", true, true, "TovoPromiseLineNext.paidDelivery"],
  ["other", "4.95", true, false, "UnbrandedLine.paidDelivery"],
])("a delivery of %s for %s is worded by who stands by it", (handle, amount, isHoliday, isNext, wording) => {
  const facts = {
    cost: amount === null ? null : usd(amount),
    deliveryAt: "",
    brandedPromise: { __typename: "ShippingPromise" as const, handle, compactLogo: null },
  };
  expect(Object.values(wordingOf(facts, { isHoliday, isNext })).join(".")).toBe(wording);
});

test("the holidays begin and end to the second", () => {
  const days = [
    "2025-12-18T23:59:59Z",
    "2025-12-19T00:00:00Z",
    "2025-12-24T23:59:59Z",
    "2025-12-25T00:00:00Z",
    "",
  ];
  expect(days.map(displayArrivesBeforeChristmas)).toEqual([false, true, true, false, false]);
});
