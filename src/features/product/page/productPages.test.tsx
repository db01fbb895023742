import { act, fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import { setForegroundCampaignAttribution } from "@/analytics/attribution/foregroundCampaign";
import { UTM_SOURCES } from "@/analytics/attribution/utmSources";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { screens } from "@/app/screens";
import { observeEventBus } from "@/core/eventBus";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { timeStats } from "@/observability/metrics";
import type { Answers } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";

const discount = (id: string, shortDescription: string) => ({
  __typename: "CorvaneDiscount",
  id,
  shortDescription,
  detailsTitle: null,
  detailsSubtitle: `How to get ${shortDescription}`,
  code: null,
  constraints: [],
});
const boots = {
  __typename: "StorefrontProduct",
  id: "7",
  title: "Boots",
  referral: false,
  reze: { __typename: "Reze", id: "42", name: "Cobbler" },
  variants: { nodes: [{ __typename: "StorefrontProductVariant", id: "70", availableForSale: true }] },
  media: { nodes: [{ __typename: "StorefrontVideo", id: "1" }] },
  discounts: [discount("d1", "15% off"), discount("d2", "20% off")],
};

async function open(
  name: "Product.Details" | "Product.Universal",
  features: FeatureFlag[],
  answers: Answers = {},
  loaded: RegExp = /Add to cart/,
) {
  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, features };
  registerStackScreens(screens);
  const network = {
    ProductDetails: { storefrontProduct: boots },
    MinisExtensions: { minisExtensions: [] },
    productSearchModular: () => new Promise(() => undefined),
    Store: () => new Promise(() => undefined),
    ...answers,
  };
  const app = await renderNavigation(undefined, { network });
  await act(async () => app.navigation.navigate(name, { productId: "7" }));
  await screen.findByText(loaded);
  return app;
}
afterEach(() => {
  serverFlags.value = undefined;
});

test("of a product that several merchants sell, one merchant's offer stands together", async () => {
  await open("Product.Universal", [FeatureFlag.ProductCanvas]);
  const offer = within(screen.getByTestId("merchant-scoped-product-info"));
  offer.getByTestId("ADD_TO_CART_BUTTON");
  expect(offer.queryByText("20% off")).toBeNull();
  await fireEvent.press(offer.getByRole("button", { name: "15% off" }));
  await screen.findByText("How to get 15% off");
  expect(screen.queryByLabelText("More like Boots")).toBeNull();
});

test.each([
  ["leads", [FeatureFlag.ProductCanvas], 1],
  ["doesn't lead", [], 0],
])("a product's own page %s to products like it", async (_, features, times) => {
  await open("Product.Details", features);
  expect(screen.queryAllByLabelText("More like Boots")).toHaveLength(times);
});

const drop = {
  __typename: "ProductDrop",
  id: "d7",
  name: "First light",
  isActive: true,
  challenges: [
    {
      __typename: "ProductDropsRegistrationChallengeType",
      registrationEvaluation: { __typename: "ProductDropsRegistrationChallengeInProgress", met: false },
    },
  ],
};
test.each([
  ["leads to itself at its store", {}, /^View at Cobbler$/, 1],
  ["that is sold there alone leads there once", { referral: true }, /^Buy at Cobbler$/, 1],
  ["has no way around its drop", { productDrop: drop }, /^First light$/, 0],
])("a product %s", async (_, more, loaded, ways) => {
  const storefrontProduct = { ...boots, onlineStoreUrl: "https://cobbler.example/products/boots", ...more };
  const app = await open("Product.Details", [], { ProductDetails: { storefrontProduct } }, loaded);
  const buttons = screen.queryAllByRole("button", { name: "Open the store’s own page" });
  expect(buttons).toHaveLength(ways);
  if (!buttons[0]) return;
  await fireEvent.press(buttons[0]);
  await waitFor(() =>
    expect(JSON.stringify(app.navigation.getState())).toContain(
      '"uri":"https://cobbler.example/products/boots',
    ),
  );
});

test("what stands below the blocks of minis waits for them, but not for long", async () => {
  await open("Product.Details", [FeatureFlag.ProductCanvas], {
    MinisExtensions: () => new Promise(() => undefined),
  });
  expect(screen.queryByLabelText("More like Boots")).toBeNull();
  await screen.findByLabelText("More like Boots");
});

test("a product that has loaded tells its store's page, and loads that ahead", async () => {
  const viewed = jest.fn();
  const stop = observeEventBus(["product_page_viewed"], viewed);
  const times = jest.spyOn(timeStats, "reportRecording");
  const { requests } = await open("Product.Details", []);
  await waitFor(() => expect(requests.map(({ name }) => name)).toContain("Store"));
  expect(viewed).toHaveBeenCalledTimes(1);
  expect(times).toHaveBeenCalledWith("ProductScreenLoadTime", { success: true });
  stop();
});

test("a campaign learns that its product has loaded, in the page view that the user got, and from which", async () => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  setForegroundCampaignAttribution({ utmSource: Object.values(UTM_SOURCES)[0] });
  const { page } = await open("Product.Details", [FeatureFlag.CampaignAttribution]);
  const loads = reported.mock.calls.flatMap(([event]) => (/^page_load_/.test(event.type) ? event : []));
  const views = {
    pageViewUuid: page.getPageViewUuid(),
    previousPageViewUuid: page.getReferralPageViewUuid(),
  };
  expect(views.previousPageViewUuid).not.toBe("");
  expect(loads).toMatchObject([
    { type: "page_load_start", pageValue: "7", ...views },
    { type: "page_load_end", isReferral: false, loadedSuccessfully: true, ...views },
  ]);
});
