import { act, fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import { ProductSearchProvider, type SearchProxy } from "@/features/store/search/productSearch";
import { renderNavigation } from "@/testing/renderNavigation";
import { renderScreen } from "@/testing/renderScreen";
import { NoCollectionProducts } from "./NoCollectionProducts";

const reze = {
  __typename: "Reze",
  id: "5",
  name: "Moss",
  navigationItems: [
    { __typename: "StoreNavigationItem", id: "12", title: "New in" },
    { __typename: "StoreNavigationItem", id: "reze_all", title: "All products" },
  ],
};
const nothingFound = {
  rezeProductSearch: { nodes: [], totalCount: 0, pageInfo: { hasNextPage: false } },
};

async function open(collectionId: string) {
  const { navigation, requests } = await renderNavigation(undefined, {
    network: {
      Store: { reze },
      CollectionDetails: {
        reze: { ...reze, collection: { __typename: "Collection", id: "12", title: "SS26" } },
      },
      RezeProductSearch: nothingFound,
    },
  });
  await act(async () => navigation.navigate("Store.Collection.Details", { rezeId: "5", collectionId }));
  await waitFor(() => expect(requests.some(({ name }) => name === "RezeProductSearch")).toBe(true));
  const search = requests.find(({ name }) => name === "RezeProductSearch");
  return search?.sent;
}

test("a collection has the name that the store's menu gives it, and holds only its own products", async () => {
  const search = await open("12");
  await screen.findAllByText("New in");
  expect(search).toMatchObject({
    searchKind: "COLLECTION_PAGE_SEARCH",
    filter: expect.arrayContaining([
      { key: "collection", value: 12 },
      { key: "inStock", value: true },
    ]),
  });
  await screen.findByText("Nothing here yet");
});

test("a collection that the shopper has seen on the store's page is named at once", async () => {
  const seen = { __typename: "Collection", id: "13", title: "Linen", heroImage: null };
  const shelf = { __typename: "CollectionsSection", id: "shelf", collections: [seen] };
  const { navigation } = await renderNavigation(undefined, {
    network: {
      Store: { reze: { ...reze, sections: [shelf] } },
      CollectionDetails: () => new Promise(() => undefined),
      RezeProductSearch: nothingFound,
    },
  });
  await act(async () => navigation.navigate("Store.Index", { rezeId: "5" }));
  await screen.findAllByText("Moss");
  await act(async () => navigation.navigate("Store.Collection.Details", { rezeId: "5", collectionId: "13" }));
  await within(await screen.findByTestId("collection_details")).findAllByText("Linen");
});

test("all products are no collection", async () => {
  const search = await open("reze_all");
  await screen.findAllByText("All products");
  expect(search).toMatchObject({ searchKind: "PRODUCT_LIST_PAGE_SEARCH" });
  expect(JSON.stringify(search)).not.toMatch(/reze_all|NaN|null,"key":"collection"/);
});

test.each([
  ["every filter but the kind of product", { category: 3, onSale: true }, { category: 3 }],
  ["the kind of product when nothing else is chosen", { category: 3 }, {}],
])("without results, clearing takes away %s", async (_case, initialFilters, left) => {
  const asked: object[] = [];
  const searchProxy = ({ filters }: { filters: object }) => {
    asked.push(filters);
    return { productFilters: [] } as unknown as ReturnType<SearchProxy<object>>;
  };
  await renderScreen(
    <ProductSearchProvider searchProxy={searchProxy} searchProxyConfig={{}} initialFilters={initialFilters}>
      <NoCollectionProducts />
    </ProductSearchProvider>,
  );
  await fireEvent.press(screen.getByRole("button", { name: "Clear filters" }));
  expect(asked.at(-1)).toEqual(left);
});
