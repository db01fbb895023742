import { CANVAS_ASPECT_RATIO, type CanvasItem, ITEM_WIDTH, type Transform, type Transforms } from "../board";

const HALF = ITEM_WIDTH / 2;

/** In the middle of the canvas, as each product comes onto it. */
export const centredTransform = (canvasWidth: number): Transform => ({
  translateX: canvasWidth / 2 - HALF,
  translateY: (canvasWidth * CANVAS_ASPECT_RATIO) / 2 - HALF,
  scale: 1,
  rotation: 0,
});

interface SavedCanvas {
  items: CanvasItem[];
  transforms: Transforms;
  /** Of the canvas that it was made on. */
  width?: number;
}

/** What was made on another phone lies on this one's canvas as it lay there. */
export function fitToCanvas<Canvas extends SavedCanvas>(canvas: Canvas, canvasWidth: number): Canvas {
  const ratio = canvasWidth / (canvas.width ?? canvasWidth);
  const fit = ({ translateX, translateY, scale, rotation }: Transform): Transform => ({
    translateX: ratio * (translateX + HALF) - HALF,
    translateY: ratio * (translateY + HALF) - HALF,
    scale: scale * ratio,
    rotation,
  });
  const transforms = Object.fromEntries(
    canvas.items.map(({ id }) => {
      const transform = { ...centredTransform(canvas.width ?? canvasWidth), ...canvas.transforms[id] };
      return [id, ratio === 1 ? transform : fit(transform)];
    }),
  );
  return { ...canvas, transforms, width: canvasWidth };
}
