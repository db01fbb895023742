import { fireEvent, screen } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { getRezeReviewsAnalytics } from "@/features/store/page/reviewsAnalytics";
import type { ReviewsSectionRecord } from "@/features/store/sections/storeSections";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { renderScreen } from "@/testing/renderScreen";
import { ProductReviewsSection } from "./ProductReviewsSection";
import { getReviewTextColor, ReviewsTheme } from "./reviewTextColor";

const review = (id: string, publishedVersion: object | null) => ({
  __typename: "ProductReview",
  id,
  rating: 4,
  title: null,
  body: `Review ${id}`,
  submittedAt: "2026-01-01T00:00:00Z",
  reviewer: { __typename: "Reviewer", id: "7", displayName: "Ada" },
  publishedVersion,
  discoveryProduct: { __typename: "DiscoveryProduct", id: `p${id}`, images: [] },
});
const action = { __typename: "ResourceAction", label: "More", url: "https://tovo.example/more" };

async function open(layout: string, section: object = { action }) {
  const openUrl = jest.fn(async () => undefined);
  urlNavigationFunction.navigate = openUrl;
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  const record = {
    layout: { __typename: layout },
    productReviews: [review("1", { __typename: "ProductReviewVersion", id: "v1" }), review("2", null)],
    ...section,
  };
  await renderScreen(
    <ProductReviewsSection
      section={record as unknown as ReviewsSectionRecord}
      reviewsData={getRezeReviewsAnalytics({ averageRating: 4, totalProductReviews: 9 })}
      pageData={{ rezeId: "5" }}
    />,
  );
  return {
    openUrl,
    reports: () =>
      reported.mock.calls
        .map(([event]) => event as { type: string; entityId?: string; interactionValue?: string })
        .filter(({ type }) => /clicks|interaction/.test(type))
        .map(({ entityId, interactionValue }) => [entityId, interactionValue]),
  };
}

test.each([
  ["a review", "1", [["p1", undefined]]],
  ["one without a published version, which can't be reported", "2", []],
])("a press on %s opens where the section leads", async (_case, id, ofReview) => {
  const { openUrl, reports } = await open("ShelfLayout");
  await fireEvent.press(screen.getByText(`Review ${id}`));
  expect(reports()).toEqual([...ofReview, ["5", "reviews_carousel_item"]]);
  expect(openUrl).toHaveBeenCalledWith(expect.objectContaining({ url: action.url }));
});

test("a section that leads nowhere has no button, and its reviews still report a press", async () => {
  const { openUrl, reports } = await open("ShelfLayout", { action: null });
  expect(screen.queryByText("More")).toBeNull();
  await fireEvent.press(screen.getByText("Review 2"));
  expect(reports()).toEqual([["5", "reviews_carousel_item"]]);
  expect(openUrl).not.toHaveBeenCalled();
});

test("any other layout shows the first review alone, with the way on under it", async () => {
  const { openUrl, reports } = await open("GridLayout");
  screen.getByText("Review 1");
  expect(screen.queryByText("Review 2")).toBeNull();
  await fireEvent.press(screen.getByText("More"));
  expect(reports()).toEqual([["5", "reviews_section_pinned_review"]]);
  expect(openUrl).toHaveBeenCalled();
});

test.each([
  ["#fdf6e3", ReviewsTheme.light],
  ["#1b1030", ReviewsTheme.dark],
  ["cosy", undefined],
  [null, undefined],
])("texts on %s", (background, colors) => {
  expect(getReviewTextColor(background)).toBe(colors);
});
