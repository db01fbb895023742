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
import type { Reze } from "@/features/feed/serverTypes";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { Text } from "@/shared/components/text/Text";
import { INCOMING_EASING } from "@/shared/components/theme/motion";
import { Touchable } from "@/shared/components/touchable/Touchable";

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

/** The last page of a row of products: the store itself. TODO(store): the header's video. */
export function MerchantBookend({ reze, width, index, selectedIndex, onPress }: Props) {
  const { headerTheme, colors } = reze.visualTheme?.brandSettings ?? {};
  const cover = headerTheme?.coverImage ?? headerTheme?.thumbnailImage;
  const wordmark = headerTheme?.wordmark;
  const [isCoverReady, setIsCoverReady] = useState(false);
  const [isWordmarkReady, setIsWordmarkReady] = useState(false);
  const isReady = (isCoverReady || !cover) && (isWordmarkReady || !wordmark);
  const entry = useSharedValue(0);

  useAnimatedReaction(
    () => isReady && selectedIndex.get() === index,
    (isShown) => entry.set(isShown ? withDelay(DELAY, withTiming(1, ENTER)) : 0),
    [isReady, index],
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
        <LinearGradient
          style={StyleSheet.absoluteFill}
          colors={["rgba(0, 0, 0, 0.1)", "rgba(0, 0, 0, 0.5)"]}
        />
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
