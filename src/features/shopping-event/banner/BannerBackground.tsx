import { StyleSheet } from "react-native";
import { EventBackground } from "@/features/shopping-event/EventBackground";
import {
  getShoppingEventMediaBackgroundColorByHandle,
  MediaHandle,
  type ShoppingEvent,
} from "@/features/shopping-event/shoppingEvent";
import { Box } from "@/shared/components/box/Box";
import {
  colorIsNearBlack,
  colorIsNearWhite,
  isDarkColor,
  lightenColorAbsolute,
} from "@/shared/components/images/colorTests";
import { BorderRadii } from "@/shared/components/theme/sizes";
import { useTheme } from "@/shared/components/theme/theme";

/** What follows the banner has round corners; the banner shows behind them. */
export const BORDER_RADIUS = BorderRadii["radius-28"];

const backgrounds = {
  large: {
    image: MediaHandle.TOP_BANNER_BACKGROUND_IMAGE_APP,
    video: MediaHandle.TOP_BANNER_BACKGROUND_VIDEO_APP,
  },
  small: {
    image: MediaHandle.TOP_SHORT_BANNER_BACKGROUND_IMAGE_APP,
    video: MediaHandle.TOP_SHORT_BANNER_BACKGROUND_VIDEO_APP,
  },
};

interface Props {
  media: ShoppingEvent["media"];
  size: keyof typeof backgrounds;
}

/** The event's colour, which texts on its pictures must suit. */
export function useBannerColor({ media, size }: Props) {
  const { colors } = useTheme();
  const color =
    getShoppingEventMediaBackgroundColorByHandle(backgrounds[size].image, media) ?? colors["bg-fill-brand"];
  return { color: apartFromPage(color), isDark: isDarkColor(color) };
}

/** As black or white as the page, the banner would have no edge. */
function apartFromPage(color: string) {
  if (colorIsNearBlack(color)) return lightenColorAbsolute(color);
  return colorIsNearWhite(color) ? lightenColorAbsolute(color, -5) : color;
}

/** Fills the banner around it with the event's picture. */
export function BannerBackground({ media, size }: Props) {
  const { color, isDark } = useBannerColor({ media, size });
  return (
    <Box style={[styles.background, { backgroundColor: color }]}>
      <EventBackground media={media} {...backgrounds[size]} withScrim={size === "large" && isDark} />
    </Box>
  );
}

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, bottom: -BORDER_RADIUS, overflow: "hidden" },
});
