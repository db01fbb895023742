import { fireEvent, screen } from "@testing-library/react-native";
import { PageType } from "@/core/currentPage/pageType";
import { FeedContextProvider } from "@/features/feed/legacy/FeedContext";
import type { Reze } from "@/features/feed/serverTypes";
import { renderNavigation } from "@/testing/renderNavigation";
import { FeedSectionContainer } from "./FeedSectionContainer";
import type { ShopsSectionRecord } from "./sections";

const shops = (count: number, changes: Partial<ShopsSectionRecord> = {}): ShopsSectionRecord => ({
  __typename: "ShoppingFeedShopsSection",
  id: "s1",
  title: "Stores",
  layout: { __typename: "ShoppingFeedSectionGridLayout", kind: "GRID" },
  shops: {
    nodes: Array.from(
      { length: count },
      (_, index) => ({ id: `${index + 1}`, name: `Store ${index + 1}` }) as Reze,
    ),
  },
  ...changes,
});

const show = (section: object) =>
  renderNavigation(
    <FeedContextProvider pageType={PageType.OrderManagement}>
      <FeedSectionContainer section={section as ShopsSectionRecord} sectionPosition={0} showReviews />
    </FeedContextProvider>,
  );

test.each([
  ["its page", false, "Store.Index"],
  ["its sale", true, "Store.ProductListing"],
])("of eleven stores eight are shown, and a press opens %s", async (_case, onSaleFeedSection, route) => {
  const { navigation } = await show(shops(11, { onSaleFeedSection }));
  expect(screen.queryByText("Store 9")).toBeNull();
  await fireEvent.press(screen.getByLabelText("Store 8"));
  expect(navigation.getCurrentRoute()).toMatchObject({ name: route, params: { rezeId: "8" } });
});

test("a category leads into the search", async () => {
  const categories = { nodes: [{ categoryGid: "gid://corvane/ProductCategory/1", name: "Shoes" }] };
  const { navigation } = await show({
    __typename: "ShoppingFeedProductCategoriesSection",
    id: "s1",
    categories,
  });
  expect(screen.getByText("Browse by category")).toBeTruthy();
  await fireEvent.press(screen.getByText("Shoes"));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: "DiscoverySearch",
    params: { filtersState: { category: { name: "Shoes", hasChildren: true } } },
  });
});

test.each([
  ["a newer kind of section", { ...shops(1), __typename: "ShoppingFeedFutureSection" }],
  ["a section without its stores", shops(0)],
  ["a section without its categories", { ...shops(1), __typename: "ShoppingFeedProductCategoriesSection" }],
])("%s draws nothing, not even its title", async (_, section) => {
  await show(section);
  expect(screen.queryByText("Stores")).toBeNull();
});
