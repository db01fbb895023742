import { Dimensions } from "react-native";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";

export const CardDisplayKind = { GRID: "GRID", SHELF: "SHELF", SINGLE: "SINGLE" } as const;
export type CardDisplayKind = keyof typeof CardDisplayKind;

interface RowOptions {
  /** In a shelf, the cards in view; a fraction shows that there are more. Default 2. */
  cardsPerRow?: number;
  /** Default (and for 0): 12 in a grid, 8 in a shelf. */
  spaceBetweenCards?: number;
  /** What the cards share. Default: the window's width. */
  containerWidth?: number;
  /** How much the next card shows at the end of a shelf. Default 16. */
  shelfCardPeek?: number;
}

export interface CardWidthOptions extends RowOptions {
  displayKind: CardDisplayKind;
  /** With very large text, grids and shelves show one card a row. */
  isAccessibleFontScale?: boolean;
  /** Default 20. */
  screenMargin?: number;
}

/** All widths follow the window as it was when the app started. */
export const WINDOW_WIDTH = Dimensions.get("window").width;
const DEFAULT_SPACE_BETWEEN_GRID_CARDS = Spacing["space-12"];
const DEFAULT_SPACE_BETWEEN_SHELF_CARDS = Spacing["space-8"];

/** The width of one card, in points. */
export function getCardWidth({
  displayKind,
  isAccessibleFontScale = false,
  cardsPerRow = 2,
  spaceBetweenCards,
  containerWidth = WINDOW_WIDTH,
  shelfCardPeek = Spacing["space-16"],
  screenMargin = Spacing["screen-margin"],
}: CardWidthOptions): number {
  // The server may name less than one: such a card would be larger than the screen.
  const cards = isAccessibleFontScale ? 1 : Math.max(1, cardsPerRow);
  switch (displayKind) {
    case "GRID": {
      const gap = spaceBetweenCards || DEFAULT_SPACE_BETWEEN_GRID_CARDS;
      return (containerWidth - 2 * screenMargin - (cards - 1) * gap) / cards;
    }
    case "SHELF": {
      const gap = spaceBetweenCards || DEFAULT_SPACE_BETWEEN_SHELF_CARDS;
      return (containerWidth - screenMargin - shelfCardPeek - cards * gap) / cards;
    }
    default:
      return containerWidth - 2 * screenMargin;
  }
}

/** The width of a thumbnail: three a row, or two with very large text. */
export const getCompactCardWidth = ({
  isAccessibleFontScale,
  screenMargin: _,
  ...options
}: CardWidthOptions): number => getCardWidth({ ...options, cardsPerRow: isAccessibleFontScale ? 2 : 3 });

/** The widths of cards for the user's text size. */
export function useCardWidth(displayKind: CardDisplayKind, options?: RowOptions) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const card = { ...options, displayKind, isAccessibleFontScale };
  return {
    cardWidth: getCardWidth(card),
    thumbnailCardWidth: getCompactCardWidth(card),
    /** Of a card alone in its row, whatever kind is asked for. */
    fullCardWidth: getCardWidth({ displayKind: "SINGLE" }),
  };
}
