/** The column and row of an item in a grid. */
export const calculateGridItemPosition = ({
  index,
  itemsPerRow,
}: {
  index: number;
  itemsPerRow: number;
}) => ({
  xPos: index % itemsPerRow,
  yPos: Math.floor(index / itemsPerRow),
});
