import {
  Avatar,
  Box,
  Button,
  MINIS_SANDBOX_REZE_GID,
  Text,
  useFavoritedProducts,
  useProductSearch,
  useReze,
  WebView,
} from "@app/minis-legacy-sdk";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { GallerySection } from "./GallerySection";

/** What the legacy SDK reads for minis, and the pages that it shows. */
export const LegacyDataViews = () => (
  <Box backgroundColor="backgrounds-regular" padding="gutter" gap="section">
    <GallerySection name="a store">
      <Store />
    </GallerySection>
    <GallerySection name="favourites">
      <Products {...useFavoritedProducts({ first: 3 })} />
    </GallerySection>
    <GallerySection name="a search, with what is sensitive">
      <Products {...useProductSearch({ query: "knife", first: 3, includeSensitive: true })} />
    </GallerySection>
    <GallerySection name="a partner's page">
      <Box height={320}>
        <WebView source={{ uri: EXTERNAL_LINKS.TERMS_OF_SERVICE }} />
      </Box>
    </GallerySection>
  </Box>
);

function Store() {
  const { reze } = useReze(MINIS_SANDBOX_REZE_GID);
  return (
    <Box gap="xs">
      <Avatar source={reze?.logoImage && { uri: reze.logoImage.url }} title={reze?.name ?? ""} showTitle />
      <Text variant="bodySmall">{reze?.description}</Text>
    </Box>
  );
}

type List = Pick<ReturnType<typeof useFavoritedProducts>, "products" | "hasNextPage" | "loadMore">;

const Products = ({ products, hasNextPage, loadMore }: List) => (
  <Box gap="xs">
    {products?.map(({ id, title }) => (
      <Text key={id} numberOfLines={1}>
        {title}
      </Text>
    ))}
    <Button variant="secondary" text="More" disabled={!hasNextPage} onPress={() => void loadMore()} />
  </Box>
);
