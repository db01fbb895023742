/** Window widths in points from which a responsive value holds. */
export const breakpoints = { smallPhone: 0, phone: 321, tablet: 768 } as const;

type Breakpoint = keyof typeof breakpoints;

export function breakpointOf(width: number): Breakpoint {
  if (width >= breakpoints.tablet) return "tablet";
  return width >= breakpoints.phone ? "phone" : "smallPhone";
}
