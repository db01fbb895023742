import {
  Box,
  CollectionThumbnail,
  FavoritesButton,
  ImageMultipleChoice,
  MultipleChoice,
  ProductCard,
  ProductLink,
  ProductVariantPrice,
  ReviewStars,
  ScreenWidthContainer,
  Shelf,
  TextField,
  TouchableProduct,
} from "@app/minis-legacy-sdk";
import { useState } from "react";
import { CDN_ORIGIN } from "@/core/endpoints";
import { GalleryRow, GallerySection } from "./GallerySection";

const rezeId = "gid://corvane/Reze/1";
const euros = (amount: string) => ({ amount, currencyCode: "EUR" });
const picture = (index: number) => ({ url: `${CDN_ORIGIN}/cdn/category-${index}` });

const boots = {
  id: "gid://corvane/Product/1",
  title: "Waxed leather boots for long walks in the rain",
  defaultVariant: {
    id: "gid://corvane/ProductVariant/1",
    image: picture(3),
    price: euros("149.00"),
    compareAtPrice: euros("1249.00"),
    isFavorited: true,
  },
  reviewAnalytics: { averageRating: 4.7 },
};
const lamp = {
  id: "gid://corvane/Product/2",
  title: "Lamp",
  defaultVariant: {
    id: "gid://corvane/ProductVariant/2",
    image: picture(1),
    price: euros("49.00"),
    isFavorited: false,
  },
};
/** It has neither picture nor price. */
const bare = {
  id: "gid://corvane/Product/3",
  title: "A surprise",
  defaultVariant: { id: "gid://corvane/ProductVariant/3" },
};
const cards = [
  { product: boots },
  { product: lamp, badgeText: "Sold out" },
  { product: bare },
  { product: boots, variant: "priceOverlay", badgeText: "-88 %", badgeVariant: "saleFilled" },
  { product: lamp, variant: "compact" },
] as const;

const answers = [
  { label: "Every day", value: "daily" },
  { label: "When it rains, and on long walks with the dog of a friend", value: "rain" },
  { label: "Never", value: "never", disabled: true },
];
const pictures = [1, 2, 3, 4, 5].map((index) => ({
  label: `Option ${index}`,
  value: String(index),
  imageUrl: picture(index).url,
}));

/** Products, and what shoppers answer with. */
export function LegacyProductViews() {
  const [answer, setAnswer] = useState(0);
  return (
    <Box backgroundColor="backgrounds-regular" padding="gutter" gap="section">
      <GallerySection name="products in a shelf; a press opens them">
        <ScreenWidthContainer>
          <Shelf
            data={cards}
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item }) => (
              <TouchableProduct product={item.product}>
                <ProductCard rezeId={rezeId} {...item} />
              </TouchableProduct>
            )}
          />
        </ScreenWidthContainer>
      </GallerySection>
      <GallerySection name="product links">
        <Box padding="xs-s" gap="xs" borderRadius="m" backgroundColor="backgrounds-placeholder">
          {[boots, lamp, bare].map((product) => (
            <ProductLink key={product.id} product={product} rezeId={rezeId} />
          ))}
        </Box>
      </GallerySection>
      <GallerySection name="prices, ratings, a heart and a collection">
        <ProductVariantPrice variantPrice={boots.defaultVariant} />
        <GalleryRow>
          <ReviewStars rating={3.47} size={16} />
          <FavoritesButton
            variant="inline"
            rezeId={rezeId}
            productId={lamp.id}
            productVariant={lamp.defaultVariant}
          />
          <CollectionThumbnail
            accessibilityLabel="Collection"
            borderColor="backgrounds-regular"
            imageSources={pictures.map(({ imageUrl }) => ({ uri: imageUrl }))}
          />
        </GalleryRow>
      </GallerySection>
      <GallerySection name="choices">
        <MultipleChoice choices={answers} selectedIndexes={[answer]} onChoiceSelected={setAnswer} />
        <ImageMultipleChoice choices={pictures} onChoiceSelected={() => {}} snap />
      </GallerySection>
      <GallerySection name="text fields">
        <Field label="Your name" />
        <Field label="Postcode" initialText="ABC" error="This isn't a postcode." />
        <Field label="What was wrong with it?" multiline />
        <Field label="Order" initialText="#1042" disabled />
      </GallerySection>
    </Box>
  );
}

interface FieldProps {
  label: string;
  initialText?: string;
  error?: string;
  multiline?: boolean;
  disabled?: boolean;
}

function Field({ initialText = "", ...field }: FieldProps) {
  const [text, setText] = useState(initialText);
  return <TextField {...field} value={text} onChangeText={setText} />;
}
