import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { act, useState } from "react";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { renderNavigation } from "@/testing/renderNavigation";
import { RezeSearchSheetContent } from "./RezeSearchSheetContent";
import { forgetRezeRecentSearches, useRezeRecentSearches } from "./useRezeRecentSearches";

const list = (id: string, items: object[], rest = {}) => ({
  __typename: "ProductSearchModuleSearchTermList",
  id,
  items,
  ...rest,
});
const term = (text: string) => ({ __typename: "SearchTerm", id: text, term: text });

const onDone = jest.fn();
let openAgain: () => void;
function Sheet() {
  const [query, setQuery] = useState("");
  const [opening, setOpening] = useState(0);
  openAgain = () => setOpening(opening + 1);
  const { addRecentRezeSearch } = useRezeRecentSearches({ rezeId: "5" });
  return (
    <>
      <SearchInput placeholder="Search" value={query} onChangeText={setQuery} />
      <RezeSearchSheetContent
        key={opening}
        rezeId="5"
        searchQuery={query}
        onSearch={addRecentRezeSearch}
        onDone={onDone}
      />
    </>
  );
}

test("a store suggests terms, collections and products, and what was searched for there until the user removes it or leaves", async () => {
  const asked: unknown[] = [];
  const { navigation } = await renderNavigation(<Sheet />, {
    network: {
      RezeTypeahead: ({ query, recentSearches }: { query: string; recentSearches: string[] }) => {
        asked.push([query, ...recentSearches]);
        const past = list("past", [], { title: "Recent", specialCase: "REZE_RECENT_SEARCHES" });
        const found = [
          { __typename: "Collection", id: "7", title: "Pots for moss" },
          { __typename: "DiscoveryProduct", id: "8", title: "Moss Pot" },
          { __typename: "NewerThing" },
        ];
        const nodes = query ? [list("found", found)] : [past, list("popular", [term("pots")])];
        return { rezeTypeahead: { __typename: "RezeTypeahead", nodes } };
      },
    },
  });
  await fireEvent.press(await screen.findByText("pots"));
  // While it fades out, it asks for nothing.
  await act(async () => {});
  expect(asked).toEqual([[""]]);
  await act(async () => openAgain());
  await screen.findByText("Recent");
  expect(screen.getAllByText("pots")).toHaveLength(2);
  await waitFor(() => expect(asked).toEqual([[""], ["", "pots"]]));
  await fireEvent.press(screen.getByRole("button", { name: "Remove pots from your recent searches" }));
  await waitFor(() => expect(screen.queryByText("Recent")).toBeNull());
  await fireEvent.press(screen.getByText("pots"));
  await act(async () => openAgain());
  await screen.findByText("Recent");
  await act(async () => forgetRezeRecentSearches());
  await waitFor(() => expect(screen.queryByText("Recent")).toBeNull());

  await fireEvent.changeText(screen.getByLabelText("Search"), "moss ");
  await screen.findByText("Moss Pot");
  const reported = jest.spyOn(analyticsReporter, "reportEvent");
  await fireEvent.press(screen.getByText("Pots for moss"));
  expect(reported.mock.calls[0]?.[0]).toMatchObject({
    type: "product_search_typeahead_action",
    pageValue: "5",
    queryString: "moss",
    selectedQuery: "7",
    selectedQuerySource: "reze_typeahead",
  });
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: "Store.Collection.Details",
    params: { rezeId: "5", collectionId: "7" },
  });
});
