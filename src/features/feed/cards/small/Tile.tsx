import { useState } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { INCOMING_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { Text } from "@/shared/components/text/Text";
import type { TextVariant } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  label: string;
  onPress: () => void;
  backgroundImageUrl?: string | null;
  thumbhash?: string | null;
  fontVariant?: TextVariant;
}

const HEIGHT = 84;
const FADE_IN = { duration: 300, easing: INCOMING_EASING };

/** A short label that leads somewhere, on a picture if there is one. */
export function Tile({
  label,
  onPress,
  backgroundImageUrl,
  thumbhash,
  fontVariant = "bodyTitleSmall",
}: Props) {
  const [shownUrl, setShownUrl] = useState<string>();
  const isOnPicture = !!backgroundImageUrl && shownUrl === backgroundImageUrl;
  return (
    <Touchable accessibilityRole="link" isListItem onPress={onPress} style={styles.tile}>
      <Box
        flex={1}
        borderRadius="radius-16"
        overflow="hidden"
        borderWidth={0.5}
        borderColor="border-image"
        backgroundColor="bg-fill-tertiary"
        alignItems="center"
        justifyContent="center"
        padding="space-8"
      >
        {!!backgroundImageUrl && (
          <Picture
            key={backgroundImageUrl}
            url={backgroundImageUrl}
            thumbhash={thumbhash}
            onShown={() => setShownUrl(backgroundImageUrl)}
          />
        )}
        <Text variant={fontVariant} color={isOnPicture ? "text-fixed-light" : "text"} textAlign="center">
          {label}
        </Text>
      </Box>
    </Touchable>
  );
}

interface PictureProps extends Pick<Props, "thumbhash"> {
  url: string;
  onShown: () => void;
}

/** Shows itself once it has loaded. One that can't be loaded leaves the tile's fill. */
function Picture({ url, thumbhash, onShown }: PictureProps) {
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <ReanimatedBox style={[StyleSheet.absoluteFill, style]}>
      <FastImageWithCachedPreview
        style={StyleSheet.absoluteFill}
        source={{ uri: url }}
        thumbhash={thumbhash}
        onLoad={() => {
          opacity.set(withTiming(1, FADE_IN));
          onShown();
        }}
      />
      {/* The label stands out from any picture. */}
      <Box style={StyleSheet.absoluteFill} backgroundColor="bg-overlay-fixed-dark-30" />
    </ReanimatedBox>
  );
}

const styles = StyleSheet.create({ tile: { height: HEIGHT } });
