import { useEffect, useMemo, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { randomRotation } from "@/features/lists/covers/coverLayouts";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { FrostedBackground } from "@/shared/components/glass/FrostedBackground";
import { Icon } from "@/shared/components/icons/Icon";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { HStack } from "@/shared/components/layout/Stack";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Text } from "@/shared/components/text/Text";
import { BorderRadii, Spacing } from "@/shared/components/theme/sizes";
import { useTheme } from "@/shared/components/theme/theme";

export const TILE_HEIGHT = 140;
const MORPH = { duration: 300 };

interface Props {
  isTile: boolean;
  imageUrls: readonly string[];
  onPress: () => void;
}

/** A small frosted pill that opens out into a wide tile, and closes again. */
export function MorphingPillTile({ isTile, imageUrls, onPress }: Props) {
  const { colors } = useTheme();
  const tileWidth = useWindowDimensions().width - 2 * Spacing["screen-margin"];
  const [pill, setPill] = useState<{ width: number; height: number }>();
  const isMeasured = pill !== undefined;
  const progress = useSharedValue(isTile ? 1 : 0);
  useEffect(() => {
    const target = isTile ? 1 : 0;
    progress.set(isMeasured ? withTiming(target, MORPH) : target);
  }, [isTile, isMeasured, progress]);

  const fill = colors["bg-fill-secondary"];
  const pillBorder = colors["border-image"];
  const tileBorder = colors.border;
  const shape = useAnimatedStyle(() => {
    const now = progress.get();
    const size = pill && {
      width: interpolate(now, [0, 1], [pill.width, tileWidth], "clamp"),
      height: interpolate(now, [0, 1], [pill.height, TILE_HEIGHT], "clamp"),
      borderRadius: interpolate(now, [0, 1], [pill.height / 2, BorderRadii["radius-16"]], "clamp"),
    };
    return {
      borderRadius: BorderRadii["radius-max"],
      ...size,
      backgroundColor: interpolateColor(now, [0, 1], ["transparent", fill]),
      borderColor: interpolateColor(now, [0, 1], [pillBorder, tileBorder]),
      borderStyle: now >= 0.5 ? "dashed" : "solid",
    };
  });
  const frost = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0.4, 0.7], [1, 0], "clamp"),
  }));
  const inPill = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0.1, 0.499], [1, 0], "clamp"),
  }));
  const inTile = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0.3, 1], [0, 1], "clamp"),
    transform: [{ scale: progress.get() }],
  }));

  return (
    <TouchableWithScale
      accessibilityLabel={t("ProductLists.AddRecommendationsToProductListScreen.Title.Recommendations")}
      onPress={onPress}
    >
      <Animated.View style={[styles.shape, shape]}>
        <Animated.View style={[StyleSheet.absoluteFill, frost]}>
          <FrostedBackground />
        </Animated.View>
        <Animated.View
          style={[styles.pill, inPill]}
          onLayout={({ nativeEvent: { layout } }) => setPill({ width: layout.width, height: layout.height })}
        >
          <FindMorePill imageUrls={imageUrls} />
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, inTile]}>
          <FindMoreTile imageUrls={imageUrls} />
        </Animated.View>
      </Animated.View>
    </TouchableWithScale>
  );
}

const FindMorePill = ({ imageUrls }: { imageUrls: readonly string[] }) => (
  <HStack alignItems="center" gap="space-8" paddingHorizontal="space-16" paddingVertical="space-8">
    <ImageStack imageUrls={imageUrls} />
    <Text variant="buttonSmall" color="text-fixed-light" numberOfLines={1} maxFontSizeMultiplier={1.5}>
      {t("ProductLists.AddRecommendationsToProductListScreen.Title.Recommendations")}
    </Text>
  </HStack>
);

const STACKED = 30;
const stackPlaces = [
  { left: 0, transform: [{ rotate: "-8deg" }] },
  { left: 4, transform: [{ rotate: "8deg" }] },
];

function ImageStack({ imageUrls }: { imageUrls: readonly string[] }) {
  if (!imageUrls.length) return null;
  return (
    <Box testID="image-stack" width={STACKED + 4} height={STACKED}>
      {imageUrls.slice(0, stackPlaces.length).map((url, index) => (
        <ElevatedBox
          key={url}
          shadow="xs"
          position="absolute"
          borderRadius="radius-8"
          borderWidth={1}
          borderColor="border-image"
          backgroundColor="bg-fill-placeholder"
          style={stackPlaces[index]}
        >
          <FastImageBox
            source={{ uri: resizeImageUrlForPixelRatio(url, STACKED) }}
            width={STACKED - 2}
            height={STACKED - 2}
            borderRadius="radius-8"
          />
        </ElevatedBox>
      ))}
    </Box>
  );
}

const FindMoreTile = ({ imageUrls }: { imageUrls: readonly string[] }) => (
  <Box flex={1} alignItems="center" justifyContent="center" overflow="hidden" borderRadius="radius-16">
    <HStack
      alignItems="center"
      gap="space-4"
      paddingHorizontal="space-16"
      paddingBottom={imageUrls.length ? "space-32" : "space-0"}
    >
      <Icon name="add-circle" sizeInPixels={20} color="text-tertiary" />
      <Text variant="buttonLarge" color="text-tertiary" numberOfLines={1} maxFontSizeMultiplier={1.5}>
        {t("ProductLists.AddToProductListButton.AddFromRecommendations")}
      </Text>
    </HStack>
    <ImageSequence imageUrls={imageUrls.slice(0, MOST_IN_SEQUENCE)} />
  </Box>
);

const MOST_IN_SEQUENCE = 6;
const IN_SEQUENCE = 50;
const HANGING = 10;

function ImageSequence({ imageUrls }: { imageUrls: readonly string[] }) {
  const count = imageUrls.length;
  const throws = useMemo(
    () =>
      Array.from({ length: count }, () => ({
        zIndex: Math.round(Math.random() * 10),
        transform: [{ translateY: -Math.random() * 10 }, { rotate: randomRotation() }],
      })),
    [count],
  );
  if (!count) return null;
  return (
    <HStack
      testID="image-sequence"
      position="absolute"
      justifyContent="space-evenly"
      style={{ left: 0, right: 0, bottom: -HANGING, height: IN_SEQUENCE }}
    >
      {imageUrls.map((url, index) => (
        <Box
          key={url}
          borderRadius="radius-6"
          borderWidth={1}
          borderColor="border-image"
          backgroundColor="bg-fill-fixed-light"
          overflow="hidden"
          style={throws[index]}
        >
          <FastImageBox
            source={{ uri: resizeImageUrlForPixelRatio(url, IN_SEQUENCE) }}
            width={IN_SEQUENCE - 2}
            height={IN_SEQUENCE - 2}
          />
        </Box>
      ))}
    </HStack>
  );
}

const styles = StyleSheet.create({
  shape: { alignItems: "center", justifyContent: "center", borderWidth: 1, overflow: "hidden" },
  // Its own size is the pill's, whatever the shape around it.
  pill: { flexShrink: 0 },
});
