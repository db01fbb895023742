import { Dimensions } from "react-native";
import { screenScaleMultiplier } from "@/shared/components/images/imageUrls";

/** In pixels: what the page's pictures are asked for in. Zooming in shows half as much again as the screen holds. */
export const productImageWidth = (screenWidth = Dimensions.get("window").width) =>
  Math.round(1.5 * screenScaleMultiplier(screenWidth));
