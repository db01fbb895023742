/** On phones the caret stays where the user types. */
export function placeCaret(_changed: { target: unknown }, _place: (caret: number) => number) {}
