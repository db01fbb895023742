import { fireEvent, screen } from "@testing-library/react-native";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { Experiment, Variant } from "@/core/flags/ids";
import type { ShoppingEvent } from "@/features/shopping-event/shoppingEvent";
import { ShoppingEventContext } from "@/features/shopping-event/useShoppingEvent";
import { renderScreen } from "@/testing/renderScreen";
import { CategoryScreen } from "./CategoryScreen";

const pageInfo = { __typename: "PageInfo", hasNextPage: false, endCursor: null };
const shelf = (title: string) => ({
  __typename: "ShelfSection",
  id: title,
  metadata: null,
  displayHints: null,
  header: {
    __typename: "SectionGeneralHeader",
    title,
    primaryAction: null,
    actions: null,
    logos: null,
    subtitle: null,
  },
  footer: null,
  action: null,
  subject: null,
  underlay: null,
  swipeableActions: null,
  itemsInView: 1,
  items: {
    __typename: "ContentNodeConnection",
    nodes: [{ __typename: "OrderTrackerCard", id: title }],
    pageInfo,
  },
});
const FeedQuery = {
  feed: {
    __typename: "Feed",
    id: "category/1",
    header: null,
    quickLinks: null,
    errors: [],
    sections: {
      __typename: "FeedSectionConnection",
      nodes: ["Shoes", "Bags & travel"].map(shelf),
      pageInfo,
    },
  },
};
const sale: ShoppingEvent = {
  handle: "summer",
  texts: { bannerTitle: "Summer Sale" },
  discovery: { topBannerOnExploreAndCategoryPagesEnabled: true },
};

const start = async (shoppingEvent?: ShoppingEvent) => {
  await renderScreen(
    <ShoppingEventContext value={{ shoppingEvent, fetchShoppingEvent: async () => undefined }}>
      <CategoryScreen />
    </ShoppingEventContext>,
    { network: { FeedQuery } },
  );
  await screen.findByText("Shoes");
};
const inputs = () => screen.queryAllByRole("search").length;

afterEach(() => {
  serverFlags.value = undefined;
});

test.each([
  ["under a search bar", undefined, [], 1, false],
  ["under the banner of a sale, with one input for screen readers", sale, [], 1, true],
  ["alone where the tab bar has the search", sale, [Experiment.DynamicTabBar], 0, false],
])("the categories stand %s", async (_case, event, experiments, inputCount, hasBanner) => {
  serverFlags.value = {
    ...EMPTY_ENABLED_FLAGS,
    experiments: experiments.map((id) => `${id}=${Variant.Treatment}`),
  };
  await start(event);
  expect(inputs()).toBe(inputCount);
  expect(!!screen.queryByText("Summer Sale")).toBe(hasBanner);
});

test.each([
  ["its bar", undefined],
  ["the input on a sale's banner", sale],
])("the search opens from %s, and closes again", async (_case, event) => {
  await start(event);
  await fireEvent.press(screen.getAllByRole("search")[0] as never);
  await fireEvent.changeText(await screen.findByDisplayValue(""), "piano");
  await fireEvent.press(screen.getByText("Cancel"));
  expect(screen.queryByDisplayValue("piano")).toBeNull();
});
