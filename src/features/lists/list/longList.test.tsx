import { act, waitFor } from "@testing-library/react-native";
import { useAuthentication } from "@/network/session/authentication";
import { type Favorites, useFavorites } from "@/shop/lists/favorites";
import { renderApp } from "@/testing/renderApp";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { useFetchProductList } from "./useFetchProductList";

let favorites: Favorites;
let list: ReturnType<typeof useFetchProductList>;

function Shopper() {
  useSignedInUser("BasicAccount");
  return useAuthentication().isLoggedIn.value ? <LongList /> : null;
}

function LongList() {
  favorites = useFavorites();
  list = useFetchProductList({ publicListId: "p" }, { numRecommendations: 5 });
  return null;
}

const item = (id: number) => ({
  __typename: "ProductListItem",
  id: `i${id}`,
  variant: null,
  addedByUser: null,
});

test("a list that has grown page by page stays as long when something is saved to it", async () => {
  const saved = Array.from({ length: 45 }, (_, index) => item(index));
  const network = {
    ProductListQuery({ first, after }: Record<string, unknown>) {
      const start = Number(after ?? 0);
      const end = start + Number(first);
      return {
        productList: {
          __typename: "ProductList",
          id: "l",
          publicId: "p",
          ...{
            name: "Summer",
            default: false,
            privacyStatus: "PRIVATE",
            ownedByMe: true,
            editableByMe: true,
          },
          ...{ coverImageUrl: null, members: null, recommendedItems: null },
          listItems: {
            __typename: "ProductListItemConnection",
            nodes: saved.slice(start, end),
            pageInfo: { __typename: "PageInfo", hasNextPage: end < saved.length, endCursor: String(end) },
          },
        },
      };
    },
    FavoriteAdd() {
      saved.unshift(item(100));
      const payload = { __typename: "ProductListAddItemPayload", userErrors: [], productListItem: item(100) };
      return { productListAddItem: payload };
    },
  };
  const { requests } = await renderApp(<Shopper />, { network });
  await waitFor(() => expect(list.items).toHaveLength(20));
  await act(() => list.fetchMore());
  await waitFor(() => expect(list.items).toHaveLength(40));

  requests.length = 0;
  const product = { brokerId: "7", productId: "5", variantId: "v" };
  await act(() => favorites.addFavorite({ ...product, listId: "l", publicListId: "p" }));
  await waitFor(() => expect(requests.map(({ name }) => name)).toContain("ProductListQuery"));
  await waitFor(() => expect(list.items[0]?.id).toBe("i100"));
  expect(list.items).toHaveLength(41);
});
