import type { BoxTokenProps } from "@/shared/components/box/Box";
import { useResolver } from "@/shared/components/theme/theme";
import { FastImage, type FastImageProps } from "./FastImage";
import { FastImageWithCachedPreview, type ImagePreviewProps } from "./FastImageWithCachedPreview";
import { modifySourceIfNecessary } from "./modifySource";

export interface FastImageBoxProps
  extends Omit<FastImageProps, keyof BoxTokenProps>,
    ImagePreviewProps,
    BoxTokenProps {
  /** Default true. */
  useCachedPreview?: boolean;
}

/**
 * A remote picture that takes theme tokens.
 *
 * @noUseSignals
 */
export function FastImageBox(props: FastImageBoxProps) {
  const { useCachedPreview = true, thumbhash, thumbhashDataURL, ...image } = modifySourceIfNecessary(props);
  const resolved = useResolver().box(image);
  return useCachedPreview ? (
    <FastImageWithCachedPreview {...resolved} thumbhash={thumbhash} thumbhashDataURL={thumbhashDataURL} />
  ) : (
    <FastImage {...resolved} />
  );
}
