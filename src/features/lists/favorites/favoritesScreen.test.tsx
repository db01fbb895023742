import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { PageType } from "@/core/currentPage/pageType";
import { renderNavigation } from "@/testing/renderNavigation";
import { useSignedInUser } from "@/testing/useSignedInUser";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);

function User() {
  useSignedInUser("BasicAccount");
  return null;
}

const pageInfo = { __typename: "PageInfo", hasNextPage: false, endCursor: null };
const saved = (id: string) => ({
  __typename: "ProductListItem",
  id,
  addedByUser: null,
  variant: {
    __typename: "StorefrontProductVariant",
    id: `v${id}`,
    product: id === "gone" ? null : { __typename: "DiscoveryProduct", id, title: `Product ${id}` },
  },
});
const list = (name: string, items: string[]) => ({
  ...{ publicId: `public-${name}`, privacyStatus: "PRIVATE", ownedByMe: true, editableByMe: true },
  ...{ coverImageUrl: null, members: null, recommendedItems: null },
  __typename: "ProductList",
  id: name,
  name,
  default: name === "Favorites",
  listItems: { __typename: "ProductListItemConnection", nodes: items.map(saved), pageInfo },
});

test("the favourites stay when the other lists can't be loaded, and those come with another try", async () => {
  let isBroken = true;
  const { navigation, page } = await renderNavigation(<User />, {
    network: {
      ProductListQuery: { productList: list("Favorites", ["1", "gone", "2", "3"]) },
      ProductListsQuery() {
        if (isBroken) throw new Error("Broken");
        const nodes = [list("Favorites", []), list("Summer", [])];
        return { productLists: { __typename: "ProductListConnection", nodes, pageInfo } };
      },
    },
  });
  await act(async () => navigation.navigate("Favorites"));
  await screen.findByText("Product 1");
  await screen.findByText("We couldn’t load your collections.");
  isBroken = false;
  await fireEvent.press(screen.getByTestId("error-view-cta"));
  await screen.findByText("Summer");
  expect(screen.queryByText("We couldn’t load your collections.")).toBeNull();

  await fireEvent.press(screen.getByText("Summer"));
  await waitFor(() =>
    expect([page.getPageType(), page.getPageValue()]).toEqual([PageType.ProductListDetails, "public-Summer"]),
  );
  await act(async () => navigation.goBack());

  await fireEvent.press(screen.getByLabelText(/^Product 2/));
  await waitFor(() =>
    expect(reported.mock.calls.map(([event]) => event)).toContainEqual(
      expect.objectContaining({ type: "entity_recommendation_clicks", entityId: "2", xPos: 1, yPos: 0 }),
    ),
  );
});
