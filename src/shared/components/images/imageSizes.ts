/** The widths in pixels that pictures are asked for in: few, so that caches serve most requests. */
export const ImageSizes = {
  xsUrl: 64,
  sUrl: 128,
  xxsmUrl: 256,
  xsmUrl: 384,
  smUrl: 512,
  mUrl: 640,
  lUrl: 1080,
  xlUrl: 2048,
} as const;

type ImageSizeKey = keyof typeof ImageSizes;

/** How far a wanted width may exceed a size and still use it. */
const offsetPercentage = 0.05;

const keys = Object.keys(ImageSizes) as ImageSizeKey[];

export function getImageSizeKeyWithSize(width: number): ImageSizeKey {
  return keys.find((key) => width <= ImageSizes[key] + ImageSizes[key] * offsetPercentage) ?? "xlUrl";
}

/** The size to ask for when `width` is wanted. */
export const getResizedImageSize = (width: number) => ImageSizes[getImageSizeKeyWithSize(width)];
