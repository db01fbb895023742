import { StyleSheet } from "react-native";
import { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { HeaderMedia } from "@/features/store/header/HeaderMedia";
import { useHeaderSection } from "@/features/store/header/useHeaderSection";
import { Wordmark } from "@/features/store/media/Wordmark";
import { useStoreScreenContext } from "@/features/store/page/context";
import { HEADER_HEIGHT as HEIGHT } from "@/features/store/page/metrics";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { OVERLAP } from "./metrics";

/** Where the list has covered it, and what is left of it would look out at the top. */
const GONE_AT = HEIGHT - 32;
/** What of the header is still in sight when the name starts to fade, and when it has: it would run into the buttons. */
const HERO_CONCEAL_START = 170;
const HERO_CONCEAL_END = 120;

/** Behind the page's list: the merchant's video or picture, with the name as the merchant writes it. */
export function StoreScreenHeaderAndBackground() {
  const { presentedReze, scrollY } = useStoreScreenContext();
  const { top } = useSafeAreaInsets();
  const { overlayBackgroundColor } = useStoreScreenColors();
  const header = useHeaderSection();
  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [GONE_AT, GONE_AT + 4], [1, 0], "clamp"),
    transform: [{ translateY: interpolate(scrollY.get(), [0, HEIGHT], [0, -HEIGHT / 2], "clamp") }],
  }));
  const conceal = useAnimatedStyle(() => ({
    opacity: interpolate(HEIGHT - scrollY.get(), [HERO_CONCEAL_END, HERO_CONCEAL_START], [0, 1], "clamp"),
  }));
  if (!header) return null;
  const { wordmark, coverImage, thumbnailImage, videoUrl } = header.media;
  const isPlain = !coverImage && !thumbnailImage && !videoUrl;
  return (
    <ReanimatedBox
      position="absolute"
      top={0}
      left={0}
      right={0}
      height={HEIGHT}
      style={[{ backgroundColor: header.backgroundColor }, motion]}
    >
      {/* The page's sheet stands out from it. */}
      {isPlain && <Box backgroundColor={overlayBackgroundColor.value} style={StyleSheet.absoluteFill} />}
      <HeaderMedia header={header} height={HEIGHT} />
      <ReanimatedBox
        position="absolute"
        left={0}
        right={0}
        alignItems="center"
        justifyContent="center"
        style={[{ top, bottom: OVERLAP }, conceal]}
      >
        {wordmark ? (
          <Wordmark title={header.title ?? ""} image={wordmark} maxWidth={260} maxHeight={80} />
        ) : (
          <MerchantAvatar
            size="xxl"
            image={presentedReze.value?.visualTheme?.logoImage}
            rezeName={header.title}
          />
        )}
      </ReanimatedBox>
    </ReanimatedBox>
  );
}
