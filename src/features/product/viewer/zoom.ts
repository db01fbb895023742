import type { HostInstance } from "react-native";

export const MIN_SCALE = 1;
export const MAX_SCALE = 10;
/** Of a double tap. */
export const ZOOM_TARGET_SCALE = 3;

interface Point {
  x: number;
  y: number;
}
export interface Size {
  width: number;
  height: number;
}
/** A place on the screen, in points. */
export interface Frame extends Point, Size {}

/** Where a view stands, unless it can't be measured. */
export function placeOf(view: HostInstance | null): Frame | undefined {
  const place = view?.getBoundingClientRect?.();
  return place && { x: place.x, y: place.y, width: place.width, height: place.height };
}

/** The largest size of the same form that has room in the frame. What has no size yet takes all of it. */
export function fitInto(
  size: { width?: number | null; height?: number | null } | null | undefined,
  frame: Size,
): Size {
  const { width, height } = size ?? {};
  if (!width || !height) return { width: frame.width, height: frame.height };
  const scale = Math.min(frame.width / width, frame.height / height);
  return { width: width * scale, height: height * scale };
}

/** How far a zoomed picture can be moved from the frame's middle before its edge comes into view. */
export function getEdges(scale: number, picture: Size, frame: Size) {
  "worklet";
  const x = Math.max(0, (picture.width * scale - frame.width) / 2);
  const y = Math.max(0, (picture.height * scale - frame.height) / 2);
  return { x: { min: -x, max: x }, y: { min: -y, max: y } };
}

export function keepWithin(point: Point, { x, y }: ReturnType<typeof getEdges>): Point {
  "worklet";
  return {
    x: Math.min(Math.max(point.x, x.min), x.max),
    y: Math.min(Math.max(point.y, y.min), y.max),
  };
}

/** Where the picture has to lie for the tapped point of the frame to come to its middle. */
export function shiftTo(point: Point, picture: Size, frame: Size): Point {
  "worklet";
  const shift = {
    x: -ZOOM_TARGET_SCALE * (point.x - frame.width / 2),
    y: -ZOOM_TARGET_SCALE * (point.y - frame.height / 2),
  };
  return keepWithin(shift, getEdges(ZOOM_TARGET_SCALE, picture, frame));
}
