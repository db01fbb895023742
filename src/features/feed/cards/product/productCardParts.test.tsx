import { fireEvent, screen } from "@testing-library/react-native";
import { type Favorites, FavoritesContext } from "@/shop/lists/favorites";
import { renderApp } from "@/testing/renderApp";
import { AddToProductListButton } from "./AddToProductListButton";
import { LineItemQuantity } from "./LineItemQuantity";
import { ProductCardPrice } from "./ProductCardPrice";
import { ProductCardRating } from "./ProductCardRating";

test.each([
  [0, null],
  ["0", null],
  ["", null],
  [undefined, null],
  ["abc", null],
  ["3", "×3"],
])("a quantity of %p reads %p", async (quantity, text) => {
  await renderApp(<LineItemQuantity quantity={quantity} />);
  expect(screen.queryByText(/×/)?.props.children ?? null).toBe(text);
});

test("the original price shows only beside a discounted one", async () => {
  await renderApp(
    <>
      <ProductCardPrice price="€8" originalPrice="€10" discounted />
      <ProductCardPrice price="€7" originalPrice="€9" />
    </>,
  );
  expect(screen.getByText("€10")).toBeOnTheScreen();
  expect(screen.queryByText("€9")).toBeNull();
});

test("the number of reviews shows where it has room", async () => {
  await renderApp(<ProductCardRating averageRating={4.25} count={1999} />);
  expect(screen.getByLabelText("4.3 out of 5 stars")).toBeOnTheScreen();
  const row = screen.getByTestId("PRODUCT_CARD_RATING");
  const layout = (width: number) => fireEvent(row, "layout", { nativeEvent: { layout: { width } } });
  await layout(119);
  expect(screen.queryByText("(1.9K)")).toBeNull();
  await layout(120);
  expect(screen.getByText("(1.9K)")).toBeOnTheScreen();
});

const productOf = (id: string) => ({
  id,
  title: `Product ${id}`,
  variantId: `v${id}`,
  productListSubject: { id: "list", publicId: "public" },
  eventData: { brokerId: "7" },
});

test("the list button sends what it shows, and starts anew with another product", async () => {
  const sent: string[] = [];
  const favorites: Favorites = {
    addFavorite: async ({ productId }) => sent.push(`add ${productId}`),
    removeFavorite: async ({ productId }) => sent.push(`remove ${productId}`),
    moveToFavorites: async () => undefined,
  };
  const card = (id: string) => (
    <FavoritesContext value={favorites}>
      <AddToProductListButton product={productOf(id)} isAdded={false} />
    </FavoritesContext>
  );
  const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

  const { rerender } = await renderApp(card("1"));
  await press("Add Product 1 to this list");
  await press("Remove Product 1 from this list");
  await press("Add Product 1 to this list");
  await rerender(card("2"));
  await press("Add Product 2 to this list");
  expect(sent).toEqual(["add 1", "remove 1", "add 1", "add 2"]);
});
