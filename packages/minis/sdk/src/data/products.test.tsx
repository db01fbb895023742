/*
 * Runs the product hooks inside a rendered mini, with the network's answers given by operation
 * name, and reads what they bring from the drawn text. The small makers at the top build products
 * and a list in the shape of the API. `requests` holds what was sent, so the tests can also check
 * what is not asked for again. Between them they cover the filter for sensitive pictures, the
 * dropping of other kinds, the typing pause and the error for a missing product.
 */
import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderMini } from "@/testing/renderMini";
import { useCuratedProducts } from "./useCuratedProducts";
import { useProductMedia } from "./useProductDetails";
import { useProductSearch } from "./useProductSearch";
import { useSavedProducts } from "./useUsersProducts";

/**
 * The title is the id too, so products with different titles stay apart in a cache that goes by
 * type and id.
 */
const product = (title: string, sensitive = false) => ({
  __typename: "MarketplaceProduct",
  id: title,
  title,
  featuredImage: { __typename: "Image", id: title, url: "", altText: null, sensitive },
  defaultVariant: { __typename: "ProductVariant", id: `variant of ${title}`, isFavorited: true },
});
/**
 * A last page: with no next page and no cursor there is nothing more to load.
 */
const list = (nodes: object[]) => ({ nodes, pageInfo: { hasNextPage: false, endCursor: null } });

const Titles = ({ products }: { products: { title: string | null }[] | null }) => (
  <Text>{products?.map(({ title }) => title).join(", ")}</Text>
);

test("saved products come without sensitive ones, unless they are asked for", async () => {
  const favoritedProducts = list([product("Lamp"), product("Knife", true)]);
  const network = { MinisSavedProducts: { currentUser: { __typename: "User", id: "1", favoritedProducts } } };
  // Kept outside the component so that the test can look at fields that are not drawn.
  let products: ReturnType<typeof useSavedProducts>["products"] = null;
  function Saved({ includeSensitive }: { includeSensitive?: boolean }) {
    products = useSavedProducts({ includeSensitive }).products;
    return <Titles products={products} />;
  }
  const { rerender, requests } = await renderMini(<Saved />, { network });
  await screen.findByText("Lamp");
  expect(products?.[0]).toMatchObject({ defaultVariantId: "variant of Lamp", isFavorited: true });
  await rerender(<Saved includeSensitive />);
  await screen.findByText("Lamp, Knife");
  // One request for both draws: includeSensitive is a filter on what is already here and not a
  // variable of the query.
  expect(requests.map(({ sent }) => sent)).toEqual([{ first: 20, includeVariants: false }]);
});

test("a curation shows products alone, sensitive ones too", async () => {
  // The second item has another `__typename`, so productsOf drops it. Knife stays although its
  // picture is sensitive, since a curation asks for those too.
  const items = list([
    { product: product("Lamp") },
    { product: { __typename: "UnavailableProduct", id: "2" } },
    { product: product("Knife", true) },
  ]);
  const Curated = () => <Titles products={useCuratedProducts({ handle: "home" }).products} />;
  await renderMini(<Curated />, { network: { MinisCuratedProducts: { productCuration: { items } } } });
  await screen.findByText("Lamp, Knife");
});

test("typing searches once, when it pauses", async () => {
  // Before the first draw, so that the hook's timer already runs on the fake clock.
  jest.useFakeTimers();
  const network = {
    MinisProductSearch: ({ query }: { query?: string }) => ({
      productSearch: list([{ product: product(`Found: ${query}`) }]),
    }),
  };
  const Search = ({ query }: { query?: string }) => (
    <Titles products={useProductSearch({ query }).products} />
  );
  const { rerender, requests } = await renderMini(<Search query="l" />, { network });
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  await wait(1000);
  // "la" gets only 200 of the 300 ms it needs. The next draw clears its timer, so it is never
  // sent.
  await rerender(<Search query="la" />);
  await wait(200);
  await rerender(<Search query="lamp" />);
  // One ms short of the pause, so "l", which went out with the first draw, is still the only
  // request.
  await wait(299);
  expect(requests).toHaveLength(1);
  await wait(1000);
  await rerender(<Search query="" />);
  await wait(1000);
  // Emptied text is searched for as null, not as "".
  expect(requests.map(({ sent }) => sent.query)).toEqual(["l", "lamp", null]);
  jest.useRealTimers();
});

test("a product's media says when the store has no such product", async () => {
  // The store is there and its only product is null, so the first check passes and the second one
  // throws. The expected text has the hook's name in front.
  const reze = { __typename: "Reze", id: "1", productsByIds: [null] };
  const Media = () => <Text>{useProductMedia({ id: "p", rezeId: "1" }).error?.message}</Text>;
  await renderMini(<Media />, { network: { MinisProductMedia: { reze } } });
  await screen.findByText("useProductMedia: Product not found");
});
