// Measures of the older shopping feed, for the window as it was when the app started.
import { Dimensions } from "react-native";
import { Spacing } from "@/shared/components/theme/sizes";

const { width, height } = Dimensions.get("window");

export const CART_IMAGE_SIZE = 48;
export const CONTENT_MERCHANT_HEADER_HEIGHT = 144;
export const FULLY_TRANSPARENT_COVER_COLOR_RANGE = ["#00000000", "#00000000"];
export const BACKGROUND_CONTENT_SECTION_HEIGHT_MIN = 540;
export const BACKGROUND_CONTENT_SECTION_HEIGHT_ANDROID = height * 0.72;
export const BACKGROUND_CONTENT_SECTION_HEIGHT_IOS = height * 0.64;
export const BACKGROUND_CONTENT_SECTION_CONTAINER_WIDTH = width - 2 * Spacing["screen-margin"];
