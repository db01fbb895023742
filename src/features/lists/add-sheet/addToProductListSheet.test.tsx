import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { inTurn } from "@/core/lib/inTurn";
import { renderApp } from "@/testing/renderApp";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { AddToProductListSheet } from "./AddToProductListSheet";

const request = { brokerId: "7", productId: "5", variantId: "v5", productTitle: "Boots" };
const changes = inTurn();
const ignore = () => undefined;

function SheetOfGuest() {
  useSignedInUser();
  return <AddToProductListSheet request={request} inTurn={changes} onChanged={ignore} onCreated={ignore} />;
}

const favorites = {
  __typename: "ProductList",
  id: "f",
  publicId: null,
  name: null,
  default: true,
  privacyStatus: "PRIVATE",
  ownedByMe: true,
  editableByMe: true,
  coverImageUrl: null,
  members: null,
  listItems: null,
  recommendedItems: null,
};
const variant = { __typename: "StorefrontProductVariant", id: "v5", productLists: [], product: null };

const open = (productList: typeof favorites | null) =>
  renderApp(<SheetOfGuest />, {
    network: {
      ProductListQuery: { productList },
      StorefrontProductVariantQuery: {
        storefrontProductVariant: { ...variant, inDefaultProductList: false },
      },
    },
  });

test("a guest, who has no other lists, can save to their favorites", async () => {
  const { requests } = await open(favorites);
  await fireEvent.press(await screen.findByLabelText("Add to Favorites"));
  await waitFor(() => expect(requests.map(({ name }) => name)).toContain("FavoriteAdd"));
  expect(screen.queryByText("Create a collection")).toBeNull();
});

test("a guest whose favorites the server doesn't have can ask for them again", async () => {
  await open(null);
  await screen.findByText("Try again");
});
