import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { screens } from "@/app/screens";
import { produceEventBusEvent } from "@/core/eventBus";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { cache } from "@/network/cache/cache";
import { PresentedStoreFragmentDoc } from "@/shop/store/stores.generated";
import { renderNavigation } from "@/testing/renderNavigation";

beforeAll(() => registerStackScreens(screens));

const moss = (more = {}) => ({
  reze: {
    __typename: "Reze",
    id: "5",
    name: "Moss",
    websiteUrl: "https://moss.example",
    sections: [
      {
        __typename: "ProductsSection",
        id: "best",
        title: "Best sellers",
        products: {
          __typename: "DiscoveryProductConnection",
          nodes: [{ __typename: "DiscoveryProduct", id: "7", title: "Boots" }],
        },
      },
    ],
    ...more,
  },
});

async function open(Store: unknown) {
  const app = await renderNavigation(undefined, { network: { Store } });
  await act(async () => app.navigation.navigate("Store.Index", { rezeId: "5" }));
  return app;
}

test("a store that failed to load can be tried again, and is then shown whatever fails later", async () => {
  let answer: unknown = new Error("Down");
  let asked = 0;
  const { navigation } = await open(() => {
    asked++;
    return answer;
  });
  await screen.findByText("This page didn’t load");
  answer = moss();
  await fireEvent.press(screen.getByText("Try again"));
  await screen.findByText("Boots");

  answer = new Error("Down");
  await act(async () => navigation.goBack());
  expect(screen.queryByText("Boots")).toBeNull();
  await act(async () => navigation.navigate("Store.Index", { rezeId: "5" }));
  await waitFor(() => expect(asked).toBe(3));
  await act(async () => undefined);
  screen.getByText("Boots");
});

test("of a store that is gone the page says so, and leads home", async () => {
  const { navigation } = await open({ reze: null });
  await screen.findByText("This store isn’t here");
  expect(screen.queryByText("Try again")).toBeNull();
  await fireEvent.press(screen.getByText("Go to home"));
  expect(navigation.getCurrentRoute()?.name).toBe("Home.Index");
});

test("who the store is shows soon where another page has told it, and the rest once it comes", async () => {
  let answer: (store: unknown) => void = () => undefined;
  const { navigation } = await renderNavigation(undefined, {
    network: { Store: () => new Promise((resolve) => (answer = resolve)) },
  });
  cache.writeFragment({
    fragment: PresentedStoreFragmentDoc,
    fragmentName: "PresentedStore",
    data: {
      __typename: "Reze",
      id: "5",
      name: "Moss",
      corvaneId: null,
      websiteUrl: null,
      followedByMe: false,
      featuredIn: null,
      nativeProductPagesEnabled: null,
      tovoCashIncentive: null,
      ineligible: false,
      referral: false,
      productReviewAnalytics: null,
      visualTheme: null,
    },
  });
  await act(async () => navigation.navigate("Store.Index", { rezeId: "5" }));
  await screen.findByText("Moss");
  screen.getByRole("button", { name: "Follow" });
  expect(screen.queryByText("Boots")).toBeNull();
  await act(async () => answer(moss()));
  await screen.findByText("Boots");
});

test.each([
  ["leads to its website", {}, true],
  ["without a website leads nowhere", { websiteUrl: null }, false],
])("a store whose products can't be shown %s", async (_case, more, isShown) => {
  await open(moss({ ineligible: true, ...more }));
  await waitFor(() => expect(screen.queryByText("Visit online store") !== null).toBe(isShown));
  expect(screen.queryByText("Boots")).toBeNull();
});

test("a store tells what the user has looked at as soon as they come back", async () => {
  let title = "Best sellers";
  await open(() => {
    const { reze } = moss();
    const [best] = reze.sections;
    return { reze: { ...reze, sections: [{ ...best, title }] } };
  });
  await screen.findByText("Best sellers");
  title = "Recently viewed";
  await act(async () => produceEventBusEvent("product_page_viewed", { rezeId: "5" }));
  await screen.findByText("Recently viewed");
});
