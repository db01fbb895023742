import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BannerBackground, useBannerColor } from "@/features/shopping-event/banner/BannerBackground";
import { ShoppingEventBannerExpandedContent } from "@/features/shopping-event/banner/ShoppingEventBannerExpandedContent";
import type { ShoppingEvent } from "@/features/shopping-event/shoppingEvent";
import { Box } from "@/shared/components/box/Box";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { AppThemeProvider } from "@/shared/components/theme/theme";

/** The event above its own feed, under the screen's navigation header. */
export function ShoppingEventHeader({ shoppingEvent }: { shoppingEvent: ShoppingEvent }) {
  const { top } = useSafeAreaInsets();
  const { isDark } = useBannerColor({ media: shoppingEvent.media, size: "large" });
  return (
    <AppThemeProvider forceTheme={isDark ? "light" : "dark"}>
      <Box style={{ paddingTop: top + HEADER_HEIGHT }}>
        <BannerBackground media={shoppingEvent.media} size="large" />
        <ShoppingEventBannerExpandedContent shoppingEvent={shoppingEvent} />
      </Box>
    </AppThemeProvider>
  );
}
