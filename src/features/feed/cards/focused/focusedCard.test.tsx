import type { DiscoveryProduct, Reze } from "@/features/feed/serverTypes";
import { fakeVisibility } from "@/testing/fakeVisibility";
import { renderApp } from "@/testing/renderApp";
import { ProductFocusedMerchantCard } from "./ProductFocusedMerchantCard";

afterAll(() => void Reflect.deleteProperty(globalThis, "IntersectionObserver"));

test("of the products in a store's card only the one that it shows counts as seen", async () => {
  const show = fakeVisibility();
  const seen: string[] = [];
  const productCards = ["Pot", "Lamp"].map((id) => ({ product: { id, title: id } as DiscoveryProduct }));
  await renderApp(
    <ProductFocusedMerchantCard
      reze={{ id: "5", name: "Moss" } as Reze}
      productCards={productCards}
      width={170}
      onRezePress={() => undefined}
      onProductPress={() => undefined}
      onProductImpression={({ product }) => seen.push(product.id)}
    />,
  );
  // On phones all of its pages are on the screen: nothing tells there that the card cuts them off.
  await show(1);
  expect(seen).toEqual(["Pot"]);
});
