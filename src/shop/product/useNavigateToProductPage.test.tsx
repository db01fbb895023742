import { act } from "@testing-library/react-native";
import { openBrowserAsync } from "expo-web-browser";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { PageType } from "@/core/currentPage/pageType";
import { cache } from "@/network/cache/cache";
import { renderNavigation } from "@/testing/renderNavigation";
import { type ProductPageRequest, useNavigateToProductPage } from "./useNavigateToProductPage";
import { ProductReferralFragmentDoc } from "./useNavigateToProductPage.generated";

jest.mock("expo-web-browser");
jest.useFakeTimers();

let navigateToProductPage: ReturnType<typeof useNavigateToProductPage>["navigateToProductPage"];
function Opener() {
  navigateToProductPage = useNavigateToProductPage().navigateToProductPage;
  return null;
}

const native = { rezeHasNativePagesEnabled: true, isProductDiscoveryEligible: true };

async function open() {
  const { navigation } = await renderNavigation(<Opener />);
  const shown = () => focusedRoutes(navigation.getState()).at(-1);
  const press = async (request: Partial<ProductPageRequest>, after = 250) => {
    await act(async () => jest.advanceTimersByTime(after));
    await act(async () => navigateToProductPage({ productId: "7", ...request }));
    await act(async () => jest.advanceTimersByTime(0));
    return shown();
  };
  return { press };
}

test("a product opens in the app, on its store's page within the app, or in a browser over it", async () => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent");
  const { press } = await open();
  const webUrl = "https://boots.example/7";
  const request = { ...native, webUrl, referralPageType: PageType.Agent };
  await act(async () => {
    cache.writeFragment({
      fragment: ProductReferralFragmentDoc,
      data: { __typename: "DiscoveryProduct", id: "7", referral: true },
    });
  });
  const elsewhere = { ...request, isProductDiscoveryEligible: false };
  expect(await press(elsewhere)).toMatchObject({
    name: "StorefrontWebview",
    params: { uri: webUrl, context: PageType.Agent, variant: { type: "product", id: "7", isReferral: true } },
  });
  expect(await press(request)).toMatchObject({
    name: "Product.Details",
    params: { productId: "7", webUrl, referralPageType: PageType.Agent },
  });

  reported.mockClear();
  await press({ ...elsewhere, shouldUseAuthenticatedStorefrontWebview: false, referralSectionName: "shelf" });
  expect(openBrowserAsync).toHaveBeenCalledWith(webUrl, expect.anything());
  expect(reported.mock.calls.map(([event]) => event)).toEqual([
    expect.objectContaining({
      type: "page_load",
      pageType: PageType.ProductExternal,
      pageValue: "7",
      previousPageType: PageType.Agent,
      previousSectionName: "shelf",
    }),
  ]);
});

test("of presses in a row the first counts, until the user has paused", async () => {
  const { press } = await open();
  const idAfter = async (productId: string, after: number) =>
    (await press({ ...native, productId }, after))?.params;
  expect(await idAfter("1", 300)).toMatchObject({ productId: "1" });
  expect(await idAfter("2", 100)).toMatchObject({ productId: "1" });
  expect(await idAfter("3", 200)).toMatchObject({ productId: "1" });
  expect(await idAfter("4", 300)).toMatchObject({ productId: "4" });
});

test("whoever looks around at a store stays there, until a product of another one", async () => {
  const { press } = await open();
  const isAtStore = async (productId: string, brokerId: string, referralPageType?: PageType) => {
    const page = await press({ ...native, productId, brokerId, referralPageType });
    return "fromMerchantOwnedSurface" in (page?.params ?? {});
  };
  expect(await isAtStore("1", "a", PageType.TovoHome)).toBe(false);
  expect(await isAtStore("2", "a")).toBe(false);
  expect(await isAtStore("3", "a", PageType.Store)).toBe(true);
  expect(await isAtStore("4", "a")).toBe(true);
  expect(await isAtStore("5", "b")).toBe(false);
});
