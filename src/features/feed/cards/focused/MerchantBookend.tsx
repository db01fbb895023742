import { useState } from "react";
import { StyleSheet } from "react-native";
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { INCOMING_EASING } from "@/core/theme/motion";
import type { Reze } from "@/features/feed/serverTypes";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { ScrimGradient } from "@/shared/components/gradient/ScrimGradient";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { LoopingVideo } from "@/shared/components/video/LoopingVideo";

interface Props {
  reze: Reze;
  width: number;
  /** Its own page, and the one that the user sees. */
  index: number;
  selectedIndex: SharedValue<number>;
  onPress: () => void;
}

const DELAY = 200;
const ENTER = { duration: 300, easing: INCOMING_EASING };
const RISE = 10;

/** The last page of a row of products: the store itself. */
export function MerchantBookend({ reze, width, index, selectedIndex, onPress }: Props) {
  const { headerTheme, colors } = reze.visualTheme?.brandSettings ?? {};
  const cover = headerTheme?.coverImage ?? headerTheme?.thumbnailImage;
  const wordmark = headerTheme?.wordmark;
  const [isCoverReady, setIsCoverReady] = useState(false);
  const [isWordmarkReady, setIsWordmarkReady] = useState(false);
  // A feed has many stores: a video loads when its page is first seen.
  const [video, setVideo] = useState<"unseen" | "playing" | "paused">("unseen");
  const isReady = (isCoverReady || !cover) && (isWordmarkReady || !wordmark);
  const entry = useSharedValue(0);

  useAnimatedReaction(
    () => isReady && selectedIndex.get() === index,
    (isShown) => entry.set(isShown ? withDelay(DELAY, withTiming(1, ENTER)) : 0),
    [isReady, index],
  );
  useAnimatedReaction(
    () => selectedIndex.get() === index,
    (isSelected, wasSelected) => {
      if (isSelected) scheduleOnRN(setVideo, "playing");
      else if (wasSelected) scheduleOnRN(setVideo, "paused");
    },
    [index],
  );
  const style = useAnimatedStyle(() => ({
    opacity: entry.get(),
    transform: [{ translateY: (entry.get() - 1) * RISE }],
  }));

  return (
    <Touchable
      isListItem
      accessibilityRole="link"
      accessibilityLabel={reze.name ?? undefined}
      onPress={onPress}
    >
      <Box
        width={width}
        height={width}
        alignItems="center"
        justifyContent="center"
        padding="space-24"
        backgroundColor="bg-fill-fixed-dark"
        style={colors?.primary ? { backgroundColor: colors.primary } : undefined}
      >
        {cover && (
          <FastImageBox
            style={StyleSheet.absoluteFill}
            source={{ uri: cover.url }}
            thumbhash={cover.thumbhash}
            onLoadEnd={() => setIsCoverReady(true)}
          />
        )}
        {headerTheme?.videoUrl && video !== "unseen" && (
          <LoopingVideo url={headerTheme.videoUrl} paused={video === "paused"} />
        )}
        <ScrimGradient fallbackRange="MediaBackground" />
        <ReanimatedBox style={style} alignItems="center">
          {wordmark ? (
            <FastImageBox
              width={width * 0.6}
              height={width * 0.2}
              resizeMode="contain"
              source={{ uri: wordmark.url }}
              onLoadEnd={() => setIsWordmarkReady(true)}
            />
          ) : (
            <Text variant="headerBold" color="text-fixed-light" textAlign="center">
              {reze.name}
            </Text>
          )}
        </ReanimatedBox>
      </Box>
    </Touchable>
  );
}
