import { NavigationRouteContext } from "@react-navigation/native";
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import "@/app/feedCards";
import { renderScreen } from "@/testing/renderScreen";
import { FeedSectionScreen } from "./FeedSectionScreen";

const product = (id: string) => ({
  __typename: "ProductCard",
  product: {
    __typename: "DiscoveryProduct",
    id,
    title: id,
    universalProductId: null,
    url: null,
    shareUrl: null,
    price: null,
    originalPrice: null,
    images: null,
    reze: null,
    tovoCashIncentive: null,
    reviewAnalytics: null,
    isRestricted: null,
    referral: null,
    inDefaultProductList: null,
    productLists: null,
    isProductDiscoveryEligible: null,
    defaultVariantId: null,
  },
  displayHints: null,
  overlayItems: [{ __typename: "OverlayItem", kind: "REMOVE", position: "TOP_RIGHT" }],
  algorithm: null,
});

const section = (...products: string[]) => ({
  feedSectionDetail: {
    __typename: "ShelfSection",
    id: "gid://tovoapp/HomeFeed/recently_viewed",
    metadata: null,
    displayHints: null,
    header: null,
    footer: null,
    action: null,
    subject: null,
    underlay: null,
    swipeableActions: null,
    itemsInView: 2,
    items: {
      __typename: "ContentNodeConnection",
      nodes: products.map(product),
      pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
    },
  },
});

test("a product that the user takes out of the recently viewed ones leaves their page", async () => {
  const answers = [section("Boots", "Hat"), section("Hat")];
  const params = { sectionGid: "gid://tovoapp/HomeFeed/recently_viewed" };
  await renderScreen(
    <NavigationRouteContext value={{ key: "section", name: "FeedSection", params }}>
      <FeedSectionScreen />
    </NavigationRouteContext>,
    {
      network: {
        FeedSectionDetail: () => answers.shift(),
        ProductViewDelete: {
          productViewDelete: {
            __typename: "ProductViewDeletePayload",
            deletedProductViewId: "Boots",
            userErrors: [],
          },
        },
      },
    },
  );
  await screen.findByLabelText("Boots");
  await fireEvent.press(screen.getAllByTestId("REMOVE_BUTTON")[0] as never);
  await waitFor(() => expect(screen.queryByLabelText("Boots")).toBeNull());
  screen.getByLabelText("Hat");
});
