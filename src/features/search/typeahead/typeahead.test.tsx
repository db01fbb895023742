import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { act, useState } from "react";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { ToastContainer } from "@/app/toasts/ToastContainer";
import { sharedSlot } from "@/core/state/sharedState";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { renderNavigation } from "@/testing/renderNavigation";
import { SearchTypeaheadContainer } from "./SearchTypeaheadContainer";

const store = { __typename: "Reze", id: "5", name: "Moss" };
const queries = (...terms: string[]) =>
  terms.map((query) => ({ __typename: "SearchQueryPredictionQuery", query }));
const answer = (nodes: object[], rest = {}) => ({
  searchQueryPredictions: { __typename: "SearchQueryPredictions", nodes, orders: [], shops: [], ...rest },
});
const recent = (id: string, query: string | null, selectedResult: object | null = null) => ({
  __typename: "UserRecentSearch",
  id,
  query,
  selectedResult,
});
const recents = (...nodes: object[]) => ({
  userRecentSearches: { __typename: "UserRecentSearchConnection", nodes },
});
const deletion = (userErrors: object[] = []) => ({
  userSearchDelete: { __typename: "UserSearchDeletePayload", deletedId: null, userErrors },
});
const GuidedSuggestions = { guidedSuggestions: null };

const onSearch = jest.fn();
const onDone = jest.fn();
function Typeahead() {
  const [query, setQuery] = useState("");
  return (
    <>
      <SearchInput placeholder="Search" value={query} onChangeText={setQuery} />
      <SearchTypeaheadContainer searchQuery={query} onSearch={onSearch} onDone={onDone} />
      <ToastContainer />
    </>
  );
}
const start = (network: object) =>
  renderNavigation(<Typeahead />, {
    network: { GuidedSuggestions, UserRecentSearches: recents(), ...network },
  });
const type = (text: string) => fireEvent.changeText(screen.getByLabelText("Search"), text);

beforeEach(() => {
  jest.clearAllMocks();
  sharedSlot("toastDescription", null).value = null;
});

test("suggestions stay until the next letter's come, whose answer wins over a late one and over a failure", async () => {
  const answers: Record<string, (found: unknown) => void> = {};
  await start({
    SearchQueryPredictions: ({ query }: { query: string }) =>
      new Promise((resolve) => {
        answers[query] = resolve;
      }),
  });
  const tell = async (query: string, found: unknown) => {
    await waitFor(() => expect(answers[query]).toBeDefined());
    await act(async () => answers[query]?.(found));
  };
  await type("b");
  await tell("b", answer(queries("bags")));
  await screen.findByText("ags");
  await type("bo");
  await type("boo ");
  screen.getByText("bags");
  await tell("boo", answer(queries("boots")));
  await screen.findByText("ts");
  await tell("bo", answer(queries("bowls")));
  await type("boot");
  await tell("boot", new Error("Down"));
  screen.getByText("s");
  expect(screen.queryByText(/bowls|wls/)).toBeNull();
});

test("each suggestion opens what it names", async () => {
  const order = { __typename: "Order", id: "9", displayStatus: "delivered", reze: store };
  const bought = { __typename: "SearchQueryPredictionOrder", query: "Moss Pot", order };
  const shop = { __typename: "SearchQueryPredictionReze", reze: store };
  const { navigation } = await start({
    SearchQueryPredictions: answer([shop, ...queries("moss green")], { orders: [bought], shops: [shop] }),
  });
  await type("moss");
  await fireEvent.press(await screen.findByText(" green"));
  expect(onSearch).toHaveBeenCalledWith("moss green");

  await fireEvent.press(screen.getByText("Moss"));
  expect(navigation.getCurrentRoute()).toMatchObject({ name: "Store.Index", params: { rezeId: "5" } });
  await fireEvent.press(screen.getByText("Orders"));
  await fireEvent.press(screen.getByText("Moss Pot"));
  expect(navigation.getCurrentRoute()).toMatchObject({ name: "OrderManagement", params: { orderId: "9" } });
  await fireEvent.press(screen.getByText("Search all your orders for “moss”"));
  expect(navigation.getCurrentRoute()).toMatchObject({ name: "OrdersSearch", params: { query: "moss" } });
  expect(onDone).toHaveBeenCalledTimes(3);
});

test("a text that nothing fits is reported, also by who had no past searches before it", async () => {
  const reportEvent = jest.spyOn(analyticsReporter, "reportEvent");
  const loads = () => reportEvent.mock.calls.map(([{ type }]) => type).filter((type) => /_load$/.test(type));
  await start({ SearchQueryPredictions: answer([]) });
  await screen.findByTestId("typeahead-suggestions");
  reportEvent.mockClear();
  await type("zzz");
  await screen.findByText("No suggestions for “zzz”");
  expect(loads()).toEqual(["product_search_typeahead_results_load"]);
});

test.each([
  ["is gone for good once the server has removed it", deletion(), false],
  ["comes back when the server refuses", deletion([{ __typename: "UserError", message: "No" }]), true],
  ["comes back when the server can't be reached", undefined, true],
])("a past search %s", async (_case, UserSearchDelete, isBack) => {
  const reportEvent = jest.spyOn(analyticsReporter, "reportEvent");
  await start({
    UserRecentSearches: recents(recent("1", "4111111111111111"), recent("2", null, store)),
    // What others look for doesn't hold them up.
    GuidedSuggestions: () => new Promise(() => undefined),
    ...(UserSearchDelete && { UserSearchDelete }),
  });
  await screen.findByText("Moss");
  await fireEvent.press(screen.getByRole("button", { name: /^Remove 4111/ }));
  if (isBack) await screen.findByText("This search couldn’t be removed. Please try again.");
  else await waitFor(() => expect(screen.queryByText(/4111/)).toBeNull());
  expect(!!screen.queryByText(/4111/)).toBe(isBack);
  screen.getByText("Moss");
  expect(JSON.stringify(reportEvent.mock.calls)).not.toContain("4111");
});

test("a past search whose removal got no answer is gone when the server no longer has it", async () => {
  let searches = [recent("1", "boots"), recent("2", "hats")];
  await start({
    UserRecentSearches: () => recents(...searches),
    UserSearchDelete() {
      searches = searches.slice(1);
      throw new Error("Lost");
    },
  });
  await fireEvent.press(await screen.findByRole("button", { name: /^Remove boots/ }));
  await waitFor(() => expect(screen.queryByText("boots")).toBeNull());
  screen.getByText("hats");
  expect(screen.queryByText(/couldn’t be removed/)).toBeNull();
});
