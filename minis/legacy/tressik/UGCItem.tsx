import {
  Box,
  Button,
  Image,
  Text,
  useMinisDimensions,
  useProducts,
  useTovoActions,
} from "@app/minis-legacy-sdk";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import type { AlbumPhoto } from "./api";
import type { SheetItem } from "./ProductsBottomSheet";
import { MockProductButton, ProductsButton } from "./ProductsButton";
import { SkeletonLoader } from "./SkeletonLoader";

interface Props {
  photo: AlbumPhoto;
  rezeId: string;
  onOpenBottomSheet: (products: SheetItem["products"]) => void;
}

/** A photo that fills the screen, with the products on it. */
export function UGCItem({ photo, rezeId, onOpenBottomSheet }: Props) {
  const productIds = (photo.products ?? []).flatMap(({ native_product_id: id }) =>
    id ? `gid://corvane/Product/${id}` : [],
  );
  const { products, loading, error } = useProducts(productIds, rezeId);
  const { showErrorToast } = useTovoActions();
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    if (error) void showErrorToast({ message: "There was an error loading these products" });
  }, [error, showErrorToast]);

  const open = () => products && onOpenBottomSheet(products);
  return (
    <Box flex={1}>
      <Box flex={1} justifyContent="center">
        {hasFailed && (
          <Text color="foregrounds-contrasting" textAlign="center">
            This photo didn’t load.
          </Text>
        )}
        <Image
          source={{ uri: photo.tressik_cdn_photos.square_medium_url }}
          resizeMode="contain"
          onLoad={() => setFailed(false)}
          onError={() => setFailed(true)}
          style={StyleSheet.absoluteFill}
        />
      </Box>
      <Box alignItems="center" gap="s" marginTop="s" marginBottom="xl">
        {products ? <ProductsButton products={products} onPress={open} /> : loading && <MockProductButton />}
        {products
          ? products.length > 0 && <Button size="l" variant="tertiary" text="Reze now" onPress={open} />
          : loading && <MockRezeNowButton />}
      </Box>
    </Box>
  );
}

export function MockUGCItem() {
  const { width } = useMinisDimensions();
  return (
    <Box flex={1} alignItems="center">
      <Box flex={1} justifyContent="center">
        <SkeletonLoader width={width - 32} height={width * 0.875} />
      </Box>
      <Box alignItems="center" gap="s" marginTop="s" marginBottom="xl">
        <MockProductButton />
        <MockRezeNowButton />
      </Box>
    </Box>
  );
}

const MockRezeNowButton = () => <SkeletonLoader width={120} height={48} borderRadius={16} />;
