/*
 * Shows the variant's own image, failing that the product's featured one, and last a fixed
 * placeholder, so there is a URL in every case.
 */
import { ImageBox, resizeImage, useMinisDimensions } from "@app/minis-legacy-sdk";
import { NO_IMAGE_URL } from "./store/constants";
import { useStore } from "./store/StoreProvider";

export function ProductImage() {
  const { variant, rezeProduct } = useStore().product;
  const { width } = useMinisDimensions();
  const url = variant?.image?.url ?? rezeProduct?.featuredImage?.url ?? NO_IMAGE_URL;
  return (
    <ImageBox source={{ uri: resizeImage(url, width) }} resizeMode="contain" width="100%" height={335} />
  );
}
