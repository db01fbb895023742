import { useMinisDimensions } from "@app/minis-legacy-sdk";
import type { Item } from "../items/item";

/** The largest room for a post's picture or film. One whose size nobody knows gets it all. */
export function useMediaDimension({ standard_image_width, standard_image_height }: Item) {
  const { width, height } = useMinisDimensions();
  const ratio =
    standard_image_width && standard_image_height
      ? standard_image_width / standard_image_height
      : width / height;
  return ratio < width / height ? { width: height * ratio, height } : { width, height: width / ratio };
}
