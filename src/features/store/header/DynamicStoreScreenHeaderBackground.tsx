import { useWindowDimensions } from "react-native";
import { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { CoverImage } from "@/features/store/media/CoverImage";
import { CoverVideo } from "@/features/store/media/CoverVideo";
import { useStoreScreenContext } from "@/features/store/page/context";
import { DYNAMIC_STORE_HEADER_HEIGHT as HEIGHT } from "@/features/store/page/metrics";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { resizeImageForFullWidth } from "@/shared/components/images/imageUrls";
import { useHeaderSection } from "./useHeaderSection";

/** Behind the page's list: the merchant's video or picture. It leaves at half the speed of the page. */
export function DynamicStoreScreenHeaderBackground() {
  const { scrollY } = useStoreScreenContext();
  const header = useHeaderSection();
  const { width } = useWindowDimensions();
  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [HEIGHT / 2, HEIGHT - 40], [1, 0], "clamp"),
    transform: [{ translateY: interpolate(scrollY.get(), [0, HEIGHT], [0, -HEIGHT / 2], "clamp") }],
  }));
  if (!header) return null;

  const { coverImage, thumbnailImage, videoUrl } = header.media;
  const { overlay } = header.style;
  const picture = coverImage ?? thumbnailImage;
  const pictureUrl = resizeImageForFullWidth(picture);
  const media = {
    height: HEIGHT,
    scrollY,
    colorRange: overlay && [overlay.startingScrimColor, overlay.endingScrimColor],
  };
  return (
    <ReanimatedBox
      position="absolute"
      top={0}
      left={0}
      right={0}
      height={HEIGHT}
      style={[{ backgroundColor: header.backgroundColor }, motion]}
    >
      {videoUrl ? (
        <CoverVideo
          {...media}
          rezeName={header.title ?? ""}
          url={videoUrl}
          thumbnailUrl={pictureUrl}
          width={width}
        />
      ) : (
        pictureUrl && <CoverImage {...media} uri={pictureUrl} thumbhash={picture?.thumbhash} />
      )}
    </ReanimatedBox>
  );
}
