import type { ComponentProps } from "react";
import { ReanimatedElevatedBox } from "@/shared/components/box/ElevatedBox";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { ProductImage } from "@/shared/components/images/ProductImage";

interface Props {
  url: string;
  /** Points. */
  size: number;
  style: ComponentProps<typeof ReanimatedElevatedBox>["style"];
}

/** A product of the list, in a frame that moves into its place over the form. */
export const ListPicture = ({ url, size, style }: Props) => (
  <ReanimatedElevatedBox
    shadow="s"
    alignSelf="center"
    width={size}
    height={size}
    borderRadius="radius-20"
    borderWidth={1}
    borderColor="border-image"
    style={style}
  >
    <ProductImage
      uri={resizeImageUrlForPixelRatio(url, size)}
      imageAspectRatio={1}
      borderRadius="radius-20"
      disableSizeWarnings
    />
  </ReanimatedElevatedBox>
);
