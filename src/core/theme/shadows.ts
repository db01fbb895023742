const shadow = (y: number, shadowOpacity: number, shadowRadius: number, elevation: number) =>
  ({
    shadowColor: "bg-fill-fixed-dark",
    shadowOffset: { width: 0, height: y },
    shadowOpacity,
    shadowRadius,
    elevation,
  }) as const;

/** The shadows of elevated boxes; `xsSurface` falls upwards. */
export const Shadows = {
  xs: shadow(2, 0.06, 4, 1),
  xsSurface: shadow(-1, 0.06, 4, 1),
  s: shadow(4, 0.1, 8, 3),
  m: shadow(4, 0.16, 12, 8),
  l: shadow(8, 0.24, 24, 20),
  navL: shadow(2, 0.16, 24, 25),
  navS: shadow(0.5, 0.12, 1, 1.25),
} as const;

export type ShadowVariant = keyof typeof Shadows;
