import { fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { renderApp } from "@/testing/renderApp";
import { renderNavigation } from "@/testing/renderNavigation";
import { SearchBarWithTypeahead } from "../SearchBarWithTypeahead";
import { CollapsibleListContainer } from "./CollapsibleListContainer";
import { WemboButton } from "./WemboButton";

afterEach(() => {
  serverFlags.value = undefined;
});

test.each([
  ["the chat, with the question", [], "ShoppingAssistant.Chat", { initialChatPrompt: "Dry feet?" }],
  ["the agent, where there is one", [FeatureFlag.NativeAgent], "Agent.Index", {}],
])("the assistant's row opens %s", async (_case, features, name, params) => {
  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, features };
  const { navigation } = await renderNavigation(
    <WemboButton variant="search-row" searchPrompt="Dry feet?" />,
  );
  await fireEvent.press(screen.getByRole("button", { name: "Dry feet?" }));
  expect(navigation.getCurrentRoute()).toMatchObject({ name, params });
});

test("the search bar leads to the assistant too", async () => {
  const { navigation } = await renderNavigation(<SearchBarWithTypeahead />);
  await fireEvent.press(screen.getByRole("button", { name: "Open the shopping assistant" }));
  expect(navigation.getCurrentRoute()?.name).toBe("ShoppingAssistant.Chat");
});

test("a search from the bar is reported as one look at the first suggestions", async () => {
  const reportEvent = jest.spyOn(analyticsReporter, "reportEvent");
  const searchQueryPredictions = { __typename: "SearchQueryPredictions", nodes: [], orders: [], shops: [] };
  const { navigation } = await renderNavigation(<SearchBarWithTypeahead />, {
    network: {
      UserRecentSearches: { userRecentSearches: null },
      GuidedSuggestions: { guidedSuggestions: null },
      SearchQueryPredictions: { searchQueryPredictions },
    },
  });
  await fireEvent.press(screen.getByRole("search"));
  await screen.findByTestId("typeahead-suggestions");
  const input = screen.getByDisplayValue("");
  await fireEvent.changeText(input, "boots");
  await screen.findByText("No suggestions for “boots”");
  await fireEvent(input, "submitEditing");
  expect(navigation.getCurrentRoute()?.name).toBe("DiscoverySearch");
  const looks = reportEvent.mock.calls.filter(([{ type }]) => /null_state_suggestions_load$/.test(type));
  expect(looks).toHaveLength(1);
});

test("a long list shows its first items until the user asks for all", async () => {
  const toggled = jest.fn();
  const list = (data: string[]) => (
    <CollapsibleListContainer
      displayNumItems={2}
      data={data}
      isLoading={false}
      renderListComponent={(items) => <Text>{items.join()}</Text>}
      renderShowAllTitle={(count) => `Show all ${count}`}
      renderHideTitle={(count) => `Hide ${count}`}
      toggleCallback={toggled}
    />
  );
  const { rerender } = await renderApp(list(["a", "b", "c"]));
  screen.getByText("a,b");
  await fireEvent.press(screen.getByText("Show all 3"));
  screen.getByText("a,b,c");
  await fireEvent.press(screen.getByText("Hide 1"));
  screen.getByText("a,b");
  expect(toggled.mock.calls).toEqual([[true], [false]]);
  await rerender(list(["a", "b"]));
  expect(screen.queryByTestId("show-all")).toBeNull();
});
