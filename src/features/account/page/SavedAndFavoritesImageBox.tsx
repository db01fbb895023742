import { useAnimatedStyle, useReducedMotion, withTiming, ZoomIn } from "react-native-reanimated";
import { FADE_ANIMATION } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { SourceWithUri } from "@/shared/components/images/imageUrls";

/** In points. */
export const TILE_SIZE = 44;
const TILTS = [-5, 4, -3];
/** Milliseconds from one picture to the next, and from one card to the next. */
const STAGGER = 80;

interface Props {
  /** Its place in the card. */
  index: number;
  delayIndex: number;
  source: SourceWithUri;
  isPressedDown: boolean;
}

/** A picture on a header card. It stands upright while the card is pressed. */
export function SavedAndFavoritesImageBox({ index, delayIndex, source, isPressedDown }: Props) {
  const isStill = useReducedMotion();
  const tilt = TILTS[index % TILTS.length] ?? 0;
  const pressStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(`${isPressedDown ? 0 : tilt}deg`, FADE_ANIMATION) }],
  }));
  return (
    <ReanimatedBox
      entering={isStill ? undefined : ZoomIn.delay((delayIndex + index) * STAGGER)}
      width={TILE_SIZE}
      height={TILE_SIZE}
    >
      <ReanimatedBox
        width={TILE_SIZE}
        height={TILE_SIZE}
        borderRadius="radius-12"
        borderWidth={0.5}
        borderColor="border-image"
        backgroundColor="bg-fill-fixed-light"
        overflow="hidden"
        style={pressStyle}
      >
        {/* A second fade inside the entry can stop half way in browsers. */}
        <FastImageBox source={source} useCachedPreview={false} width="100%" height="100%" />
      </ReanimatedBox>
    </ReanimatedBox>
  );
}
