import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { Thumbnail } from "./Thumbnail";

/** In points. */
export const IMAGE_SIZE = 44;

interface Props {
  url: string;
  testID?: string;
  onError: () => void;
}

/** The picture beside a row's text. A light picture stands out from the page too. */
export const RowThumbnail = ({ url, ...props }: Props) => (
  <Thumbnail
    image={resizeImageUrlForPixelRatio(url, IMAGE_SIZE)}
    width={IMAGE_SIZE}
    height={IMAGE_SIZE}
    borderRadius="radius-8"
    {...props}
  >
    <Box style={StyleSheet.absoluteFill} pointerEvents="none" backgroundColor="bg-overlay-fixed-dark-04" />
  </Thumbnail>
);
