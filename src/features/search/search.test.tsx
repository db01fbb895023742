import { act, fireEvent, screen } from "@testing-library/react-native";
import { SearchReferrer } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { observeEventBus } from "@/core/eventBus";
import type { ScreenName } from "@/navigation/useTovoNavigation";
import { cache } from "@/network/cache/cache";
import { renderNavigation } from "@/testing/renderNavigation";
import type { FiltersState } from "./filters/filtersState";
import { InTabbedModularSearchProvider } from "./inTabbedModularSearch";
import { type SimilarProductFragment, SimilarProductFragmentDoc } from "./screen/similarProduct.generated";
import { ScreenStateContext } from "./screenState";
import { continuingSearch, isFromSearch, SearchMode, validSearchMode } from "./searchModes";
import type { DiscoverySearchParams } from "./searchParams";
import { useNavigateToSearch } from "./useNavigateToSearch";

const { TovoCashOffers } = SearchMode;
type App = Awaited<ReturnType<typeof renderNavigation>>;

const searches = ({ navigation }: App) => {
  const tab = navigation.getState()?.routes[0]?.state?.routes[0];
  return tab?.state?.routes.filter(({ name }) => name.endsWith("DiscoverySearch")).length;
};
const query = (text: string) => ({ filtersState: { query: text } });

test("a search from a search opens above it, and back returns to the former one", async () => {
  const app = await renderNavigation();
  await act(async () => app.navigation.navigate("DiscoverySearch", query("boots")));
  await fireEvent.press(await screen.findByText("boots"));
  const input = screen.getByDisplayValue("boots");
  await fireEvent.changeText(input, " red boots ");
  await fireEvent(input, "submitEditing");
  expect(searches(app)).toBe(2);
  expect(app.navigation.getCurrentRoute()?.params).toMatchObject({
    filtersState: { query: "red boots" },
    referrer: SearchReferrer.SearchBar,
    referralPageType: PageType.DiscoverySearchScreen,
  });
  await screen.findByText("red boots");
  await act(async () => app.navigation.goBack());
  await screen.findByText("boots");
});

test.each<[ScreenName, object, object]>([
  ["DiscoverySearch", query("boots"), query("hats")],
  ["DiscoverySearch", { similarTo: ["1"] }, { similarTo: ["2"] }],
  ["Home.DiscoverySearch", { params: query("boots") }, { params: query("hats") }],
])("%s opens for each other search, and once for the same: %j", async (name, first, second) => {
  const app = await renderNavigation();
  for (const params of [first, first, second]) await act(async () => app.navigation.navigate(name, params));
  expect(searches(app)).toBe(2);
});

test("the offers' mode goes on in further searches until the user leaves it", () => {
  const params = continuingSearch(query("boots"), TovoCashOffers);
  expect(params).toEqual({
    searchMode: TovoCashOffers,
    filtersState: { tovoCashOffer: true, query: "boots" },
  });
  const modeWith = (selectedFilters: FiltersState) =>
    validSearchMode({ continuingSearchMode: TovoCashOffers, selectedFilters });
  expect(modeWith(params.filtersState)).toBe(TovoCashOffers);
  expect(modeWith({ query: "boots" })).toBeUndefined();
  expect(modeWith({ tovoCashOffer: null })).toBeUndefined();
  expect(continuingSearch({ filtersState: { tovoCashOffer: false } }, TovoCashOffers).filtersState).toEqual({
    tovoCashOffer: false,
  });
  expect(isFromSearch({ referralPageType: PageType.BoostedShops })).toBe(true);
  expect(isFromSearch({})).toBe(false);
});

let start: (params: DiscoverySearchParams) => void;
function Results({ isFromSearch }: { isFromSearch?: boolean }) {
  start = useNavigateToSearch({ isFromSearch }).navigateToSearch;
  return null;
}

test.each([
  ["in the mode of the results that it starts from", true, TovoCashOffers],
  ["among all products from elsewhere", false, undefined],
])("a search starts %s, and only once for a double press", async (_case, isFromSearch, searchMode) => {
  const app = await renderNavigation(
    <ScreenStateContext value={{ currentScreenState: { searchMode: TovoCashOffers } }}>
      <Results isFromSearch={isFromSearch} />
    </ScreenStateContext>,
  );
  await act(async () => {
    start(query("boots"));
    start(query("boots"));
  });
  expect(searches(app)).toBe(1);
  const params = app.navigation.getCurrentRoute()?.params as DiscoverySearchParams | undefined;
  expect(params?.searchMode).toBe(searchMode);
});

test("beside the agent a search stays in its tab, with the spelling that the user chose", async () => {
  const heard = jest.fn();
  observeEventBus(["agent_search_query_update"], heard);
  const app = await renderNavigation(
    <InTabbedModularSearchProvider>
      <Results />
    </InTabbedModularSearchProvider>,
  );
  const autoCorrect = "ignore_hard_auto_correct";
  await act(async () => {
    start({ filtersState: { query: "", inStock: true } });
    start({ filtersState: { query: "botts", autoCorrect } });
  });
  expect(searches(app)).toBe(0);
  expect(heard.mock.calls.map(([event]) => event)).toEqual([
    expect.objectContaining({ query: "botts", autoCorrect }),
  ]);
});

test("a search for the like of some products shows those that the app has met", async () => {
  const app = await renderNavigation();
  const image = {
    __typename: "Image",
    url: "https://cdn.example/pot.png",
    altText: "A pot",
    sensitive: false,
  };
  const images = [{ ...image, thumbhash: null, width: null, height: null }];
  cache.writeFragment({
    fragment: SimilarProductFragmentDoc,
    fragmentName: "SimilarProduct",
    data: { __typename: "DiscoveryProduct", id: "1", images } as SimilarProductFragment,
  });
  await act(async () => app.navigation.navigate("DiscoverySearch", { similarTo: ["1", { id: "2" }] }));
  await screen.findByText("Similar to");
  screen.getByLabelText("A pot");
});
