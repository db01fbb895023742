/** Milliseconds: up to the first users are satisfied, from the second on frustrated. */
export const TIME_TARGETS = [600, 1500] as const;

export const SCORE_COLORS = { satisfied: "#008060", tolerating: "#ffc453", frustrated: "#d82c0d" } as const;

export function calcScore(duration: number): keyof typeof SCORE_COLORS {
  if (duration <= TIME_TARGETS[0]) return "satisfied";
  return duration < TIME_TARGETS[1] ? "tolerating" : "frustrated";
}
