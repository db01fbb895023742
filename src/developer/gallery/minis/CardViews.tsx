import {
  Box,
  Button,
  ContentWrapper,
  FavoritesButton,
  FormatMoney,
  ImageBox,
  ProductCard,
  ProductLink,
  ProductVariantPrice,
  ReviewStars,
  Shelf,
  Text,
  useContentActions,
  useShare,
  useStoreReviews,
} from "@app/minis-sdk";
import { useState } from "react";
import { CDN_ORIGIN } from "@/core/endpoints";
import { GalleryRow, GallerySection } from "./GallerySection";

const euros = (amount: string) => ({ amount, currencyCode: "EUR" });
const boots = {
  id: "gid://corvane/Product/1",
  title: "Waxed leather boots for long walks in the rain",
  featuredImage: { url: `${CDN_ORIGIN}/cdn/category-3` },
  price: euros("149.00"),
  compareAtPrice: euros("1249.00"),
  isFavorited: true,
  defaultVariantId: "gid://corvane/ProductVariant/1",
  reze: { id: "gid://corvane/Reze/1" },
  reviewAnalytics: { averageRating: 4.7 },
};
const lamp = {
  ...boots,
  id: "gid://corvane/Product/2",
  title: "Lamp",
  featuredImage: { url: `${CDN_ORIGIN}/cdn/category-1` },
  compareAtPrice: null,
  isFavorited: false,
  defaultVariantId: "gid://corvane/ProductVariant/2",
};
/** It has neither picture nor price, and nobody has rated it. */
const bare = {
  ...lamp,
  id: "gid://corvane/Product/3",
  title: "A surprise",
  featuredImage: null,
  price: null,
  reviewAnalytics: null,
};
const cards = [
  { product: boots },
  { product: lamp, badgeText: "New" },
  { product: bare },
  { product: boots, variant: "priceOverlay", badgeText: "-88 %", badgeVariant: "discountFilled" },
  { product: lamp, variant: "compact" },
] as const;

/** Products and what shoppers make of them. */
export const CardViews = () => (
  <Box backgroundColor="bg-fill" padding="screen-margin" gap="section-gap">
    <GallerySection name="products in a shelf">
      <Box marginHorizontal="-screen-margin">
        <Shelf
          data={cards}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <ProductCard {...item} />}
        />
      </Box>
    </GallerySection>
    <GallerySection name="product links">
      <Box padding="space-12" gap="space-8" borderRadius="radius-12" backgroundColor="bg-fill-tertiary">
        {[boots, lamp, bare].map((product) => (
          <ProductLink key={product.id} product={product} />
        ))}
        <Box width={240}>
          <ProductLink product={boots} />
        </Box>
      </Box>
    </GallerySection>
    <GallerySection name="prices, ratings and hearts">
      <ProductVariantPrice variantPrice={boots} />
      <ProductVariantPrice variantPrice={lamp} />
      <FormatMoney price={{ amount: "1500", currencyCode: "POINTS" }} color="text-secondary" />
      <GalleryRow>
        {[0, 2.3, 4.7, 5].map((rating) => (
          <ReviewStars key={rating} rating={rating} size={16} />
        ))}
      </GalleryRow>
      <Rating reviewsCount={1234} reviewsAverageRating={4.5} />
      <Rating />
      <GalleryRow>
        <FavoritesButton product={boots} variant="inline" />
        <FavoritesButton product={lamp} variant="inline" />
      </GalleryRow>
    </GallerySection>
    <GallerySection name="content">
      <SharedPicture />
    </GallerySection>
  </Box>
);

const Rating = (reze: { reviewsCount?: number; reviewsAverageRating?: number }) => (
  <Text variant="caption">{useStoreReviews(reze)}</Text>
);

/** Made by one shopper, and opened by its link by others. */
function SharedPicture() {
  const { createContent } = useContentActions();
  const { share } = useShare();
  const [publicId, setPublicId] = useState<string>();
  const [failure, setFailure] = useState<string>();
  const run = (work: () => Promise<unknown>) => () =>
    work().then(
      () => setFailure(undefined),
      ({ message }: Error) => setFailure(message),
    );
  const make = run(async () => {
    const wish = { title: "My lamp", imageUrl: lamp.featuredImage.url, visibility: ["LINKABLE" as const] };
    setPublicId((await createContent(wish))?.publicId);
  });
  return (
    <>
      {publicId ? (
        <ContentWrapper publicId={publicId}>
          {({ content, loading }) => (
            <Box gap="space-8">
              <ImageBox
                source={content?.image && { uri: content.image.url }}
                height={160}
                borderRadius="radius-12"
              />
              <Text>{content?.title ?? (loading ? "Loading" : "There is no such content")}</Text>
              <Button
                variant="secondary"
                text="Share its link"
                onPress={run(() => share({ url: content?.shareableUrl ?? undefined }))}
              />
            </Box>
          )}
        </ContentWrapper>
      ) : (
        <Button variant="secondary" text="Make content of a picture" onPress={make} />
      )}
      {failure && <Text color="text-critical">{failure}</Text>}
    </>
  );
}
