import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { InteractionType } from "@/analytics/vocabulary";
import { screens } from "@/app/screens";
import { type ProductDetails, useProductDetails } from "@/features/product/context";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { cache } from "@/network/cache/cache";
import type { Answers } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";
import { ProductDetailsProvider } from "./ProductDetailsProvider";
import { ProductCardFragmentDoc } from "./product.generated";

let page: ProductDetails;
function Probe() {
  page = useProductDetails();
  return null;
}
const ProbedPage = () => (
  <ProductDetailsProvider>
    <Probe />
  </ProductDetailsProvider>
);

const variant = (id: string, size: string, more = {}) => ({
  __typename: "StorefrontProductVariant",
  id,
  title: size,
  availableForSale: true,
  selectedOptions: [{ __typename: "StorefrontProductVariantSelectedOption", name: "Size", value: size }],
  ...more,
});
const sizes = ["S", "M", "L"];
const idOf = (value: string) => `7${sizes.indexOf(value)}`;
const ofVariants = (...nodes: object[]) => ({ __typename: "StorefrontProductVariantConnection", nodes });
const boots = (more = {}) => ({
  storefrontProduct: {
    __typename: "StorefrontProduct",
    id: "7",
    title: "Boots",
    encodedVariantExistence: "0 1 2",
    options: [{ __typename: "StorefrontProductVariantOption", name: "Size", values: sizes }],
    variants: ofVariants(variant("70", "S", { availableForSale: false }), variant("71", "M")),
    ...more,
  },
});

async function open(network: Answers, probed = true) {
  const probe = screens.map((each) =>
    each.name === "Product.Details" && probed ? { ...each, getComponent: () => ProbedPage } : each,
  );
  registerStackScreens(probe);
  const app = await renderNavigation(undefined, { network });
  const go = (params: object) =>
    act(async () => app.navigation.navigate("Product.Details", { productId: "7", ...params }));
  return { ...app, go };
}

const size = () => page.selectedVariant.value?.title;
const choose = (value: string) => page.actions.setAndFetchVariantByOptions([{ name: "Size", value }]);

test("the page shows what was chosen last, whichever answer comes last", async () => {
  const answers: Record<string, () => void> = {};
  const { go } = await open({
    ProductDetails: boots(),
    ProductVariantByOptions: (sent: Record<string, unknown>) => {
      const [{ value } = { value: "" }] = sent.selectedOptions as { value: string }[];
      const found = {
        __typename: "StorefrontProduct",
        id: "7",
        variantBySelectedOptions: variant(idOf(value), value),
      };
      return new Promise((resolve) => {
        answers[value] = () => resolve({ storefrontProduct: found });
      });
    },
  });
  await go({});
  await waitFor(() => expect(size()).toBe("M"));

  let chosen: Promise<unknown>;
  await act(async () => {
    chosen = Promise.all([choose("L"), choose("S")]);
  });
  await waitFor(() => expect(Object.keys(answers)).toEqual(["L", "S"]));
  await act(async () => {
    answers.S?.();
    answers.L?.();
    await chosen;
  });
  expect([size(), page.loadingIndividualVariant.value]).toEqual(["S", false]);

  // A link to another variant of the same product finds the page open, and so does the same link again.
  const link = () => go({ variantId: "gid://corvane/ProductVariant/71" });
  await link();
  expect(size()).toBe("M");
  await act(async () => page.actions.setSelectedVariant(page.variants.value[0] as never));
  expect(size()).toBe("S");
  await link();
  expect(size()).toBe("M");
});

test("who may choose among some variants alone begins with one of them, until they come by another way", async () => {
  const { go } = await open({ ProductDetails: boots() });
  await go({ includedVariantIds: ["gid://corvane/ProductVariant/70"] });
  await waitFor(() => expect(size()).toBe("S"));
  expect(page.optionsTree.value).toBeUndefined();
  await go({ variantId: "71" });
  expect(size()).toBe("M");
  expect(page.optionsTree.value).toBeDefined();
});

test("a cart's variant is shown also when the product has too many for it to come along", async () => {
  const some = Array.from({ length: 250 }, (_, index) => variant(String(1000 + index), `No. ${index}`));
  let answer: unknown = { storefrontProductVariant: variant("72", "L") };
  const { go } = await open({
    ProductDetails: boots({ variants: ofVariants(...some) }),
    ProductVariantForAddress: () => answer,
  });
  await go({ variantId: "72" });
  await waitFor(() => expect(size()).toBe("L"));
  expect(page.loadingIndividualVariant.value).toBe(false);

  answer = { storefrontProductVariant: null };
  await go({ variantId: "73" });
  await waitFor(() => expect([size(), page.loadingIndividualVariant.value]).toEqual(["No. 0", false]));
});

test("nothing is bought while the chosen size is on its way", async () => {
  let answer = () => {};
  const found = { __typename: "StorefrontProduct", id: "7", variantBySelectedOptions: variant("72", "L") };
  const answerLater = () =>
    new Promise((resolve) => {
      answer = () => resolve({ storefrontProduct: found });
    });
  const { go } = await open({ ProductDetails: boots(), ProductVariantByOptions: answerLater }, false);
  await go({});
  const buttons = () => ["ADD_TO_CART_BUTTON", "BUY_NOW_BUTTON"].map((id) => screen.getByTestId(id));
  await waitFor(() => buttons().map((button) => expect(button).not.toBeBusy()));
  await fireEvent.press(screen.getByTestId("option-L"));
  buttons().map((button) => expect(button).toBeBusy());
  await act(async () => answer());
  await waitFor(() => buttons().map((button) => expect(button).not.toBeBusy()));
});

test("a refresh that fails leaves the product, and one without variants takes it away", async () => {
  let answer: unknown = boots();
  const { go } = await open({ ProductDetails: () => answer });
  await go({});
  await waitFor(() => expect(page.product.value?.title).toBe("Boots"));
  answer = new Error("Down");
  await act(() => page.actions.refetchStorefrontProduct());
  expect(page.product.value?.title).toBe("Boots");
  answer = boots({ variants: ofVariants() });
  await act(() => page.actions.refetchStorefrontProduct());
  expect(page.product.value).toBeUndefined();
  expect(page.storefrontProductError.value).toMatchObject({ message: "No variants received" });
});

test("a refresh that would begin with another variant leaves the one on the page", async () => {
  let answer = boots();
  const { go } = await open({ ProductDetails: () => answer });
  await go({});
  await waitFor(() => expect(size()).toBe("M"));
  const soldOut = variant("71", "M", { availableForSale: false });
  answer = boots({ variants: ofVariants(variant("70", "S"), soldOut) });
  await act(() => page.actions.refetchStorefrontProduct());
  expect(page.selectedVariant.value).toMatchObject({ title: "M", availableForSale: false });
});

test("the steps of a drop are never shown as they were at another time", async () => {
  const productDrop = { __typename: "ProductDrop", isActive: true, isGeoGated: true };
  let answer: unknown = boots({ productDrop });
  const { go, navigation } = await open({ ProductDetails: () => answer });
  await go({});
  await waitFor(() => expect(size()).toBe("M"));
  await act(async () => navigation.goBack());
  answer = new Error("Down");
  await go({});
  await waitFor(() => expect(page.storefrontProductError.value).toBeDefined());
  expect(page.product.value).toBeUndefined();
});

/** What a card in the feed has left of the boots. */
const cacheCard = () =>
  act(async () => {
    cache.writeFragment({
      fragment: ProductCardFragmentDoc,
      fragmentName: "ProductCard",
      data: {
        ...{
          url: null,
          price: null,
          originalPrice: null,
          referral: null,
          defaultVariantId: null,
          reviewAnalytics: null,
          reze: null,
        },
        __typename: "DiscoveryProduct",
        id: "7",
        title: "Boots from the feed",
        inDefaultProductList: false,
        images: [
          {
            ...{ altText: null, sensitive: false, thumbhash: null, width: 10, height: 10 },
            __typename: "Image",
            url: "https://cdn.example/boots.png",
          },
        ],
      },
    });
  });

test("what a card knew stands there while the page loads, and when it can't until another try", async () => {
  let answer: unknown = new Error("Down");
  const { go } = await open({ ProductDetails: () => answer }, false);
  await cacheCard();
  await go({});
  screen.getByText("Boots from the feed");
  const retry = await screen.findByTestId("error-view-cta");
  screen.getByText("Boots from the feed");
  answer = boots();
  await fireEvent.press(retry);
  await screen.findByTestId("ADD_TO_CART_BUTTON");
});

test.each([
  ["the card's picture stays when the product has loaded", "boots", 0],
  ["a product that begins with another picture than its card is reported, once", "box", 1],
])("%s", async (_case, name, times) => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  const url = `https://cdn.example/${name}.png?width=900`;
  const first = { __typename: "StorefrontMediaImage", id: "1", image: { __typename: "Image", url } };
  const { go } = await open({ ProductDetails: boots({ media: { nodes: [first] } }) }, false);
  await cacheCard();
  await go({});
  await screen.findByTestId("ADD_TO_CART_BUTTON");
  await go({ variantId: "70" });
  const values = reported.mock.calls.flatMap(([event]) =>
    "interactionType" in event && event.interactionType === InteractionType.CachedImageMismatch
      ? [JSON.parse(String(event.interactionValue)).loaded.url]
      : [],
  );
  expect(values).toEqual(Array(times).fill(url));
});

test("each mini adds to the purchase behind what the page was opened with, and to nobody else's part", async () => {
  const { go } = await open({ ProductDetails: boots() });
  const of = (key: string, value = "1") => ({ key, value });
  await go({ attributes: [of("gift")] });
  await act(async () => {
    page.actions.setMiniLineItemAttributes({ handle: "sets" }, [of("laces", "red"), of("box")]);
    page.actions.setMiniLineItemAttributes({ handle: "notes" }, [of("note")]);
    page.actions.setMiniLineItemAttributes({ handle: "sets" }, [of("laces", "blue")]);
  });
  expect(page.lineItemAttributes.value).toEqual([of("gift"), of("laces", "blue"), of("note")]);
});
