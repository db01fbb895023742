import { shouldShowDiscount } from "./price";

const usd = (amount: string) => ({ amount, currencyCode: "USD" });

test.each([
  ["below what it was", usd("100.00"), false, undefined, true],
  ["as it was", usd("9.5"), false, undefined, false],
  ["undercut by another price", undefined, false, usd("8.00"), true],
  ["with nothing to compare", undefined, false, undefined, false],
  ["hidden", usd("100.00"), true, usd("8.00"), false],
])("a price %s", (_case, reference, isHidden, alternative, expected) => {
  expect(shouldShowDiscount(reference, usd("9.50"), isHidden, alternative)).toBe(expected);
});
