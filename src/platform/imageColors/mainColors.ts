/** The colours of so many pictures are remembered: whoever scrolls back sees the same ones again. */
const LIMIT = 200;
const colors = new Map<string, Promise<string>>();

/** Reads a picture's colour once. A failure is forgotten, so that the next call tries again. */
export function remembered(address: string, read: () => Promise<string>): Promise<string> {
  const known = colors.get(address);
  if (known) return known;
  const color = read();
  const [oldest] = colors.keys();
  if (colors.size >= LIMIT && oldest !== undefined) colors.delete(oldest);
  colors.set(address, color);
  color.catch(() => colors.delete(address));
  return color;
}
