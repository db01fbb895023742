import { memo, useMemo } from "react";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { HStack } from "@/shared/components/layout/Stack";

const SIZE = 90;
/** Points and degrees. */
const MOST = 15;

interface Props {
  sources: readonly { uri: string }[];
}

/** A few products side by side, thrown down by turns this way and that. One alone stands straight. */
export const ProductImages = memo(
  function ProductImages({ sources }: Props) {
    const throws = useMemo(
      () =>
        sources.map((_, index) => {
          const direction = sources.length === 1 ? 0 : index % 2 ? -1 : 1;
          return [
            { translateY: Math.random() * MOST * direction },
            { rotate: `${Math.random() * MOST * direction}deg` },
          ];
        }),
      [sources],
    );
    return (
      <HStack justifyContent="space-evenly" marginTop="-space-20" marginBottom="space-36">
        {sources.map(({ uri }, index) => (
          <ElevatedBox
            key={uri}
            shadow="s"
            width={SIZE}
            height={SIZE}
            borderRadius="radius-10"
            borderWidth={1}
            borderColor="border-image"
            style={{ transform: throws[index] }}
          >
            <ProductImage
              uri={resizeImageUrlForPixelRatio(uri, SIZE)}
              imageAspectRatio={1}
              borderRadius="radius-10"
              disableSizeWarnings
            />
          </ElevatedBox>
        ))}
      </HStack>
    );
  },
  // A new throw with each press of a button would look like a fault.
  (before, now) => before.sources.map(({ uri }) => uri).join() === now.sources.map(({ uri }) => uri).join(),
);
