import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";

const item = (id: string, title: string) => ({ __typename: "StoreNavigationItem", id, title });
const contact = (method: string, methodTarget: string) => ({
  __typename: "BrokerContact",
  id: `${method}${methodTarget}`,
  method,
  methodTarget,
});

async function open(more: object) {
  const reze = { __typename: "Reze", id: "5", name: "Moss", websiteUrl: null, rezeNetwork: false, ...more };
  const { navigation } = await renderNavigation(undefined, { network: { StoreMenu: { reze } } });
  await act(async () => navigation.navigate("Store.Menu", { rezeId: "5" }));
  await screen.findByText("Report store");
  return navigation;
}

test("a store's menu ends its collections with all products, and leads to what the store has written", async () => {
  const navigation = await open({
    rezeNetwork: true,
    navigationItems: [item("1", "New in"), item("reze_all", "All products"), item("2", "On sale")],
    policies: {
      __typename: "Policies",
      shippingPolicy: { __typename: "Policy", embedUrl: "https://m.example/s" },
    },
  });
  const titles = screen.getAllByTestId("COLLECTION_PREVIEW").map(({ props }) => props.accessibilityLabel);
  expect(titles).toEqual(["New in", "On sale", "All products"]);
  screen.getByTestId("SHARE_BUTTON");
  expect(screen.queryByText("Refund policy")).toBeNull();
  await fireEvent.press(screen.getByText("Shipping policy"));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: "Store.Policy",
    params: { type: "shipping", rezeId: "5", url: "https://m.example/s" },
  });
});

test("the menu of a store that tells little has no empty cards, and its orders know that it has no page", async () => {
  const navigation = await open({ ineligible: true, contacts: [contact("web", "https://moss.example")] });
  for (const title of ["Policies", "Contact", "Reviews", "Visit online store"]) {
    expect(screen.queryByText(title)).toBeNull();
  }
  expect(screen.queryByTestId("SHARE_BUTTON")).toBeNull();
  await fireEvent.press(screen.getByText("Your orders"));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: "Store.OrderHistory",
    params: { rezeId: "5", storeEligible: false },
  });
});
