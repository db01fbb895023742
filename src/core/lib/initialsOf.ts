/** The first letters of a name of two words, else of its first word; a leading "the" doesn't count. */
export function initialsOf(name: string | null | undefined) {
  const words = (name ?? "").split(/\s+/).filter(Boolean);
  if (words[0]?.toLowerCase() === "the") words.shift();
  // By characters, not by halves of an emoji.
  return words
    .slice(0, words.length === 2 ? 2 : 1)
    .map((word) => Array.from(word)[0])
    .join("");
}
