import type { MarrowbyLink } from "./post";

interface Size {
  width: number;
  height: number;
}

/** Between a mark and its card, and between a card and the photo's edges. */
const GAP = 4;

/** Where on the photo a product's card stands: below its mark, or above it where no room is left. */
export function getProductLinkPosition(
  markerSize: number,
  { relative_x, relative_y }: Pick<MarrowbyLink, "relative_x" | "relative_y">,
  card: Size,
  box: Size,
) {
  const centred = box.width * relative_x - card.width / 2 + markerSize / 2;
  const markerTop = box.height * relative_y;
  const below = markerTop + markerSize + GAP;
  return {
    left: centred + card.width > box.width ? box.width - card.width - GAP : centred < 0 ? GAP : centred,
    top: below + card.height > box.height ? markerTop - card.height - GAP : below,
  };
}
