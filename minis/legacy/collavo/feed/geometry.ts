import { Dimensions } from "react-native";
import { CANVAS_ASPECT_RATIO } from "../board";

const { width } = Dimensions.get("window");

export const CARD = { width, height: width * CANVAS_ASPECT_RATIO };
export const SEPARATOR = 4;
/** From one card to the next. */
export const SNAP_HEIGHT = CARD.height + SEPARATOR;
