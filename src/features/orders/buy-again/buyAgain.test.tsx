import { signal } from "@preact/signals-react";
import { act, screen, waitFor } from "@testing-library/react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { renderScreen } from "@/testing/renderScreen";
import { BuyAgainSection } from "./BuyAgainSection";
import type { BuyAgainItemFragment } from "./buyAgain.generated";
import { getBuyAgainProductEntityInfo, getOrderOpenProductInteractionValue } from "./buyAgainProduct";

const product = (id: string) => ({
  __typename: "DiscoveryProduct",
  id,
  title: `Product ${id}`,
  reze: { __typename: "Reze", id: "5", name: "Store" },
});
const bought = (id: string, availableForSale?: boolean) => ({
  __typename: "BuyAgainProductListItem",
  id: `bought-${id}`,
  discoveryProduct: product(id),
  storefrontVariant:
    availableForSale === undefined
      ? null
      : { __typename: "StorefrontProductVariant", id: `gid://tovo/ProductVariant/${id}1`, availableForSale },
});
const answer = (...nodes: object[]) => ({
  buyAgainProducts: {
    __typename: "BuyAgainProductConnection",
    nodes,
    pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
  },
});
const isPlaced = signal(true);
const shelf = <BuyAgainSection sectionId="buy_again" sectionYPos={1} isPlaced={isPlaced} />;

test("only what is still for sale goes straight into the cart", async () => {
  await renderScreen(shelf, {
    network: { BuyAgainProducts: answer(bought("1", true), bought("2", false), bought("3"), product("4")) },
  });
  await screen.findByText("Product 1");
  expect(screen.getAllByRole("button", { name: /add to cart/i })).toHaveLength(1);
});

test("the products come once it is clear what stands above them", async () => {
  isPlaced.value = false;
  const { requests } = await renderScreen(shelf, {
    network: { BuyAgainProducts: answer(bought("1", true)) },
  });
  await waitFor(() => expect(requests).toHaveLength(1));
  await act(async () => undefined);
  expect(screen.queryByText("Product 1")).toBeNull();
  expect(screen.queryByRole("button")).toBeNull();
  await act(async () => {
    isPlaced.value = true;
  });
  screen.getByText("Product 1");
});

test("the shelf follows what is bought, and goes when there is nothing", async () => {
  let nodes = [bought("1", true)];
  await renderScreen(shelf, { network: { BuyAgainProducts: () => answer(...nodes) } });
  await screen.findByText("Product 1");
  nodes = [];
  await act(async () => produceEventBusEvent("refetch_buy_again_products"));
  await waitFor(() => expect(screen.queryByTestId("BuyAgainSection")).toBeNull());
});

test.each([
  [bought("1", true), "product_variant", "11", "1"],
  [bought("1"), "product", "bought-1", "1"],
  [product("1"), "product", "1", "1"],
])("reports name %j a %s %s that opens %s", (node, entityType, entityId, opened) => {
  const item = node as unknown as BuyAgainItemFragment;
  expect(getBuyAgainProductEntityInfo(item)).toMatchObject({ entityType, entityId });
  expect(getOrderOpenProductInteractionValue(item)).toBe(opened);
});
