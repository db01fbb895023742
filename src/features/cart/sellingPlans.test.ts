import { hasMultiplePriceAdjustments } from "./sellingPlans";

const adjustments = (...percentages: number[]) =>
  percentages.map((percentage) => ({ adjustmentValue: { percentage, amount: null } }));

test.each([
  [[10], false],
  [[10, 10], false],
  [[50, 10], true],
])("a subscription with %j percent off names a price for later payments: %s", (percentages, expected) => {
  expect(hasMultiplePriceAdjustments(adjustments(...percentages))).toBe(expected);
});
