import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { renderNavigation } from "@/testing/renderNavigation";
import { ModularSearchTabbedView } from "./ModularSearchTabbedView";

const related = {
  __typename: "ProductSearchModuleRelatedSearches",
  id: "r",
  title: "Related",
  matchedTerm: "boots",
  suggestions: [{ __typename: "Suggestion", id: "1", term: "hats" }],
};

test("beside the conversation a search begins with the first query, searches on in place, and can find nothing", async () => {
  const asked: unknown[] = [];
  const { navigation } = await renderNavigation(<ModularSearchTabbedView />, {
    network: {
      productSearchModular: ({ query }: { query?: string }) => {
        asked.push(query);
        return {
          productSearchModular: {
            __typename: "ProductSearchModularConnection",
            nodes: query === "boots" ? [related] : [],
            pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
            productFilters: [],
          },
        };
      },
    },
  });
  expect(asked).toEqual([]);
  await act(async () => produceEventBusEvent("agent_search_query_update", { query: "boots" }));
  await fireEvent.press(await screen.findByText("hats"));
  await screen.findByText("Nothing found");
  await waitFor(() => expect(asked).toEqual(["boots", "hats"]));
  expect(navigation.getCurrentRoute()?.name).toBe("Home.Index");
});
