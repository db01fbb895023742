import { Dimensions } from "react-native";
import { Spacing } from "@/shared/components/theme/sizes";

// How many pills fit is decided before any is drawn, from the widths of their letters.

/** Thirds of a point, in the pill's text style. */
const letters: Record<number, string> = {
  8: "'",
  10: " ",
  11: "ijl().,!;:|",
  12: "I`",
  13: "{}",
  14: 'ft[]"',
  15: "1r*",
  16: "/\\",
  17: "-",
  20: "7vyz?^",
  21: "kxs",
  22: "acL",
  23: "2ehnouFJT",
  24: "34569bdgpqEZ$",
  25: "8PSVY",
  26: "0ABKRX+=<>~",
  27: "&#",
  28: "wCDU",
  29: "GHN",
  30: "OQ",
  32: "@",
  34: "MW",
  35: "m",
  39: "%",
};
const LETTER_WIDTHS = new Map(
  Object.entries(letters).flatMap(([thirds, text]) =>
    [...text].map((letter) => [letter, Number(thirds) / 3]),
  ),
);
const OTHER_LETTER_WIDTH = 7;

export const OPTION_GAP = "space-8";
export const OPTION_SIDE_PADDING = "space-12";
export const MAX_PILL_WIDTH =
  (Dimensions.get("window").width - 2 * Spacing["screen-margin"]) / 2 - Spacing["space-8"];

/** Below the first row: the button that shows the rest, and a little air. */
const VIEW_MORE_WIDTH = 76;
const SECOND_ROW_MARGIN = 30;

const estimateTextWidth = (text: string) =>
  text.split("").reduce((width, letter) => width + (LETTER_WIDTHS.get(letter) ?? OTHER_LETTER_WIDTH), 0);

export const estimateOptionWidth = (value: string) =>
  Math.min(estimateTextWidth(value) + 2 * Spacing[OPTION_SIDE_PADDING], MAX_PILL_WIDTH);

/** How many of the first options fill two rows at most. */
export function getNumberOfOptionsToRender(options: readonly { value: string }[], availableWidth: number) {
  let rowWidth = 0;
  let isSecondRow = false;
  for (const [index, { value }] of options.entries()) {
    const width = estimateOptionWidth(value);
    const next = rowWidth + Spacing[OPTION_GAP] + width;
    const reserve = index === options.length - 1 ? 0 : VIEW_MORE_WIDTH;
    if (!isSecondRow && next > availableWidth) {
      isSecondRow = true;
      rowWidth = width;
    } else if (!isSecondRow || next <= availableWidth - SECOND_ROW_MARGIN - reserve) {
      rowWidth = next;
    } else {
      return index;
    }
  }
  return options.length;
}
