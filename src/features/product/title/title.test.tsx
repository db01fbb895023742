import { signal } from "@preact/signals-react";
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { type ProductDetails, ProductDetailsContext, useProductDetails } from "@/features/product/context";
import { ReviewsUIComponent, useReportProductReviewData } from "@/shop/reviews/componentReports";
import { renderApp } from "@/testing/renderApp";
import { AggregatedDiscounts } from "./AggregatedDiscounts";
import { MessageBubble } from "./MessageBubble";
import { ProductDetailsTitle } from "./ProductDetailsTitle";

const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
const coat = { title: "Coat", price: usd("75.00"), availableForSale: true, stockStatuses: ["LOW_STOCK"] };

function Title({ variant }: { variant: object }) {
  const page = {
    ...useProductDetails(),
    product: signal({ title: "Coat" }),
    selectedVariant: signal(variant),
  } as unknown as ProductDetails;
  const props: ComponentProps<typeof ProductDetailsContext> = { value: page };
  return (
    <ProductDetailsContext {...props}>
      <ProductDetailsTitle />
    </ProductDetailsContext>
  );
}

test.each([
  [
    "a reduced price with what it saves, and that few are left",
    { compareAtPrice: usd("100.00") },
    true,
    true,
  ],
  // Stores raise prices without touching the former one.
  ["no former price that was lower", { compareAtPrice: usd("50.00") }, false, true],
  ["no hurry for what is sold out", { availableForSale: false }, false, false],
])("shows %s", async (_, more, isReduced, isScarce) => {
  await renderApp(<Title variant={{ ...coat, ...more }} />);
  screen.getByText("$75.00");
  expect(!!screen.queryByText("25% off")).toBe(isReduced);
  expect(!!screen.queryByText(/^\$(100|50)/)).toBe(isReduced);
  expect(!!screen.queryByText(/Selling fast/)).toBe(isScarce);
});

test.each([
  [undefined, 40],
  [50, 49],
  [300, 14],
])("beside a price of %s points a discount takes %s characters", async (priceWidth, length) => {
  const text = "Fifteen percent off all that you buy for the first time, whatever it is";
  await renderApp(
    <AggregatedDiscounts text={text} bottomSheetTitle="First order" code="FIRST15" priceWidth={priceWidth} />,
  );
  await fireEvent.press(screen.getByText(`${text.slice(0, length)}…`));
  screen.getByText("FIRST15");
});

let report: ReturnType<typeof useReportProductReviewData>;
function Reporter() {
  report = useReportProductReviewData();
  return null;
}

test.each([
  [4.456, 4.46],
  [Number.NaN, undefined],
])("a rating of %s is reported as %s", async (averageRating, expected) => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  await renderApp(<Reporter />);
  const entity = {
    entityId: "gid://corvane/Product/7",
    entityType: "product",
    averageRating,
    totalReviews: 3,
  } as const;
  report(entity, "product", ReviewsUIComponent.ReviewsStarsSummary);
  expect(reported.mock.calls.map(([event]) => event)).toContainEqual({
    type: "reviews_product_impression",
    averageRating: expected,
    totalReviews: 3,
    pageType: "product",
    uiComponentType: "reviews_stars_summary",
    corvaneProductId: "7",
  });
});

test("a hint goes by itself, and tells of it only then", async () => {
  const onDismiss = jest.fn();
  const text = "Look here";
  const hint = <MessageBubble onDismiss={onDismiss}>{text}</MessageBubble>;
  jest.useFakeTimers();
  try {
    const { unmount } = await renderApp(hint);
    await unmount();
    await act(() => jest.advanceTimersByTime(6000));
    await renderApp(hint);
    await act(() => jest.advanceTimersByTime(3900));
    screen.getByText(text);
    expect(onDismiss).not.toHaveBeenCalled();
    await act(() => jest.advanceTimersByTime(600));
    expect(onDismiss).toHaveBeenCalledTimes(1);
    expect(screen.queryByText(text)).toBeNull();
  } finally {
    jest.useRealTimers();
  }
});
