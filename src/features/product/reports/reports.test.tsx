import { renderHook } from "@testing-library/react-native";
import "@/app/texts";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import type { Cart } from "@/features/cart/data/cart";
import type { LoadedProduct } from "@/features/product/context";
import { formatDeliveryInfo } from "./formatDeliveryInfo";
import { describeShippingFacts, type ShownShippingFacts } from "./shippingReport";
import { type ProductReporter, useProductDetailsReporting } from "./useProductDetailsReporting";
import { VariantSelectionMethod } from "./variantSelectionMethod";

const usd = (amount: string) => ({ amount, currencyCode: "USD" });

test.each([
  [undefined, 0, 3, "1–3 days"],
  [undefined, 2, 0, "same-day delivery"],
  [undefined, 5, 5, "5 days"],
  [undefined, undefined, 4, "4 days"],
  [undefined, undefined, undefined, null],
  ["0.0", 2, 12, "Free shipping, 2–12 d"],
  ["5.0", undefined, undefined, "$5 shipping"],
  ["5.5", 1, 1, "$5.50 shipping in 1 day"],
])("delivery for %s in %s to %s days is told as %s", (cost, min, max, expected) => {
  expect(formatDeliveryInfo(cost ? usd(cost) : undefined, min, max)).toBe(expected);
});

const HOUR = 3600;
test.each([
  ["the server's own days", { minCalendarDaysToDelivery: 0, minTransitTime: 48 * HOUR }, 0],
  ["begun days of the way", { minTransitTime: 25 * HOUR }, 2],
  ["nothing", { minTransitTime: 0 }, undefined],
])("a product's delivery is reported by %s", (_case, facts, minDeliveryDays) => {
  const deliveryLocation = { address: { country: "US" } };
  const shown = { facts: { deliveryLocation, ...facts }, price: usd("5") } as unknown as ShownShippingFacts;
  expect(describeShippingFacts(shown)).toMatchObject({
    minDeliveryDays,
    hasDeliveryEstimate: minDeliveryDays !== undefined,
    shippingAddressCountry: "US",
    shippingAddressCity: "unknown",
    variantCost: 5,
  });
});

const coat = { id: "7", reze: { id: "42", corvaneId: "9" } } as LoadedProduct;
const cart = { id: "c", reze: { id: "42" } } as Cart;
const size = { optionName: "Size", selectionMethod: VariantSelectionMethod.OptionPill } as const;
const needs: [string, (reporter: ProductReporter) => void][] = [
  ["nothing", (reporter) => reporter.upsellOfferViewed({ cart })],
  ["product", (reporter) => reporter.variantInteraction({ action: "opened", ...size })],
  ["variant", (reporter) => reporter.upsellSheetOpened()],
  ["variant", (reporter) => reporter.goToCheckoutSnackBarShown("c")],
  ["variant", (reporter) => reporter.addToCartTapped({ quantity: 1, pageType: PageType.Product })],
];

test("what happens on a page is reported once the page knows what it happens to", async () => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
  const sent = (reporter: ProductReporter) =>
    needs.flatMap(([need, report]) => {
      reported.mockClear();
      report(reporter);
      return reported.mock.calls.length ? [need] : [];
    });
  const at = (product: LoadedProduct | undefined, variantId: string | null) => ({
    product,
    variantId,
    pageViewUuid: "view",
  });
  const { result, rerender } = await renderHook(useProductDetailsReporting, {
    initialProps: at(undefined, null),
  });
  // Sheets and timers keep the functions that they were given first.
  const reporter = result.current;
  expect(sent(reporter)).toEqual(["nothing"]);
  await rerender(at(coat, null));
  expect(sent(reporter)).toEqual(["nothing", "product"]);
  await rerender(at(coat, "70"));
  expect(sent(reporter)).toEqual(needs.map(([need]) => need));

  reporter.variantInteraction({ action: "selected", ...size, variantId: "71", index: 2 });
  expect(reported.mock.lastCall?.[0]).toMatchObject({
    interactionType: InteractionType.VariantOptionPillSelected,
    interactionValue: "Size|~|71|~|2",
    entityId: "7",
    brokerId: 42,
    pageViewUuid: "view",
  });
});
