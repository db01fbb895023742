export const MIN_SCALE = 1;
export const MAX_SCALE = 10;
/** Of a double tap. */
export const ZOOM_TARGET_SCALE = 3;

interface Size {
  width: number;
  height: number;
}

/** How far a zoomed picture can be moved before its edge comes into view. */
export function getEdges(scale: number, { width, height }: Size) {
  "worklet";
  const x = (width * (scale - 1)) / 2;
  const y = (height * (scale - 1)) / 2;
  return { x: { min: -x, max: x }, y: { min: -y, max: y } };
}

export function keepWithin(point: { x: number; y: number }, scale: number, size: Size) {
  "worklet";
  const edges = getEdges(scale, size);
  return {
    x: Math.min(Math.max(point.x, edges.x.min), edges.x.max),
    y: Math.min(Math.max(point.y, edges.y.min), edges.y.max),
  };
}

/** Where the picture has to lie for the tapped point to come to the middle. */
export function shiftTo(point: { x: number; y: number }, size: Size) {
  "worklet";
  const shift = {
    x: -ZOOM_TARGET_SCALE * (point.x - size.width / 2),
    y: -ZOOM_TARGET_SCALE * (point.y - size.height / 2),
  };
  return keepWithin(shift, ZOOM_TARGET_SCALE, size);
}
