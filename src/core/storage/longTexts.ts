export interface TextStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/**
 * Keeps texts that are longer than one entry of the store may be: in pieces, the first under the key itself. A
 * piece that is not full is the last. What was being written when the app ended is never read.
 */
export function longTexts(store: TextStore, pieceLength: number): TextStore {
  const entry = (key: string, index: number) => (index ? `${key}.${index}` : key);
  // A piece ends before a pair of surrogates that it would part.
  const isFull = (piece: string) => piece.length >= pieceLength - 1;

  async function removeFrom(key: string, first: number) {
    for (let index = first; ; index += 1) {
      // A piece that the phone cannot read any more must not stand in the way of a new text. Nobody reads past it.
      const piece = await store.getItem(entry(key, index)).catch(() => undefined);
      if (piece === null) return;
      await store.removeItem(entry(key, index));
      if (piece === undefined) return;
    }
  }

  return {
    async getItem(key) {
      let text = "";
      for (let index = 0; ; index += 1) {
        const piece = await store.getItem(entry(key, index));
        if (piece === null) return index ? text : null;
        text += piece;
        if (!isFull(piece)) return text;
      }
    },

    async setItem(key, text) {
      const pieces = split(text, pieceLength);
      if (isFull(text)) await store.removeItem(key);
      await removeFrom(key, pieces.length);
      for (let index = pieces.length - 1; index >= 0; index -= 1) {
        await store.setItem(entry(key, index), pieces[index] as string);
      }
    },

    async removeItem(key) {
      await store.removeItem(key);
      await removeFrom(key, 1);
    },
  };
}

function split(text: string, pieceLength: number) {
  const pieces: string[] = [];
  let start = 0;
  do {
    let end = start + pieceLength;
    if (end < text.length && /[\uD800-\uDBFF]/.test(text.charAt(end - 1))) end -= 1;
    pieces.push(text.slice(start, end));
    start = end;
  } while (start < text.length);
  return pieces;
}
