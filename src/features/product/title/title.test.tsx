import { signal } from "@preact/signals-react";
import { screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { type ProductDetails, ProductDetailsContext, useProductDetails } from "@/features/product/context";
import { renderApp } from "@/testing/renderApp";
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
