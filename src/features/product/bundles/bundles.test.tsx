import { signal } from "@preact/signals-react";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { sleep } from "@/core/lib/sleep";
import { BundleTogetherSection } from "@/features/cart/bundles/BundleTogetherSection";
import { Carousel } from "@/features/cart/bundles/Carousel";
import { getProductCardImageData } from "@/features/cart/bundles/cardImage";
import { type ProductDetails, ProductDetailsContext, useProductDetails } from "@/features/product/context";
import type { BundleFragment } from "@/shop/product/bundles.generated";
import { fakeVisibility } from "@/testing/fakeVisibility";
import { renderApp } from "@/testing/renderApp";
import { renderNavigation } from "@/testing/renderNavigation";
import { ProductDetailsBundleTogetherSection } from "./ProductDetailsBundleTogetherSection";
import { ProductDetailsIncludedInBundleSection } from "./ProductDetailsIncludedInBundleSection";

const picture = (name: string) => ({ url: `https://shop.example/${name}.png` });
const variantOf = (id: string, title: string, more = {}) => ({
  id: `v${id}`,
  availableForSale: true,
  product: {
    id,
    title,
    images: [picture(title)],
    isProductDiscoveryEligible: true,
    reze: { id: "1", name: "Skipstone", nativeProductPagesEnabled: true },
  },
  ...more,
});
const cups = variantOf("2", "Cups");
const teaSet = variantOf("9", "Tea set", {
  bundleComponents: {
    nodes: [
      { quantity: 1, productVariant: variantOf("3", "Pot") },
      { quantity: 2, productVariant: cups },
    ],
  },
});

function Sections({ variant, isDrop = false }: { variant: object; isDrop?: boolean }) {
  const page = {
    ...useProductDetails(),
    selectedVariant: signal(variant),
    showDropSection: signal(isDrop),
  } as unknown as ProductDetails;
  return (
    <ProductDetailsContext value={page}>
      <ProductDetailsIncludedInBundleSection />
      <ProductDetailsBundleTogetherSection />
    </ProductDetailsContext>
  );
}

test("a set tells what it holds and how many, and leads to each", async () => {
  const { navigation } = await renderNavigation(<Sections variant={teaSet} />);
  const counts = screen.getAllByText(/×$/, { includeHiddenElements: true });
  expect(counts.map(({ props }) => props.children)).toEqual(["2×"]);
  await fireEvent.press(screen.getByRole("imagebutton", { name: "Cups" }));
  await waitFor(() =>
    expect(focusedRoutes(navigation.getState()).at(-1)).toMatchObject({
      name: "Product.Details",
      params: { productId: "2", variantId: "v2" },
    }),
  );
});

test.each([
  ["a single product", cups, false],
  ["a set that drops later", teaSet, true],
])("%s lists no contents", async (_case, variant, isDrop) => {
  await renderApp(<Sections variant={variant} isDrop={isDrop} />);
  expect(screen.queryByText("What’s in the set")).toBeNull();
});

test("of the sets with a product those are shown that can be bought", async () => {
  const soldOut = variantOf("8", "Picnic set", { availableForSale: false });
  await renderApp(<Sections variant={{ ...cups, bundledBy: { nodes: [soldOut, teaSet] } }} />);
  screen.getByText("With Pot and 2\u00a0×\u00a0Cups");
  expect(screen.queryByText("Picnic set")).toBeNull();
});

test("sets leave with their product, and are there again when it comes back meanwhile", async () => {
  const section = (bundles: object[]) => (
    <BundleTogetherSection
      bundles={bundles as BundleFragment[]}
      width={390}
      margin="card-padding"
      paddingTop="space-16"
    />
  );
  const { rerender } = await renderApp(section([teaSet]));
  await rerender(section([]));
  await rerender(section([variantOf("8", "Picnic set")]));
  await screen.findByText("Picnic set");
  await rerender(section([]));
  await waitFor(() => expect(screen.queryByText("Picnic set")).toBeNull());
});

test("a card counts as seen when it has stood on the screen, and not below it", async () => {
  const show = fakeVisibility();
  const seen = jest.fn();
  await renderApp(
    <Carousel
      data={["Picnic set"]}
      keyExtractor={(title) => title}
      renderItem={({ item }) => <Text>{item}</Text>}
      cardWidth={300}
      spaceBetweenCards={8}
      onItemSeen={seen}
    />,
  );
  await act(() => sleep(300));
  expect(seen).not.toHaveBeenCalled();
  await show(0.5);
  await waitFor(() => expect(seen.mock.calls).toEqual([["Picnic set", 0]]));
  Reflect.deleteProperty(globalThis, "IntersectionObserver");
});

test.each([
  ["the variant's own", { image: picture("red") }, [picture("first")], "red"],
  ["the product's first for a variant without", { variantImage: null }, [picture("first")], "first"],
  ["none where the product has none", { image: picture("red") }, [], undefined],
])("a card shows %s", (_case, variant, images, expected) => {
  const { uri } = getProductCardImageData({ product: { images }, variant });
  expect(uri).toBe(expected && picture(expected).url);
});
