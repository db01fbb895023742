/** What people type, and what it is compared with, word by word. */
export const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);

/** Alike for one and several. */
export const stemOf = (word: string) => word.replace(/s$/, "");

/** Whether the text has every word that was typed. Each may still be half typed. */
export const completes = (text: string, typed: string) => {
  const words = wordsOf(text);
  return wordsOf(typed).every((part) => words.some((word) => word.startsWith(part) || word === stemOf(part)));
};
