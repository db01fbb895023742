import { type AvatarSize, avatarSize } from "./avatarSizes";

export const AVATAR_PLACEHOLDER_FONT = "GoodSansText-Bold";

interface PerWidth {
  readonly phone: number;
  readonly smallPhone: number;
}

/** How an avatar's initials are written. */
export interface AvatarTextVariant {
  readonly fontFamily: string;
  readonly fontSize: PerWidth;
  readonly lineHeight: PerWidth;
  readonly letterSpacing: number;
}

const everywhere = (points: number) => ({ phone: points, smallPhone: points });

const variant = (fontSize: number, lineHeight: number): AvatarTextVariant => ({
  fontFamily: AVATAR_PLACEHOLDER_FONT,
  fontSize: everywhere(fontSize),
  lineHeight: everywhere(lineHeight),
  letterSpacing: -0.5,
});

export const AvatarTextVariants = {
  xxl: variant(48, 58),
  xl: variant(32, 54),
  sxl: variant(24, 50),
  l: variant(20, 38),
  m: variant(16, 30),
  sm: variant(14, 20),
  s: variant(12, 20),
  xs: variant(8, 16),
} as const;

export function getAvatarVariant(sizeKey: string): AvatarTextVariant | undefined {
  if (!Object.hasOwn(avatarSize, sizeKey)) return undefined;
  const size = sizeKey as AvatarSize;
  return AvatarTextVariants[size === "xxs" ? "xs" : size];
}
