import {
  formatMoneyV2,
  formatPercentageDiscount,
  getCurrencySymbol,
  isEssentiallyZeroOrLess,
  multiplyMoneyV2,
  parseValue,
  subtractMoneyV2,
  sumMoneyV2,
} from "./money";

const usd = (amount: string) => ({ amount, currencyCode: "USD" });

test.each([
  [usd("1405.95"), undefined, "$1,405.95"],
  [usd("-5.5"), undefined, "-$5.50"],
  [usd("12.00"), { minimumFractionDigits: 0 }, "$12"],
  [usd("12.50"), { minimumFractionDigits: 0 }, "$12.50"],
  [usd("12.50"), { minimumFractionDigits: 0, maximumFractionDigits: 0 }, "$13"],
  [{ amount: "1200", currencyCode: "JPY" }, undefined, "¥1,200"],
  [{ amount: "", currencyCode: "" }, undefined, ""],
])("writes %p with %p as %s", (money, options, text) => {
  expect(formatMoneyV2(money, options)).toBe(text);
});

test("sums keep every cent", () => {
  expect(sumMoneyV2([usd("0.1"), usd("0.2"), usd("90071992547409.93")])).toEqual(usd("90071992547410.23"));
  expect(subtractMoneyV2(usd("1"), usd("2.05"))).toEqual(usd("-1.05"));
  expect(subtractMoneyV2(usd("-0.05"), usd("-0.05"))).toEqual(usd("0.00"));
  expect(multiplyMoneyV2(usd("-19.99"), -1)).toEqual(usd("19.99"));
  expect(multiplyMoneyV2(usd("10.10"), 0.5)).toEqual(usd("5.050"));
});

test("what has no amount leaves the sum without one", () => {
  for (const broken of [null, usd("many"), usd("")]) {
    expect(parseValue(sumMoneyV2([usd("1"), broken]).amount)).toBeNaN();
  }
  expect(isEssentiallyZeroOrLess(usd("0.00000001"))).toBe(true);
  expect(isEssentiallyZeroOrLess(usd("0.01"))).toBe(false);
});

test("discounts", () => {
  const discount = (price: string, originalPrice: string, formatAsPositive?: boolean) =>
    formatPercentageDiscount({ price: usd(price), originalPrice: usd(originalPrice), formatAsPositive });
  expect(discount("75", "100")).toBe("-25%");
  expect(discount("75", "100", true)).toBe("25%");
  for (const none of [discount("100", "100"), discount("120", "100"), discount("1", "0")]) {
    expect(none).toBeUndefined();
  }
});

test("symbols", () => {
  expect(["USD", "EUR", "JPY"].map(getCurrencySymbol)).toEqual(["$", "€", "¥"]);
});
