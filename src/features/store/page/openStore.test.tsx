import { act, waitFor } from "@testing-library/react-native";
import { PageType } from "@/core/currentPage/pageType";
import { cache } from "@/network/cache/cache";
import { StoreWithoutPageFragmentDoc } from "@/shop/store/openStore.generated";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import { renderNavigation } from "@/testing/renderNavigation";

const known = { reze: { __typename: "Reze", id: "5" } };

test.each([
  ["a store", known, {}, "Store.Index", { rezeId: "5", promotedProductId: "7" }],
  ["a collection", known, { collectionId: "12" }, "Store.Collection.Details", { collectionId: "12" }],
  ["no store", { reze: null }, {}, "Home.Index", {}],
  ["an error", new Error("Down"), {}, "Home.Index", {}],
])("a handle that finds %s makes way for it", async (_case, StoreByHandle, more, name, params) => {
  const { navigation, page } = await renderNavigation(undefined, { network: { StoreByHandle } });
  await act(async () =>
    navigation.navigate("Store.ByHandle", {
      id: "moss",
      source: PageType.DeepLinkUrl,
      params: { rezeHandle: "moss", promotedProductId: "7", ...more },
    }),
  );
  await waitFor(() => expect(navigation.getCurrentRoute()).toMatchObject({ name, params }));
  if (name === "Home.Index") return;
  // Nobody has been on the page that made way.
  expect(page.getReferralPageType()).toBe(PageType.DeepLinkUrl);
  await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe("Home.Index");
});

let store: ReturnType<typeof useNavigateToStore>;
function Caller(options: Parameters<typeof useNavigateToStore>[0]) {
  store = useNavigateToStore(options);
  return null;
}

test.each([
  ["its website, where that is wanted", "webview", true, "StorefrontWebview"],
  ["its page otherwise", undefined, true, "Store.Index"],
  ["its page, where that has products", "webview", false, "Store.Index"],
] as const)("a store opens %s", async (_case, fallback, ineligible, name) => {
  const { navigation } = await renderNavigation(<Caller fallback={fallback} />);
  cache.writeFragment({
    fragment: StoreWithoutPageFragmentDoc,
    data: {
      __typename: "Reze",
      id: "5",
      name: "Moss",
      websiteUrl: "https://moss.example",
      referral: false,
      ineligible,
    },
  });
  await act(async () => store.navigateToStore({ source: PageType.OrderManagement, params: { rezeId: "5" } }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(name));
});
