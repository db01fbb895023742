/** In points. */
export const WHEEL_RADIUS = 820;

interface Options {
  horizontalRadius?: number;
  verticalRadius?: number;
  centerX?: number;
  centerY?: number;
}

export interface BannerPosition {
  /** In points from the wheel's centre. */
  x: number;
  y: number;
  rotationDeg: number;
  /** In radians. */
  angle: number;
}

/** Places banners evenly around a wheel. The one at half a turn, left of the centre, stands upright. */
export function calculateBannerPosition(
  index: number,
  count: number,
  { horizontalRadius = WHEEL_RADIUS, verticalRadius = WHEEL_RADIUS, centerX = 0, centerY = 0 }: Options = {},
): BannerPosition {
  const angle = (index * 2 * Math.PI) / count;
  return {
    x: centerX + horizontalRadius * Math.cos(angle),
    y: centerY + verticalRadius * Math.sin(angle),
    rotationDeg: ((index * 360) / count + 180) % 360,
    angle,
  };
}
