import type { MeasuredDimensions } from "react-native-reanimated";
import {
  DEFAULT_SCALE,
  EXTRA_SCALE,
  NO_SCALE,
  PILL_HEIGHT,
} from "@/shared/components/sheets/spotlightMetrics";
import { Spacing } from "@/shared/components/theme/sizes";
import type { SpotlightComponentType } from "./spotlightContext";

const MARGIN = Spacing["screen-margin"];
/** Between two pills, and between the card and pills in the corner. */
export const PILL_GAP = Spacing["space-12"];
/** Pills need it to stand beside the card. */
const NARROWEST_PILLS = 140;
/** Below a card, their texts are cut short with less. */
const WIDE_PILLS = 220;

interface Surroundings {
  layout: Pick<MeasuredDimensions, "width" | "height" | "pageX" | "pageY">;
  componentType: SpotlightComponentType;
  actionsCount: number;
  screen: { width: number; height: number };
  insets: { top: number; bottom: number };
  tabBarHeight: number;
}

export interface SpotlightPlacement {
  /** The lifted card's top left corner before it grows about its centre. */
  x: number;
  y: number;
  scale: number;
  /** The half of the screen that the card is on. */
  isOnLeftSide: boolean;
  /** The pills stand around the card's lower inner corner, or in a column below it. */
  pills: "corner" | "bottom";
  /** Below the card, where pills end with its right edge, or begin with its left one. */
  pillsEndWithCard: boolean;
  /** What the screen has for the pills. */
  pillsWidth: number;
}

/** How much a card grows: not when it would reach the margins, most when it is small. */
function spotlightScale(width: number, screenWidth: number) {
  const grown = width * DEFAULT_SCALE;
  if (grown > screenWidth - 2 * MARGIN) return NO_SCALE;
  return grown < screenWidth / 3 ? EXTRA_SCALE : DEFAULT_SCALE;
}

/** How far a length sticks out on each side once it has grown. */
export const marginAfterScaling = (scale: number, length: number) =>
  Math.floor((length * scale - length) / 2);

/** Where the card goes, so that it and its actions are on the screen. */
export function spotlightPlacement({
  layout: { width, height, pageX, pageY },
  componentType,
  actionsCount,
  screen,
  insets,
  tabBarHeight,
}: Surroundings): SpotlightPlacement {
  const scale = spotlightScale(width, screen.width);
  const sideGrowth = marginAfterScaling(scale, width);
  const isOnLeftSide = pageX + width / 2 < screen.width / 2;
  const x =
    componentType === "PRODUCT"
      ? besideMargin(isOnLeftSide, width, sideGrowth, screen.width)
      : insideScreen(pageX, width, sideGrowth, screen.width);

  const widthBeside = screen.width - MARGIN - width * scale - PILL_GAP - Spacing["space-8"];
  const pills = componentType === "PRODUCT" && widthBeside >= NARROWEST_PILLS ? "corner" : "bottom";
  const pillsHeight =
    pills === "corner" ? PILL_HEIGHT + PILL_GAP : (PILL_HEIGHT + PILL_GAP) * actionsCount + insets.bottom;
  // Pills below the card start at its inner edge and reach as far as the screen; from a small card at the screen's
  // edge they go the other way.
  const widthFrom = (edge: "left" | "right") =>
    (edge === "right" ? x + width : screen.width - x) + sideGrowth - Spacing["space-8"];
  const hasRoomFromInnerEdge = widthFrom(isOnLeftSide ? "right" : "left") >= WIDE_PILLS;
  const pillsEndWithCard = isOnLeftSide === hasRoomFromInnerEdge;

  const startY = Math.max(pageY, insets.top);
  const tabBarRoom = startY + height * scale > screen.height - tabBarHeight ? tabBarHeight : 0;
  const growth = marginAfterScaling(scale, height);
  const lowest = screen.height - Math.max(tabBarRoom, pillsHeight) - height - Spacing["space-8"] - growth;

  return {
    x,
    y: Math.min(startY + growth, lowest),
    scale,
    isOnLeftSide,
    pills,
    pillsEndWithCard,
    pillsWidth: pills === "corner" ? widthBeside : widthFrom(pillsEndWithCard ? "right" : "left"),
  };
}

const besideMargin = (isOnLeftSide: boolean, width: number, growth: number, screenWidth: number) =>
  isOnLeftSide ? MARGIN + growth : screenWidth - MARGIN - width - growth;

function insideScreen(x: number, width: number, growth: number, screenWidth: number) {
  if (x <= MARGIN) return MARGIN + growth;
  return x + width + growth > screenWidth ? screenWidth - width - growth - MARGIN / 2 : x;
}
