import { withTiming } from "react-native-reanimated";
import { useConst } from "@/core/state/hooks";
import { INCOMING_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";

const SIZE = 32;
/** Degrees, either way. */
const MOST_TILT = 15;

/** Pictures that fall onto each other, the last one on top. */
export const AnimatedImageStack = ({ images }: { images: readonly string[] }) => (
  <Box testID="animated-image-stack" width={SIZE} height={SIZE}>
    {images.map((url) => (
      <StackedImage key={url} url={url} />
    ))}
  </Box>
);

function StackedImage({ url }: { url: string }) {
  const tilt = useConst(() => `${(2 * Math.random() - 1) * MOST_TILT}deg`);
  return (
    <ReanimatedBox entering={rise} position="absolute">
      <Box borderRadius="radius-8" overflow="hidden" style={{ transform: [{ rotate: tilt }] }}>
        <FastImageBox
          source={{ uri: resizeImageUrlForPixelRatio(url, SIZE) }}
          width={SIZE}
          height={SIZE}
          backgroundColor="bg-fill-fixed-light"
        />
      </Box>
    </ReanimatedBox>
  );
}

const rise = () => {
  "worklet";
  const timing = { duration: 500, easing: INCOMING_EASING };
  return {
    initialValues: { opacity: 0, transform: [{ translateY: SIZE }] },
    animations: { opacity: withTiming(1, timing), transform: [{ translateY: withTiming(0, timing) }] },
  };
};
