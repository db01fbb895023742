import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import "@/app/feedCards";
import { PageType } from "@/core/currentPage/pageType";
import { serverFlags } from "@/core/flags/flagState";
import { FeedSectionContext } from "@/features/feed/context/sectionContext";
import { Feed } from "@/features/feed/list/Feed";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import type {
  DiscoveryProduct,
  SectionFooter as Footer,
  FooterAction,
  ProductVariant,
  Reze,
  SectionSubject,
} from "@/features/feed/serverTypes";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { cache } from "@/network/cache/cache";
import * as cart from "@/shop/cart/useAddProductToCart";
import { renderApp } from "@/testing/renderApp";
import { SectionFooter } from "./SectionFooter";

const log: string[] = [];
beforeEach(() => {
  log.length = 0;
  serverFlags.value = { features: [], experiments: [] } as never;
  urlNavigationFunction.navigate = async ({ url }) => log.push(url);
  jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(({ type }) => void log.push(type));
});

// The cards have no id of their own, as products' cards have none.
const talk = (title: string) => ({
  __typename: "ThreadCard",
  conversation: {
    __typename: "Conversation",
    id: title,
    title,
    lastMessageSentAt: null,
    lastUpdatedAt: null,
    recentProductImages: [],
  },
});

const section = (titles: string, endCursor: string | null) => ({
  __typename: "ListSection",
  id: "talks",
  metadata: null,
  displayHints: null,
  header: null,
  footer: {
    __typename: "PaginationSectionFooter",
    nextLabel: "Show more",
    prevLabel: "Start again",
    displayHints: null,
  },
  action: null,
  subject: null,
  underlay: null,
  swipeableActions: null,
  itemsPerRow: 1,
  items: {
    __typename: "ContentNodeConnection",
    nodes: titles.split(" ").map(talk),
    pageInfo: { __typename: "PageInfo", hasNextPage: endCursor !== null, endCursor },
  },
});

const pages = { start: section("one two", "a"), a: section("three", "b"), b: section("four", null) };

function Talks() {
  const feed = useFeedQuery({ id: "pdp" });
  return <Feed {...feed} pageType={PageType.Product} />;
}

async function showTalks(answer: (after: keyof typeof pages) => unknown) {
  const feed = {
    __typename: "Feed",
    id: "pdp/1",
    header: null,
    quickLinks: null,
    errors: [],
    sections: {
      __typename: "FeedSectionConnection",
      nodes: [pages.start],
      pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
    },
  };
  const network = {
    FeedQuery: { feed },
    FeedSection: ({ itemsAfter }: { itemsAfter?: keyof typeof pages }) => answer(itemsAfter ?? "start"),
  };
  const { requests } = await renderApp(<Talks />, { network });
  await screen.findByText("one");
  return requests;
}
const shown = () => screen.queryAllByText(/^(one|two|three|four|new)$/).map(({ props }) => props.children);

test("a section grows page by page, then starts again", async () => {
  const requests = await showTalks((after) => ({ feedSection: [pages[after]] }));
  await fireEvent.press(screen.getByText("Show more"));
  await screen.findByText("three");
  await fireEvent.press(screen.getByText("Show more"));
  await screen.findByText("four");
  expect(shown()).toEqual(["one", "two", "three", "four"]);

  const id = cache.identify({ __typename: "Conversation", id: "three" });
  await act(async () => cache.modify({ id, fields: { title: () => "new" } }));
  await screen.findByText("new");
  expect(shown()).toEqual(["one", "two", "new", "four"]);

  await fireEvent.press(screen.getByText("Start again"));
  await screen.findByText("Show more");
  expect(shown()).toEqual(["one", "two"]);
  expect(requests.map(({ name }) => name)).toEqual(["FeedQuery", ...Array(3).fill("FeedSection")]);
});

test.each([
  ["a failure", new Error("Busy")],
  ["no section", { feedSection: [] }],
  [
    "a section of another kind",
    { feedSection: [{ ...pages.a, __typename: "SingleSection", items: undefined, item: null }] },
  ],
])("after %s the section stays as it was and can be asked again", async (_case, first) => {
  const answers = [first, { feedSection: [pages.a] }];
  await showTalks(() => answers.shift());
  await fireEvent.press(screen.getByText("Show more"));
  await waitFor(() => expect(answers).toHaveLength(1));
  await waitFor(() => expect(screen.getByRole("button", { name: "Show more" })).not.toBeBusy());
  expect(shown()).toEqual(["one", "two"]);
  await fireEvent.press(screen.getByText("Show more"));
  await screen.findByText("three");
});

const product: Partial<DiscoveryProduct> = {
  id: "p1",
  reze: { id: "5" } as Reze,
  images: [{ url: "https://img.example/product.png" }],
};
const variant = { id: "v1", product } as ProductVariant;

async function show(footer: Footer) {
  const subject: SectionSubject = { __typename: "ProductVariantSubject", productVariant: variant };
  const trackingValues = {
    sectionId: "s",
    sectionFormat: "SingleSection",
    sectionYPos: 0,
    sectionAbsoluteYPos: 0,
    hasDarkTheme: false,
    subject,
  };
  const card = { handleAnimatedPress: () => void log.push("card moves") };
  await renderApp(
    <FeedSectionContext
      value={{ generateTrackingId: () => "", trackingValues, elevatedCardRef: { current: card } }}
    >
      <SectionFooter footer={footer} />
    </FeedSectionContext>,
  );
  log.length = 0;
}

const offers = { url: "tovoapp://offers", label: "Offers" };

test("a press on a footer is reported before its link opens", async () => {
  await show({ __typename: "FeedSingleActionFooter", action: offers });
  await fireEvent.press(screen.getByText("Offers"));
  expect(log).toEqual(["entity_recommendation_clicks", "tovoapp://offers"]);

  const incentive = { __typename: "TovoCashCashbackIncentive", ratePercentage: 5 } as const;
  await show({ __typename: "TovoCashIncentiveFooter", incentive, action: offers });
  await fireEvent.press(screen.getByRole("button"));
  expect(log).toEqual(["card moves", "entity_recommendation_clicks", "tovoapp://offers"]);
});

test.each<Footer>([
  { __typename: "FeedSingleActionFooter", action: { ...offers, url: "mailto:hello@example.com" } },
  { __typename: "FeedSingleActionFooter", action: { ...offers, label: "" } },
  { __typename: "TovoCashIncentiveFooter", incentive: { __typename: "TovoCashOffer" }, action: offers },
  { __typename: "WeatherFooter" } as never,
])("nothing to press for %j", async (footer) => {
  await show(footer);
  expect(screen.queryByRole("button")).toBeNull();
});

test.each<[FooterAction["__typename"], boolean]>([
  ["AddToCartAction", false],
  ["AddToCartWithUpsellAction", true],
])("%s puts the section's product into the cart", async (__typename, showUpsellOnSuccess) => {
  const onAddToCartPress = jest.fn();
  const useCart = jest.spyOn(cart, "useAddProductToCart").mockReturnValue({ onAddToCartPress });
  await show({ __typename: "SectionGeneralFooter", actions: [{ __typename, label: "Add" }] });
  await fireEvent.press(screen.getByRole("button", { name: "Add" }));
  expect(onAddToCartPress).toHaveBeenCalledWith({
    brokerId: "5",
    variantId: "v1",
    variantImageUrl: "https://img.example/product.png",
    quantity: 1,
  });
  expect(useCart).toHaveBeenLastCalledWith(expect.objectContaining({ showUpsellOnSuccess }));
});
