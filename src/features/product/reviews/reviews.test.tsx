import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { screens } from "@/app/screens";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { ProductDetailsProvider } from "@/features/product/data/ProductDetailsProvider";
import { ProductDetailsTitle } from "@/features/product/title/ProductDetailsTitle";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { renderNavigation } from "@/testing/renderNavigation";
import { ProductDetailsReviews } from "./ProductDetailsReviews";

const Page = () => (
  <ProductDetailsProvider>
    <ProductDetailsTitle />
    <ProductDetailsReviews />
  </ProductDetailsProvider>
);

async function open(totalReviews: number) {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  registerStackScreens(
    screens.map((each) => (each.name === "Product.Details" ? { ...each, getComponent: () => Page } : each)),
  );
  const { navigation } = await renderNavigation(null, {
    network: {
      ProductReviews: () => new Promise(() => undefined),
      ProductDetails: {
        storefrontProduct: {
          __typename: "StorefrontProduct",
          id: "7",
          title: "Boots",
          variants: { nodes: [{ __typename: "StorefrontProductVariant", id: "70", availableForSale: true }] },
          reviewAnalytics: {
            __typename: "ReviewAnalytics",
            averageRating: 4.456,
            totalRatings: 3,
            totalReviews,
            totals: { __typename: "ReviewTotals", fiveStars: 2, threeStars: 1 },
          },
        },
      },
    },
  });
  await act(async () => navigation.navigate("Product.Details", { productId: "7" }));
  await screen.findByLabelText("5 stars: 67 percent");
  return {
    page: () => focusedRoutes(navigation.getState()).at(-1)?.name,
    reported: () => reported.mock.calls.map(([event]) => event),
  };
}

test.each([
  ["title", "4.5 out of 5 stars", "reviews_stars_summary"],
  ["reviews", "Rated 4.5 out of 5 by 3 shoppers", "reviews_section_stars_summary"],
])("the rating in the %s leads to what buyers have written, and all is told", async (_, name, component) => {
  const { page, reported } = await open(1);
  screen.getByText("3 ratings · 1 review");
  expect(reported()).toContainEqual({
    type: "reviews_product_impression",
    averageRating: 4.46,
    totalReviews: 1,
    pageType: "product",
    corvaneProductId: "7",
  });
  await fireEvent.press(screen.getByRole("button", { name }));
  await waitFor(() => expect(page()).toBe("ProductReviews"));
  expect(reported()).toContainEqual(expect.objectContaining({ interactionValue: component }));
});

test("ratings without a word lead nowhere", async () => {
  await open(0);
  screen.getByText("3 ratings");
  expect(screen.queryByRole("button", { name: /out of 5/ })).toBeNull();
});
