import { act, screen, waitFor } from "@testing-library/react-native";
import { FeaturedBrands } from "@/features/lists/details/FeaturedBrands";
import { useAuthentication } from "@/network/session/authentication";
import { type Favorites, useFavorites } from "@/shop/lists/favorites";
import { renderApp } from "@/testing/renderApp";
import { useSignedInUser } from "@/testing/useSignedInUser";

let favorites: Favorites;

function Shopper() {
  useSignedInUser("BasicAccount");
  favorites = useFavorites();
  return useAuthentication().isLoggedIn.value ? <FeaturedBrands listId="l" publicListId="p" /> : null;
}

test("a product from another store brings its store to the list", async () => {
  const stores = ["Saltgrass Row"];
  const network = {
    ProductListShops: () => ({
      productList: {
        __typename: "ProductList",
        id: "l",
        shops: {
          __typename: "RezeConnection",
          nodes: stores.map((name) => ({ __typename: "Reze", id: name, name })),
          pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
        },
      },
    }),
    FavoriteAdd() {
      stores.push("Oak and Otter");
      const productListItem = {
        __typename: "ProductListItem",
        id: "i",
        variant: { id: "v" },
        addedByUser: null,
      };
      const payload = { __typename: "ProductListAddItemPayload", userErrors: [], productListItem };
      return { productListAddItem: payload };
    },
  };
  await renderApp(<Shopper />, { network });
  await screen.findByLabelText("Saltgrass Row");
  const product = { brokerId: "7", productId: "5", variantId: "v" };
  await act(() => favorites.addFavorite({ ...product, listId: "l" }));
  await waitFor(() => expect(screen.getByLabelText("Oak and Otter")).toBeTruthy());
});
