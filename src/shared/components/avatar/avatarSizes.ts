import type { RadiusToken } from "@/shared/components/theme/theme";

/** In points. */
export const avatarSize = { xxl: 120, xl: 72, l: 56, m: 44, s: 32, xs: 24, xxs: 16 } as const;

export type AvatarSize = keyof typeof avatarSize;

export const avatarBorderRadiusMap = {
  xxl: "radius-28",
  xl: "radius-20",
  l: "radius-16",
  m: "radius-12",
  s: "radius-8",
  xs: "radius-6",
  xxs: "radius-6",
} as const satisfies Record<AvatarSize, RadiusToken>;

/** The size whose looks suit an avatar of that many points. */
export function avatarSizeFor(points: number): AvatarSize {
  const sizes = Object.keys(avatarSize).reverse() as AvatarSize[];
  return sizes.find((size) => avatarSize[size] >= points) ?? "xxl";
}
