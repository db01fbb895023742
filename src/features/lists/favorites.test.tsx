import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { observeEventBus } from "@/core/eventBus";
import type { EventId } from "@/core/eventBusEvents";
import { sharedSlot } from "@/core/state/sharedState";
import { cache } from "@/network/cache/cache";
import { useQuery } from "@/network/hooks/useQuery";
import { FavoritesButton } from "@/shop/lists/FavoritesButton";
import {
  type AddFavoriteOptions,
  AddRemoveFavoriteError,
  type Favorites,
  useFavorites,
  VariantHasExistingFavoriteOperation,
} from "@/shop/lists/favorites";
import { renderApp } from "@/testing/renderApp";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { productListVariables } from "./listQueries";
import { ProductListQueryDocument } from "./productLists.generated";
import { StorefrontProductVariantQueryDocument } from "./saving/favorites.generated";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const reportedActions = () =>
  reported.mock.calls.flatMap(([event]) => (event.type === "product_favorite_action" ? event.action : []));

const heard: EventId[] = [];
observeEventBus(
  [
    "favorite_added_optimistic",
    "favorite_added",
    "favorite_added_error",
    "favorite_removed",
    "removed_from_cart",
  ],
  (_, eventId) => heard.push(eventId),
);
const toast = sharedSlot("toastDescription", null);

let isSaved = false;
beforeEach(() => {
  reported.mockClear();
  heard.length = 0;
  toast.value = null;
  isSaved = false;
});

const variant = () => ({
  __typename: "StorefrontProductVariant",
  id: "v5",
  inDefaultProductList: isSaved,
  product: {
    __typename: "DiscoveryProduct",
    id: "5",
    defaultVariantId: "v5",
    inDefaultProductList: isSaved,
  },
});
const item = () => ({ __typename: "ProductListItem", id: "saved-5", variant: variant() });

/** A server that keeps what it is told. */
const server = {
  StorefrontProductVariantQuery: () => ({ storefrontProductVariant: variant() }),
  FavoriteAdd() {
    isSaved = true;
    const payload = { __typename: "ProductListAddItemPayload", userErrors: [], productListItem: item() };
    return { productListAddItem: payload };
  },
  FavoriteRemove() {
    isSaved = false;
    const payload = {
      __typename: "ProductListRemoveItemPayload",
      userErrors: [],
      deletedProductListItem: item(),
    };
    return { productListRemoveItem: payload };
  },
};
const refusal = (__typename: string) => ({
  __typename,
  userErrors: [{ __typename: "UserError", field: null, message: "No" }],
  productListItem: null,
  deletedProductListItem: null,
});

const ids = { brokerId: "7", productId: "5", variantId: "v5" };
let favorites: Favorites;

function Card() {
  const { brokerId, variantId } = ids;
  const { data } = useQuery(StorefrontProductVariantQueryDocument, { variables: { brokerId, variantId } });
  favorites = useFavorites();
  const product = data?.storefrontProductVariant?.product;
  if (!product) return null;
  const isFavorite = !!product.inDefaultProductList;
  return <FavoritesButton {...ids} productTitle="Boots" isFavorite={isFavorite} size="medium" showUndo />;
}

const emptyHeart = () => screen.findByLabelText("Add Boots to favorites");
const filledHeart = () => screen.findByLabelText("Remove Boots from favorites");

test("a product is saved, removed and brought back", async () => {
  await renderApp(<Card />, { network: server });
  await fireEvent.press(await emptyHeart());
  await waitFor(() => expect(heard).toEqual(["favorite_added_optimistic", "favorite_added"]));

  await fireEvent.press(await filledHeart());
  await waitFor(() => expect(toast.value).toMatchObject({ type: "cta", duration: 2250 }));
  await emptyHeart();
  expect(isSaved).toBe(false);

  await act(async () => toast.value?.onCta?.());
  await filledHeart();
  expect(isSaved).toBe(true);
  expect(reportedActions()).toEqual([
    "favorites_favorite",
    "favorites_unfavorite",
    "favorites_undo_favorite",
  ]);
});

const lost = new Error("offline");
test.each([
  ["refused", false, { productListAddItem: refusal("ProductListAddItemPayload") }],
  ["lost", false, lost],
  ["refused", true, { productListRemoveItem: refusal("ProductListRemoveItemPayload") }],
  ["lost", true, lost],
])("a %s change is taken back (the heart was filled: %s)", async (_case, wasSaved, answer) => {
  isSaved = wasSaved;
  const before = wasSaved ? filledHeart : emptyHeart;
  const after = wasSaved ? emptyHeart : filledHeart;
  let respond = () => {};
  const refuse = () =>
    new Promise((resolve) => {
      respond = () => resolve(answer);
    });
  await renderApp(<Card />, { network: { ...server, FavoriteAdd: refuse, FavoriteRemove: refuse } });
  await fireEvent.press(await before());
  await after();
  await act(async () => respond());
  await before();
  expect(toast.value?.type).toBe("error");
  expect(heard).toEqual(wasSaved ? [] : ["favorite_added_optimistic", "favorite_added_error"]);
});

test.each([
  ["FavoriteAdd", emptyHeart, filledHeart],
  ["FavoriteRemove", filledHeart, emptyHeart],
])(
  "a %s whose answer was lost shows once the server can be reached again, and is not sent twice",
  async (operation, before, after) => {
    isSaved = operation === "FavoriteRemove";
    let unreachable = 0;
    const lose = () => {
      throw new TypeError("Network request failed");
    };
    const network = {
      ...server,
      [operation]: () => {
        isSaved = !isSaved;
        unreachable = 2;
        return lose();
      },
      StorefrontProductVariantQuery: () =>
        unreachable-- > 0 ? lose() : { storefrontProductVariant: variant() },
    };
    const { requests } = await renderApp(<Card />, { network });
    await fireEvent.press(await before());
    await waitFor(() => expect(toast.value?.type).toBe("error"));
    await after();
    expect(requests.filter(({ name }) => name === operation)).toHaveLength(1);
  },
);

test("a second tap waits for the first one's answer", async () => {
  const { requests } = await renderApp(<Card />, { network: server });
  await emptyHeart();
  const answers = await act(() => Promise.all([favorites.addFavorite(ids), favorites.removeFavorite(ids)]));
  expect(answers).toEqual([expect.any(Object), VariantHasExistingFavoriteOperation]);
  expect(requests.filter(({ name }) => name.startsWith("Favorite"))).toHaveLength(1);
});

test("a loaded list gains what is saved, once, and loses what is removed", async () => {
  await renderApp(<Card />, { network: server });
  await emptyHeart();
  const query = { query: ProductListQueryDocument, variables: productListVariables({}) };
  const pageInfo = { __typename: "PageInfo" as const, hasNextPage: false, endCursor: null };
  const shown = () => cache.readQuery(query)?.productList?.listItems?.nodes.map(({ id }) => id);
  await act(async () =>
    cache.writeQuery({
      ...query,
      data: {
        productList: {
          ...{ publicId: null, name: null, privacyStatus: null, ownedByMe: null, editableByMe: null },
          ...{ coverImageUrl: null, members: null, recommendedItems: null },
          __typename: "ProductList",
          id: "favorites",
          default: true,
          listItems: { __typename: "ProductListItemConnection", nodes: [], pageInfo },
        },
      } as never,
    }),
  );
  await act(() => favorites.addFavorite(ids));
  await act(() => favorites.addFavorite(ids));
  expect(shown()).toEqual(["saved-5"]);
  await act(() => favorites.removeFavorite(ids));
  expect(shown()).toEqual([]);
});

function AccountHolder() {
  useSignedInUser("BasicAccount");
  return <Card />;
}

test.each<[string, Partial<AddFavoriteOptions>, string[], string]>([
  // The last one tells whether it is the first favourite.
  [
    "the favourites",
    {},
    ["ProductListsQuery", "StorefrontProductVariantQuery", "ProductListQuery"],
    "favorites_favorite",
  ],
  [
    "a list",
    { listId: "l", publicListId: "p" },
    ["ProductListsQuery", "ProductListQuery", "StorefrontProductVariantQuery"],
    "add_to_product_list",
  ],
])("saving to %s asks for the lists that changed, and is reported", async (_case, options, asked, action) => {
  const { requests } = await renderApp(<AccountHolder />, { network: server });
  await emptyHeart();
  await waitFor(() => expect(requests.map(({ name }) => name)).toContain("ProductListsQuery"));
  requests.length = 0;
  await act(() => favorites.addFavorite({ ...ids, ...options }));
  expect(requests.map(({ name }) => name)).toEqual(["FavoriteAdd", ...asked]);
  expect(requests[0]?.sent.listId).toBe(options.listId);
  expect(requests.find(({ name }) => name === "ProductListQuery")?.sent.publicId).toBeUndefined();
  expect(reportedActions()).toEqual([action]);
});

test.each([
  ["moves", { productListItem: item() }, ["favorite_added"]],
  ["does not move", { productListItem: null }, []],
])("a cart's line without a picture %s", async (_case, payload, events) => {
  const productListAddItemFromCart = { __typename: "ProductListAddItemFromCartPayload", ...payload };
  await renderApp(<Card />, { network: { ...server, FavoriteAddFromCart: { productListAddItemFromCart } } });
  await emptyHeart();
  const cartLineItem = { productVariant: { id: "v5", product: { id: "5" } } };
  const answer = await act(() => favorites.moveToFavorites({ cart: { reze: { id: "7" } }, cartLineItem }));
  expect(answer === AddRemoveFavoriteError).toBe(!events.length);
  expect(heard).toEqual([...events, "removed_from_cart"]);
});
