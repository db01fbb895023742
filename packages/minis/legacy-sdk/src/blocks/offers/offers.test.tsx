/*
 * Checks the discount by itself, then the texts of the countdown and the expiry of a whole card.
 * The latter two run on fake timers that start at a fixed noon, and each end is given as a
 * distance from it, so the results don't depend on the real clock.
 */
import { act, screen } from "@testing-library/react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { Countdown } from "./Countdown";
import { calculateDiscountPercentage } from "./calculateDiscountPercentage";
import { ProductOfferCard } from "./ProductOfferCard";

const dollars = (amount: string) => ({ amount, currencyCode: "USD" });
const [second, hour, day] = [1_000, 3_600_000, 86_400_000];
const now = new Date("2026-05-17T12:00:00Z").getTime();

// The cents go first. 605 to 405 is 200 / 605, about 33.06, and 10 to 9 is exactly 10. In the last
// row both are 0, and 0 / 0 is no finite number, which gives "0".
test.each([
  ["605.95", "405.95", "33"],
  ["10.99", "9.99", "10"],
  ["0.99", "0.49", "0"],
])("from %s to %s are %s percent", (full, discounted, expected) => {
  expect(calculateDiscountPercentage(dollars(full), dollars(discounted))).toBe(expected);
});

describe("at noon", () => {
  beforeEach(() => void jest.useFakeTimers({ now }));
  afterEach(() => void jest.useRealTimers());

  // 429 seconds are 7 minutes and 9 seconds. An end that has passed stays at zero and doesn't
  // count below it.
  test.each([
    [7 * day, "Expiring soon"],
    [3 * day, "3 days left"],
    [day, "1 day left"],
    [5 * hour + 429 * second, "05:07:09"],
    [42 * second, "00:42"],
    [-hour, "00:00"],
  ])("an end in %d ms is told as %s", async (left, expected) => {
    await renderLegacyMini(
      <Countdown expiresAt={new Date(now + left)} isExpired={false} onExpiry={() => {}} />,
    );
    expect(screen.getByTestId("countdown-mini")).toHaveTextContent(expected);
  });

  test("an offer expires while it is shown", async () => {
    const offer = {
      title: "Lamp",
      discountedPrice: dollars("75.00"),
      originalPrice: dollars("100.00"),
      expiresAt: new Date(now + 3 * second).toISOString(),
    };
    await renderLegacyMini(<ProductOfferCard offer={offer} />);
    expect(screen.getByText("-25%")).toBeOnTheScreen();
    // One second is left here, so the offer must still hold; the next step reaches its end.
    await act(() => jest.advanceTimersByTimeAsync(2 * second));
    expect(screen.queryByText("Expired")).toBeNull();
    await act(() => jest.advanceTimersByTimeAsync(second));
    expect(screen.getByText("Expired")).toBeOnTheScreen();
    expect(screen.queryByText("-25%")).toBeNull();
  });
});
