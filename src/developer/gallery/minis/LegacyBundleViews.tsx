import { Box, Text } from "@app/minis-legacy-sdk";
import {
  BundleCollection,
  type BundleProduct,
  BundleProductsCarousel,
  BundleProductsQuantityCarousel,
  BundleSelector,
  type BundleSelectorItem,
  BundleUpsell,
} from "@app/minis-legacy-sdk/blocks";
import { useState } from "react";
import { CDN_ORIGIN } from "@/core/endpoints";
import { GallerySection } from "./GallerySection";

const rezeId = "gid://corvane/Reze/1";
const dollars = (amount: string) => ({ amount, currencyCode: "USD" });
const picture = (index: number) => `${CDN_ORIGIN}/cdn/category-${index}`;

const offer = (count: number, texts: { title: string; subtitle?: string; badgeText?: string }) => ({
  ...texts,
  imageUrls: Array.from({ length: count }, (_, index) => picture(index + 1)),
  actionButtonText: "Build your bundle",
  onActionButtonPress: () => {},
});
const offers = [
  offer(7, { title: "Five shirts of your choice", subtitle: "Any color, any size", badgeText: "-20%" }),
  offer(4, {
    title: "Everything for the first weekend in a tent, and for the one after it",
    badgeText: "New",
  }),
  offer(3, { title: "Three pairs of socks" }),
  offer(2, { title: "A lamp and its table" }),
  { ...offer(1, { title: "A picture that doesn't load" }), imageUrls: ["https://pictures.example/none"] },
];

const sizes = ["S", "M", "L", "XL"];
const colours = ["Ivory", "Moss green with white dots"];
const shirt: BundleProduct = {
  id: "gid://corvane/Product/1",
  title: "Shirt",
  options: [
    { name: "Color", values: colours },
    { name: "Size", values: sizes },
  ],
  variants: colours.flatMap((colour, place) =>
    sizes.map((size) => ({
      id: `${colour} ${size}`,
      image: { url: picture(place + 3) },
      price: dollars("24.00"),
      // One size of one colour is sold out.
      quantityAvailable: size === "L" && place === 0 ? 0 : 4,
      selectedOptions: [
        { name: "Color", value: colour },
        { name: "Size", value: size },
      ],
    })),
  ),
};
const knife: BundleProduct = {
  id: "gid://corvane/Product/2",
  title: "Pocket knife",
  options: [{ name: "Title", values: ["Default Title"] }],
  variants: [
    {
      id: "knife",
      image: { url: picture(1) },
      price: dollars("39.00"),
      compareAtPrice: dollars("49.00"),
      selectedOptions: [{ name: "Title", value: "Default Title" }],
    },
  ],
};
const options = ["Material", "Length", "Lining", "Buttons", "Collar"];
const coat: BundleProduct = {
  id: "gid://corvane/Product/3",
  title: "A coat with five options",
  options: options.map((name) => ({ name, values: ["Plain", "Fine"] })),
  variants: ["Plain", "Fine"].map((value) => ({
    id: `coat ${value}`,
    price: dollars("249.00"),
    selectedOptions: options.map((name) => ({ name, value })),
  })),
};

const part = (title: string, names: readonly string[], soldOut = ""): BundleSelectorItem => ({
  title,
  options: names.map((name, index) => ({
    title: name,
    imageUrl: picture(index + 1),
    availability: name === soldOut ? "SoldOut" : "Available",
    selected: false,
  })),
});

/** What shoppers put together on a product's page. */
export const LegacyBundleViews = () => (
  <>
    <GallerySection name="bundles">
      <BundleCollection bundles={offers} />
      <BundleCollection bundles={offers.slice(0, 1)} title="Just one" />
      <BundleUpsell
        bundles={[
          {
            product: {
              id: "1",
              title: "Breakfast for two",
              price: dollars("39.00"),
              compareAtPrice: dollars("52.00"),
              image: { url: picture(2) },
            },
          },
          { product: { id: "2", title: "A surprise without a picture", price: dollars("15.00") } },
        ]}
      />
    </GallerySection>
    <GallerySection name="products to add">
      <Bundle />
      <BundleProductsCarousel
        products={[shirt, knife, coat]}
        rezeId={rezeId}
        title="Three and more scroll"
        onProductAddedToBundle={() => {}}
        onProductRemovedFromBundle={() => {}}
      />
    </GallerySection>
    <GallerySection name="parts of a bundle">
      <Selector
        initialItems={[
          part("Shirt", [...colours, "Red"], "Red"),
          part("Trousers", ["Blue"]),
          part("Hat", sizes),
        ]}
      />
    </GallerySection>
    <GallerySection name="a bundle with a part that is sold out">
      <Selector initialItems={[part("Shirt", colours), part("Hat", ["Red"], "Red")]} />
    </GallerySection>
  </>
);

function Bundle() {
  const [bundle, setBundle] = useState<readonly string[]>([]);
  return (
    <Box>
      <BundleProductsQuantityCarousel
        products={[shirt, knife]}
        rezeId={rezeId}
        subtitle="Add products to unlock up to 20% off!"
        onProductVariantUpdated={({ id }, quantity, position) =>
          setBundle((before) =>
            Object.assign([...before], { [position]: quantity ? `${quantity} × ${id}` : "" }),
          )
        }
      />
      <Text variant="caption">The mini holds: {bundle.filter(Boolean).join(", ") || "nothing"}</Text>
    </Box>
  );
}

function Selector({ initialItems }: { initialItems: readonly BundleSelectorItem[] }) {
  const [items, setItems] = useState(initialItems);
  return <BundleSelector items={items} onChange={setItems} />;
}
