interface Props {
  initialProduct: { title: string; image: string };
}

// TODO(search): the way to similar products on a canvas.
export const ProductCanvasCard = (_: Props) => null;
