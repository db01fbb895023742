import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { sleep } from "@/core/lib/sleep";
import { renderScreen } from "@/testing/renderScreen";
import { ProductReviewsScreen } from "./ProductReviewsScreen";

const reviews = {
  __typename: "ProductReviewConnection",
  totalCount: 3,
  nodes: [],
  pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
};

test("how many reviews a search leaves is counted under a name of its own, and the text only when it isn't private", async () => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  const reports = () =>
    reported.mock.calls
      .map(([event]) => event as { type: string; filterQueryId?: string })
      .filter(({ type }) => type === "reviews_search_and_filters_result");
  const answer = { storefrontProduct: { __typename: "StorefrontProduct", id: "1", reviews } };
  await renderScreen(<ProductReviewsScreen route={{ params: { productId: "1" } }} />, {
    network: { ProductReviews: answer },
  });
  const search = await screen.findByLabelText("Search reviews");
  const submit = (text: string) => fireEvent(search, "submitEditing", { nativeEvent: { text } });

  await submit("  ");
  await submit(" warm ");
  await waitFor(() => expect(reports()).toHaveLength(1));
  await submit("+15550142999");
  await waitFor(() => expect(reports()).toHaveLength(2));

  expect(reports()).toMatchObject([
    { query: "warm", count: 3, filters: '{"sortBy":"RECOMMENDED"}' },
    { query: "!REDACTED!", count: 3 },
  ]);
  expect(new Set(reports().map(({ filterQueryId }) => filterQueryId)).size).toBe(2);
});

test("a filter's options close to the list of filters, and narrow the reviews once the user is done", async () => {
  const asked = jest.fn(() => ({
    storefrontProduct: { __typename: "StorefrontProduct", id: "1", reviews },
  }));
  await renderScreen(<ProductReviewsScreen route={{ params: { productId: "1" } }} />, {
    network: { ProductReviews: asked },
  });
  await fireEvent.press(await screen.findByLabelText("Filter"));
  await fireEvent.press(screen.getByTestId("filter-row-rating"));
  await fireEvent.press(screen.getByLabelText("5"));
  await fireEvent.press(screen.getByTestId("SheetHeaderClose"));
  expect(screen.getByLabelText("Stars, 5 ★")).toBeOnTheScreen();
  expect(asked).toHaveBeenCalledTimes(1);

  await fireEvent.press(screen.getByText("Show reviews"));
  await waitFor(() => expect(asked).toHaveBeenCalledTimes(2));
  expect(asked).toHaveBeenLastCalledWith(expect.objectContaining({ filter: { rating: [5] } }));
});

test.each([
  ["joins the others", undefined, "", ["Soft", "Too small"]],
  ["is left out once the user has searched", [], "warm", ["Warm"]],
])("a next page that was on its way %s", async (_case, selectedOptions, query, shown) => {
  const pageInfo = { __typename: "PageInfo", hasNextPage: true, endCursor: "1" };
  const answerWith = (body: string) => {
    const nodes = [{ __typename: "ProductReview", id: body, rating: 5, body }];
    return {
      storefrontProduct: {
        __typename: "StorefrontProduct",
        id: "1",
        reviews: { ...reviews, nodes, pageInfo },
      },
    };
  };
  let answerLate = () => {};
  await renderScreen(<ProductReviewsScreen route={{ params: { productId: "1", selectedOptions } }} />, {
    network: {
      ProductReviews({ searchQuery, after }: { searchQuery: string; after?: string }) {
        if (!after) return answerWith(searchQuery ? "Warm" : "Soft");
        return new Promise((resolve) => {
          answerLate = () => resolve(answerWith("Too small"));
        });
      },
    },
  });
  let list = await screen.findByText("Soft");
  while (!list.props.onEndReached) list = list.parent as typeof list;
  // `fireEvent` would wait for the page.
  await act(async () => void list.props.onEndReached());
  const search = screen.getByLabelText("Search reviews");
  await fireEvent(search, "submitEditing", { nativeEvent: { text: query } });
  await screen.findByText(shown[0] as string);
  await act(async () => {
    answerLate();
    await sleep(50);
  });
  const texts = () => screen.getAllByText(/^(Soft|Warm|Too small)$/).map(({ children }) => children[0]);
  await waitFor(() => expect(texts()).toEqual(shown));
});

test.each([
  [3, 1],
  [null, 0],
])("of a product with %s reviews, a report is counted %i times", async (totalReviews, counted) => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  const review = {
    __typename: "ProductReview",
    id: "r",
    rating: 1,
    body: "Spam",
    publishedVersion: { id: "v" },
  };
  const storefrontProduct = {
    __typename: "StorefrontProduct",
    id: "1",
    reviewAnalytics: { __typename: "ReviewAnalytics", averageRating: 4, totalRatings: 9, totalReviews },
    reviews: { ...reviews, nodes: [review] },
  };
  await renderScreen(<ProductReviewsScreen route={{ params: { productId: "1" } }} />, {
    network: { ProductReviews: { storefrontProduct } },
  });
  await fireEvent.press(await screen.findByRole("button", { name: "This review" }));
  await fireEvent.press(await screen.findByText("Report this review"));
  await screen.findByRole("radio", { name: "Spam" });
  expect(reported.mock.calls.filter(([{ type }]) => type === "entity_interaction")).toHaveLength(counted);
});
