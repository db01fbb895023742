import { act } from "@testing-library/react-native";
import { PageType } from "@/core/currentPage/pageType";
import { FeedContext, useFeed } from "@/features/feed/context/FeedContext";
import { FeedSectionProvider } from "@/features/feed/context/FeedSectionProvider";
import type { Reze } from "@/features/feed/serverTypes";
import type { FeedSection } from "@/features/feed/types";
import { renderNavigation } from "@/testing/renderNavigation";
import { useFeedNavigation } from "./useFeedNavigation";

const section: FeedSection = {
  __typename: "SingleSection",
  id: "s",
  yPos: 0,
  absoluteYPos: 0,
  virtual: false,
  grouped: false,
  cardWidth: 100,
  centered: false,
  elevated: false,
  withDividerLine: false,
  hasDarkTheme: false,
  metadata: { recommendationContext: "SINGLE_BROKER" },
};

let feed: ReturnType<typeof useFeedNavigation>;
function Card() {
  feed = useFeedNavigation();
  return null;
}
function HomeFeed() {
  return (
    <FeedContext value={{ ...useFeed(), pageType: PageType.TovoHome }}>
      <FeedSectionProvider section={section}>
        <Card />
      </FeedSectionProvider>
    </FeedContext>
  );
}

test("what a card opens knows the section and page that it was opened from", async () => {
  const { navigation } = await renderNavigation(<HomeFeed />);
  const opened = () => navigation.getCurrentRoute();

  await act(async () => feed.goToReze("5"));
  expect(opened()).toMatchObject({
    name: "Store.Index",
    params: {
      rezeId: "5",
      referralSectionName: "s",
      referralPage: { pageType: "tovo_home" },
      referralPageType: "tovo_home",
    },
  });

  await act(async () => feed.goToOrder("1"));
  const order = opened();
  expect(order).toMatchObject({
    name: "OrderManagement",
    params: { orderId: "1", referral: { pageType: "tovo_home" }, referralSectionName: "s" },
  });
  await act(async () => feed.goToOrder("1"));
  expect(opened()?.key).not.toBe(order?.key);

  await act(async () => feed.goToDelivery({ id: "2" }));
  expect(opened()).toMatchObject({ name: "Delivery", params: { deliveryId: "2", referralSectionName: "s" } });
  await act(async () => feed.goToAgent({ query: "red shoes", conversationId: "c" }));
  expect(opened()).toMatchObject({
    name: "Agent.Index",
    params: { query: "red shoes", conversationId: "c" },
  });
});

test("two quick presses open one product", async () => {
  const { navigation } = await renderNavigation(<HomeFeed />);
  const product = (id: string) => ({
    id,
    title: "Shoe",
    defaultVariantId: "v",
    isProductDiscoveryEligible: true,
    reze: { id: "5", nativeProductPagesEnabled: true } as Reze,
  });
  await act(async () => {
    feed.goToProduct({ item: product("p1") });
    feed.goToProduct({ item: product("p2") });
  });
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: "Product.Details",
    params: {
      productId: "p1",
      brokerId: "5",
      variantId: "v",
      productTitle: "Shoe",
      referralPageType: "tovo_home",
      referralSectionName: "s",
      referralSectionRecommendationContext: "SINGLE_BROKER",
    },
  });
});
