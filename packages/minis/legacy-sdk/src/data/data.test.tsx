import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { useFavoritedProducts, useProduct } from "./index";

const product = (title: string, sensitive = false) => ({
  __typename: "MarketplaceProduct",
  id: title,
  title,
  defaultVariant: {
    __typename: "ProductVariant",
    id: title,
    image: { __typename: "Image", id: title, url: "", sensitive },
  },
});

const pages = {
  first: {
    nodes: [product("Lamp"), product("Knife", true)],
    pageInfo: { hasNextPage: true, endCursor: "2" },
  },
  next: { nodes: [product("Chair")], pageInfo: { hasNextPage: false, endCursor: "3" } },
};

test("a list grows by each page once, however often its end asks", async () => {
  let list: ReturnType<typeof useFavoritedProducts> | undefined;
  function Favorites() {
    list = useFavoritedProducts({ first: 2 });
    return <Text>{list.products?.map(({ title }) => title).join(", ")}</Text>;
  }
  const { requests } = await renderLegacyMini(<Favorites />, {
    network: {
      MinisSavedProducts: ({ after }: { after?: string }) => ({
        currentUser: { __typename: "User", id: "1", favoritedProducts: after ? pages.next : pages.first },
      }),
    },
  });
  await screen.findByText("Lamp");
  await act(async () => {
    await Promise.all([list?.loadMore(), list?.loadMore()]);
  });
  await screen.findByText("Lamp, Chair");
  const asked = requests.length;
  await act(async () => list?.loadMore());
  expect(requests).toHaveLength(asked);
});

test.each([
  ["Lamp", "Lamp"],
  ["Gone", "undefined"],
])("the store's product %s is found as %s", async (id, expected) => {
  function Product() {
    const found = useProduct(id, "r");
    return <Text>{found.product === null ? "" : `${found.product?.title} of ${found.reze?.name}`}</Text>;
  }
  const productsByIds = [id === "Gone" ? null : product(id)];
  await renderLegacyMini(<Product />, {
    network: { TovoMinisProducts: { reze: { __typename: "Reze", id: "r", name: "Home", productsByIds } } },
  });
  await screen.findByText(`${expected} of Home`);
});
