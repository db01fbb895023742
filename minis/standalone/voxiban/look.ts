/** Behind every full screen. */
export const BACKDROP = "#E8DFD8";

/** Voxiban is as light in a dark app: it has colours of its own. */
export const colors = {
  ink: "#2E2620",
  soft: "#5F544B",
  /** White texts can be read on it, which they can't on the backdrop. */
  plate: "#6B5A4D",
  line: "#CFC3B9",
} as const;
