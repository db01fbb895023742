import * as Clipboard from "expo-clipboard";

export const clipboard = {
  /** Asks without reading, so that iOS does not tell the user of a paste. */
  hasText: (): Promise<boolean> => Clipboard.hasStringAsync(),
  getText: (): Promise<string> => Clipboard.getStringAsync(),
  setText: async (text: string): Promise<void> => {
    await Clipboard.setStringAsync(text);
  },
};
