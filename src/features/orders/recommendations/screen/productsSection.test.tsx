import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { FeedSectionContainer } from "@/features/orders/recommendations/FeedSectionContainer";
import { renderNavigation } from "@/testing/renderNavigation";
import { renderScreen } from "@/testing/renderScreen";
import { useProductsSectionQuery } from "./useProductsSectionQuery";

const page = (titles: string[], endCursor: string | null) => ({
  shoppingFeedSection: {
    __typename: "ShoppingFeedProductsSection",
    id: "s1",
    gid: null,
    title: null,
    recommendationSource: null,
    allowContentFeedback: null,
    products: {
      __typename: "DiscoveryProductConnection",
      nodes: titles.map(product),
      pageInfo: { __typename: "PageInfo", hasNextPage: !!endCursor, endCursor },
    },
  },
});

const product = (title: string) => ({
  __typename: "DiscoveryProduct",
  id: title,
  title,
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
});

let query: ReturnType<typeof useProductsSectionQuery>;
function Titles() {
  query = useProductsSectionQuery({ sectionId: "s1" });
  return <Text>{query.products.map(({ title }) => title).join(", ")}</Text>;
}

test("the next page comes once, however often the end is reached", async () => {
  const asked: unknown[] = [];
  await renderScreen(<Titles />, {
    network: {
      ProductsSection({ first, after }: Record<string, unknown>) {
        asked.push([first, after]);
        return after ? page(["Cap"], null) : page(["Shirt", "Socks"], "2");
      },
    },
  });
  await screen.findByText("Shirt, Socks");
  await act(() => Promise.all([query.fetchMore(), query.fetchMore()]));
  await screen.findByText("Shirt, Socks, Cap");
  await act(() => query.fetchMore());
  expect(asked).toEqual([
    [50, undefined],
    [10, "2"],
  ]);
});

test("a section that comes without its products asks for them, and again after a failure", async () => {
  let isDown = true;
  const section = { __typename: "ShoppingFeedProductsSection", id: "s1", deferred: true };
  await renderScreen(<FeedSectionContainer section={section} sectionPosition={0} showReviews />, {
    network: { ProductsSection: () => (isDown ? new Error("Try later") : page(["Shirt"], null)) },
  });
  const retry = await screen.findByText("Try again");
  isDown = false;
  await fireEvent.press(retry);
  await screen.findByText("Shirt");
});

test("a section that has ended says so, and leads home", async () => {
  const { navigation, page } = await renderNavigation(undefined, {
    network: { ProductsSection: { shoppingFeedSection: null } },
  });
  const section = { screen: "Feed.ProductsSection", params: { sectionId: "summer_deals" } };
  await act(async () => navigation.navigate("App", { screen: "Home", params: section }));
  const home = await screen.findByText("Go to home");
  expect([page.getPageType(), page.getPageValue()]).toEqual([PageType.FeedProductsSection, "summer_deals"]);
  await fireEvent.press(home);
  expect(navigation.getCurrentRoute()?.name).toBe("Home.Index");
});
