/** The largest grid of so many pictures in which every row is full. */
export function pictureGrid(count: number): { columns: number; shown: number } {
  if (count >= 9) return { columns: 3, shown: 9 };
  if (count >= 6) return { columns: 3, shown: 6 };
  if (count >= 4) return { columns: 2, shown: 4 };
  return { columns: 1, shown: Math.min(count, 1) };
}
