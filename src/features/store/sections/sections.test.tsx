import { fireEvent, screen } from "@testing-library/react-native";
import { PageType } from "@/core/currentPage/pageType";
import type { StoreSectionRecord } from "@/features/store/page/context";
import { getRezeReviewsAnalytics } from "@/features/store/page/reviewsAnalytics";
import { renderNavigation } from "@/testing/renderNavigation";
import { StoreSectionContainer } from "./StoreSectionContainer";
import { isRenderableStoreSection } from "./storeSections";

const record = (__typename: string, rest: object) =>
  ({ __typename, id: "s", gid: null, layout: null, renderable: true, ...rest }) as StoreSectionRecord;

const categories = record("CategoriesSection", { categories: [{ id: "51", title: "Boots" }] });
const chips = record("CollectionsSection", {
  layout: { __typename: "ChipShelfLayout" },
  collections: [{ id: "12", title: "New in" }],
});
const pictures = { ...chips, layout: { __typename: "ShelfLayout" } } as StoreSectionRecord;
const reviews = record("ReviewsSection", { productReviews: [{ id: "1", rating: 5, body: "Good" }] });

test.each([
  ["a category", categories, "Boots", "Store.ProductListing", { category: 51 }],
  ["a collection's chip", chips, "New in", "Store.Collection.Details", { collectionId: "12" }],
  ["its card", pictures, "Products from New in", "Store.Collection.Details", { collectionId: "12" }],
  ["its card's title", pictures, "New in", "Store.Collection.Details", { collectionId: "12" }],
])("%s opens its products", async (_case, section, label, name, params) => {
  const { navigation } = await renderNavigation(
    <StoreSectionContainer
      section={section}
      index={0}
      model={{
        pageData: { pageViewUuid: "", pageType: PageType.Store, rezeId: "5", rezeCorvaneId: "" },
        reviewsAnalytics: getRezeReviewsAnalytics({}),
      }}
    />,
  );
  await fireEvent.press(screen.queryByLabelText(label) ?? screen.getByText(label));
  expect(navigation.getCurrentRoute()).toMatchObject({ name, params: { rezeId: "5", ...params } });
});

test.each([
  ["reviews of a store that has enough", reviews, { averageRating: 4, totalProductRatings: 3 }, true],
  ["a few reviews", reviews, { averageRating: 4, totalProductReviews: 2 }, false],
  ["no categories", record("CategoriesSection", { categories: [] }), {}, false],
  ["a newer kind", record("FutureSection", {}), {}, false],
])("%s: whether there is a section to show", (_case, section, analytics, isShown) => {
  expect(isRenderableStoreSection(section, getRezeReviewsAnalytics(analytics))).toBe(isShown);
});
