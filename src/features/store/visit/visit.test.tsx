import { act, fireEvent, screen } from "@testing-library/react-native";
import { screens } from "@/app/screens";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { renderNavigation } from "@/testing/renderNavigation";

beforeAll(() => registerStackScreens(screens));

test("a store that doesn't ship to the user says so, and counts as visited after a while", async () => {
  const visited = new Promise((resolve) => observeEventBus(["store_viewed"], resolve));
  const warning = { __typename: "ShippingWarning", title: "No shipping to you" };
  const reze = { __typename: "Reze", id: "5", name: "Moss", shippingWarning: warning, sections: [] };
  const { navigation } = await renderNavigation(undefined, { network: { Store: { reze } } });
  await act(async () => navigation.navigate("Store.Index", { rezeId: "5" }));
  await screen.findByText("Moss");
  expect(sharedSlot("toastDescription", null).peek()).toMatchObject({ text: "No shipping to you" });
  await expect(visited).resolves.toEqual({ id: "5" });
});

test("what a store suggests is there as soon as its search opens", async () => {
  let isOffline = false;
  const list = { __typename: "ProductSearchModuleSearchTermList", id: "popular" };
  const nodes = [{ ...list, items: [{ __typename: "SearchTerm", id: "pots", term: "pots" }] }];
  const { navigation } = await renderNavigation(undefined, {
    network: {
      Store: { reze: { __typename: "Reze", id: "5", name: "Moss", sections: [] } },
      RezeTypeahead() {
        if (isOffline) throw new Error("Offline");
        return { rezeTypeahead: { __typename: "RezeTypeahead", nodes } };
      },
    },
  });
  await act(async () => navigation.navigate("Store.Index", { rezeId: "5" }));
  await screen.findByText("Moss");
  isOffline = true;
  await fireEvent.press(screen.getAllByLabelText("Search in this store")[0] as never);
  await screen.findByText("pots");
});
