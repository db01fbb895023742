import { screen, waitFor } from "@testing-library/react-native";
import { act } from "react";
import { ProductSearchResultsLogger } from "@/features/store/results/ProductSearchResultsLogger";
import { Text } from "@/shared/components/text/Text";
import { renderNavigation } from "@/testing/renderNavigation";
import { ProductSearchProvider, useProductSearch } from "./productSearch";
import { ProductSearchAnalyticsProvider } from "./productSearchAnalytics";
import { useRezeProductSearchProxy } from "./useRezeProductSearchProxy";

type Sent = Record<string, unknown>;
const nodes = (...ids: string[]) => ids.map((id) => ({ __typename: "DiscoveryProduct", id }));
const config = { rezeId: "5" };
const received = jest.fn();
const nothing = () => undefined;
const logger = {
  onSearchBarTapped: nothing,
  onStartSession: jest.fn(),
  onSearchResultsReceived: received,
  onSearchResultImpression: nothing,
  onSearchResultTapped: nothing,
  onSearchFilterTapped: nothing,
  onSearchFilterSubmit: nothing,
};

let search: ReturnType<typeof useProductSearch>;
function Found() {
  search = useProductSearch();
  return <Text>{`${search.products.map(({ id }) => id).join()} of ${search.totalCount}`}</Text>;
}

test("two calls ask for one page, which joins the first and is reported alone; other filters begin anew", async () => {
  const asked: Sent[] = [];
  const answer = (sent: Sent) => {
    asked.push(sent);
    const hasNextPage = !sent.after && !sent.query;
    return {
      rezeProductSearch: {
        __typename: "RezeProductSearch",
        nodes: sent.query ? nodes("9") : sent.after ? nodes("3") : nodes("1", "2"),
        totalCount: sent.query ? 1 : sent.after ? 99 : 3,
        pageInfo: { __typename: "PageInfo", hasNextPage, endCursor: hasNextPage ? "2" : null },
        productFilters: [],
      },
    };
  };
  await renderNavigation(
    <ProductSearchProvider searchProxy={useRezeProductSearchProxy} searchProxyConfig={config}>
      <ProductSearchAnalyticsProvider value={logger}>
        <ProductSearchResultsLogger />
        <Found />
      </ProductSearchAnalyticsProvider>
    </ProductSearchProvider>,
    { network: { RezeProductSearch: answer } },
  );
  await screen.findByText("1,2 of 3");
  await act(async () => {
    void search.fetchMore();
    void search.fetchMore();
  });
  await screen.findByText("1,2,3 of 3");
  await act(async () => search.fetchMore());
  expect(asked.map(({ after }) => after)).toEqual([undefined, "2"]);

  await act(async () => search.setSelectedFilters({ query: "hat" }));
  await screen.findByText("9 of 1");
  await waitFor(() =>
    expect(received.mock.calls.map(([{ productIds, queryString }]) => [productIds, queryString])).toEqual([
      [["1", "2"], ""],
      [["3"], ""],
      [["9"], "hat"],
    ]),
  );
});
