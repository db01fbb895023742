import { fireEvent, screen, userEvent } from "@testing-library/react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { FavoritesButton, ProductCard, ProductLink, TouchableProduct } from "./index";

const euros = (amount: string) => ({ amount, currencyCode: "EUR" });
const black = { id: "black", price: euros("15"), compareAtPrice: euros("20"), isFavorited: true };
const red = { id: "red", price: euros("12"), isFavorited: false };
const boots = { id: "boots", title: "Boots", defaultVariant: black, variants: { nodes: [red, black] } };
const heart = () => screen.getByRole("button", { name: "Favorite Boots" });

test("a card shows the product's own variant or the one that is asked for, and none without either", async () => {
  const { rerender } = await renderLegacyMini(<ProductCard rezeId="reze" product={boots} />);
  expect(screen.getByText("€15.00 €20.00")).toBeVisible();
  expect(heart()).toBeSelected();
  await rerender(<ProductCard rezeId="reze" product={boots} selectedProductVariant={red} />);
  expect(screen.getByText("€12.00")).toBeVisible();
  expect(heart()).not.toBeSelected();
  await rerender(<ProductCard rezeId="reze" product={{ id: "boots", title: "Boots" }} />);
  expect(screen.queryByText("Boots")).toBeNull();
});

test.each([
  ["red", "red"],
  [undefined, "black"],
  ["green", "red"],
])("with %s asked for, the %s variant is opened", async (productVariantId, opened) => {
  const { calls } = await renderLegacyMini(
    <TouchableProduct product={boots} productVariantId={productVariantId} discountCode="TEN" />,
  );
  await userEvent.press(screen.getByTestId(`TOUCHABLE_PRODUCT_${opened}`));
  expect(calls.map(({ action }) => action)).toEqual(["productRecommendationClick", "navigateToProduct"]);
  expect(calls[1]?.parameters).toMatchObject({
    productId: "boots",
    productVariantId: opened,
    discountCode: "TEN",
  });
});

test("a link's heart saves the variant that the link shows, and doesn't open the product", async () => {
  const onFavoriteToggled = jest.fn();
  const { calls } = await renderLegacyMini(
    <ProductLink product={boots} rezeId="reze" onFavoriteToggled={onFavoriteToggled} />,
  );
  await userEvent.press(heart());
  expect(calls).toEqual([
    { action: "unfavorite", parameters: { rezeId: "reze", productId: "boots", productVariantId: "black" } },
  ]);
  expect(onFavoriteToggled.mock.calls).toEqual([[false]]);
});

test("a heart that the app refuses stays as it is, and says so", async () => {
  const onFavoriteToggled = jest.fn();
  const { calls } = await renderLegacyMini(
    <FavoritesButton
      rezeId="reze"
      productId="boots"
      title="Boots"
      productVariant={red}
      onFavoriteToggled={onFavoriteToggled}
    />,
    { actions: { favorite: async () => ({ ok: false, error: { message: "No" } }) } },
  );
  await fireEvent.press(heart());
  expect(heart()).not.toBeSelected();
  expect(onFavoriteToggled).not.toHaveBeenCalled();
  expect(calls.at(-1)).toEqual({ action: "showErrorToast", parameters: { message: "An error occurred" } });
});
