import { act, screen } from "@testing-library/react-native";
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
