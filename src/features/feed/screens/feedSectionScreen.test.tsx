import { NavigationRouteContext } from "@react-navigation/native";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useState } from "react";
import "@/app/feedCards";
import { sleep } from "@/core/lib/sleep";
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

const section = (...products: string[]) => sectionUpTo(null, ...products);
const sectionUpTo = (endCursor: string | null, ...products: string[]) => ({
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
      pageInfo: { __typename: "PageInfo", hasNextPage: !!endCursor, endCursor },
    },
  },
});

const params = { sectionGid: "gid://tovoapp/HomeFeed/recently_viewed" };
let openAgain: () => void;
function Opened() {
  const [visit, setVisit] = useState(1);
  openAgain = () => setVisit(visit + 1);
  return (
    <NavigationRouteContext key={visit} value={{ key: "section", name: "FeedSection", params }}>
      <FeedSectionScreen />
    </NavigationRouteContext>
  );
}

test("a late answer leaves the later cards to those who look at them", async () => {
  let answer = (_: object) => {};
  const late = new Promise<object>((resolve) => {
    answer = resolve;
  });
  const answers = [sectionUpTo("cursor", "Boots"), section("Hat"), late];
  await renderScreen(<Opened />, { network: { FeedSectionDetail: () => answers.shift() } });
  await screen.findByLabelText("Boots");
  await fireEvent(screen.getByTestId("section-cards"), "endReached");
  await screen.findByLabelText("Hat");

  await act(async () => openAgain());
  const list = await screen.findByTestId("section-cards");
  await fireEvent.scroll(list, { nativeEvent: { contentOffset: { y: 300 } } });
  answer(section("Scarf"));
  await act(() => sleep(50));
  expect(answers).toEqual([]);
  screen.getByLabelText("Hat");
});

test("a product that the user takes out of the recently viewed ones leaves their page", async () => {
  const answers = [section("Boots", "Hat"), section("Hat")];
  await renderScreen(<Opened />, {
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
  });
  await screen.findByLabelText("Boots");
  await fireEvent.press(screen.getAllByTestId("REMOVE_BUTTON")[0] as never);
  await waitFor(() => expect(screen.queryByLabelText("Boots")).toBeNull());
  screen.getByLabelText("Hat");
});

test("another try after a failure shows that it loads", async () => {
  let answer = (_: object) => {};
  const late = new Promise<object>((resolve) => {
    answer = resolve;
  });
  const answers = [new Error("busy"), late];
  await renderScreen(<Opened />, { network: { FeedSectionDetail: () => answers.shift() } });
  await fireEvent.press(await screen.findByText("Try again"));
  await act(() => sleep(50));
  expect(screen.queryByTestId("recently-viewed-empty-state-cta")).toBeNull();
  screen.getAllByTestId("PRODUCT_CARD_PLACEHOLDER");
  answer(section("Boots"));
  await screen.findByLabelText("Boots");
});

test("a grid that unfolds in its feed is here whole", async () => {
  const { feedSectionDetail: shelf } = section("Boots", "Hat", "Scarf");
  const feedSectionDetail = {
    ...shelf,
    __typename: "ListSection",
    itemsPerRow: 2,
    displayHints: { __typename: "SectionDisplayHints", options: ["EXPANDABLE"] },
  };
  await renderScreen(<Opened />, { network: { FeedSectionDetail: { feedSectionDetail } } });
  await screen.findByLabelText("Boots");
  screen.getByLabelText("Scarf");
});
