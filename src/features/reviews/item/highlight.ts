export interface Piece {
  text: string;
  isFound: boolean;
}

/** Takes a text apart around what was searched for, whatever its case. */
export function highlight(text: string, searchTerm: string): Piece[] {
  if (!searchTerm) return [{ text, isFound: false }];
  const literal = searchTerm.replace(/[-[\]{}()*+?.,\\^$|#]/g, "\\$&");
  return text
    .split(new RegExp(`(${literal})`, "gi"))
    .flatMap((piece, index) => (piece ? { text: piece, isFound: index % 2 === 1 } : []));
}
