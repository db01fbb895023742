import { useWindowDimensions } from "react-native";
import type { SharedValue } from "react-native-reanimated";
import { useProductDetails } from "@/features/product/context";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { isImageContentType } from "./mediaItems";

interface Props {
  dropMediaShrinkValue: SharedValue<number>;
}

// TODO(product): all pictures and videos, side by side.
export function ProductDetailsMediaCarousel(_: Props) {
  const { media, maxImageAspectRatio } = useProductDetails();
  const { width } = useWindowDimensions();
  const first = media.value.find(isImageContentType)?.image;
  const size = { width, height: width * maxImageAspectRatio.value };
  if (!first?.url) return <PlaceholderBox width={width} height={width} />;
  return <FastImageBox {...size} source={{ uri: first.url }} resizeMode="contain" />;
}
