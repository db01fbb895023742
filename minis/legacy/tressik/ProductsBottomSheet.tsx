import {
  ProductCard,
  ProductCardGrid,
  type ShownProduct,
  TouchableProduct,
  useTheme,
} from "@app/minis-legacy-sdk";
import type { AlbumPhoto } from "./api";

export interface SheetItem {
  products: readonly ShownProduct[];
  photo: AlbumPhoto;
}

interface Props {
  item: SheetItem;
  rezeId: string;
}

/** All products of a photo. */
export function ProductsBottomSheet({ item: { products, photo }, rezeId }: Props) {
  const { spacing } = useTheme();
  const attribution = { sourceName: "tressik-ugc-mini", sourceIdentifier: String(photo.album_photo_id) };
  return (
    <ProductCardGrid
      products={products}
      renderItem={({ product }) => (
        <TouchableProduct product={product} attribution={attribution}>
          <ProductCard product={product} rezeId={rezeId} />
        </TouchableProduct>
      )}
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ padding: spacing.gutter }}
    />
  );
}
