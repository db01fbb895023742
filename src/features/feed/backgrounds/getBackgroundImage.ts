import type { BackgroundImage } from "@/features/feed/types";

interface Options {
  hasBlurredOverlayDisplayHint: boolean;
  backgroundImage: BackgroundImage | undefined;
}

/** A blurred section shows the tiny preview in the place of the picture, when there is one. */
export function getBackgroundImage({
  hasBlurredOverlayDisplayHint,
  backgroundImage,
}: Options): BackgroundImage | undefined {
  const preview = hasBlurredOverlayDisplayHint && backgroundImage?.thumbhashDataURL;
  return preview ? { ...backgroundImage, __typename: "Image", url: preview } : backgroundImage;
}
