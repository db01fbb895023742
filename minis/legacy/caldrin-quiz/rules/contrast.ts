/** "#rgb" and "#rrggbb". Others count as black. */
export function hexToRgb(color: string): [red: number, green: number, blue: number] {
  const digits = color.length === 4 ? color.replace(/[^#]/g, "$&$&") : color;
  if (digits.length !== 7) return [0, 0, 0];
  const part = (start: number) => Number.parseInt(digits.slice(start, start + 2), 16);
  return [part(1), part(3), part(5)];
}

/** The colour of a text on that one. */
export function setContrast(color: string) {
  const [red, green, blue] = hexToRgb(color);
  return Math.round((red * 299 + green * 587 + blue * 114) / 1000) > 125 ? "#000000" : "#FFFFFF";
}
