import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";

export const FannedImageSize = { XS: 32, S: 40, M: 48, L: 64, XL: 72 } as const;
/** How far each picture looks out from under the one before it. */
export const FannedImageGap = { S: 4, M: 8 } as const;
const MAX_IMAGES = 3;
const TILT = 6;

interface Props {
  images: readonly ImageRecord[];
  size: (typeof FannedImageSize)[keyof typeof FannedImageSize];
  gap: (typeof FannedImageGap)[keyof typeof FannedImageGap];
  /** Stands where there is no picture at all. */
  placeholderIcon?: IconName;
}

/** Pictures held like playing cards, the first on top. */
export function FannedImageStack({ images, size, gap, placeholderIcon }: Props) {
  const shown = images.slice(0, MAX_IMAGES);
  const square = { width: size, height: size, borderRadius: "radius-8", overflow: "hidden" } as const;
  if (!shown.length) {
    return (
      <Box {...square} alignItems="center" justifyContent="center" backgroundColor="bg-fill-secondary">
        {placeholderIcon && <Icon name={placeholderIcon} sizeInPixels={size / 2} color="text-secondary" />}
      </Box>
    );
  }
  return (
    <Box width={size + gap * (shown.length - 1)} height={size}>
      {shown
        .map((image, index) => (
          <Box
            // biome-ignore lint/suspicious/noArrayIndexKey: the same product can be in it twice.
            key={index}
            {...square}
            position="absolute"
            left={index * gap}
            borderWidth={0.5}
            borderColor="border-image"
            backgroundColor="bg-fill-fixed-light"
            style={{ transform: [{ rotate: `${index * TILT}deg` }] }}
          >
            <FastImageBox
              width="100%"
              height="100%"
              source={{ uri: resizeImageForPixelRatio(image, size) }}
            />
          </Box>
        ))
        .reverse()}
    </Box>
  );
}
