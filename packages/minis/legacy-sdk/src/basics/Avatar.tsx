import { Box, type ColorToken, type MediaSource, Text } from "@app/minis-sdk";
import { useState } from "react";
import { initialsOf } from "@/core/lib/initialsOf";
import { ImageBox } from "./ImageBox";
import { resizeImage } from "./resizeImage";

export { initialsOf as getAvatarPlaceholderAbbreviation };

const sizes = {
  small: { side: 32, borderRadius: "s", fontSize: 12, lineHeight: 20 },
  medium: { side: 44, borderRadius: "m", fontSize: 16, lineHeight: 30 },
  large: { side: 72, borderRadius: "xl", fontSize: 24, lineHeight: 54 },
  "extra-large": { side: 96, borderRadius: "xxl", fontSize: 24, lineHeight: 54 },
} as const;

interface AvatarProps {
  /** Its initials stand where no picture is. */
  title?: string;
  /** Beside the picture. */
  showTitle?: boolean;
  /** Null when there is none, undefined while it isn't known yet. */
  source?: MediaSource | null;
  /** Of border and title. Default "foregrounds-regular". */
  color?: ColorToken;
  /** Default "small". */
  size?: keyof typeof sizes;
}

/** A store's logo or a person's picture. */
export function Avatar({
  title,
  showTitle = false,
  source,
  color = "foregrounds-regular",
  size = "small",
}: AvatarProps) {
  const { side, borderRadius, ...font } = sizes[size];
  const uri = typeof source === "object" ? resizeImage(source?.uri, side) : undefined;
  const [failedUri, setFailedUri] = useState<string | null>();
  const isWithoutPicture = typeof source === "object" && (!uri || uri === failedUri);

  return (
    <Box flexDirection="row" alignItems="center">
      <Box
        testID="avatar-box"
        width={side}
        height={side}
        marginRight="xs"
        alignItems="center"
        justifyContent="center"
        overflow="hidden"
        borderWidth={0.5}
        borderColor={color}
        borderRadius={borderRadius}
        backgroundColor="foregrounds-contrasting"
      >
        {isWithoutPicture && (
          <Text
            {...font}
            fontFamily="GoodSansText-Bold"
            letterSpacing={-0.5}
            textTransform="uppercase"
            numberOfLines={1}
            // The avatar doesn't grow with the text either.
            maxFontSizeMultiplier={1}
            // Fixed, like the ground that logos are made for.
            color="foregrounds-contrasting-inverted"
          >
            {initialsOf(title)}
          </Text>
        )}
        {(uri || typeof source !== "object") && (
          // One that failed stays: it tries again once the phone is connected.
          <ImageBox
            testID="avatar-image"
            source={uri ? { ...(source as object), uri } : source}
            resizeMode="contain"
            placeholderSpinner={false}
            position="absolute"
            width={side}
            height={side}
            onLoad={() => setFailedUri(undefined)}
            onError={() => setFailedUri(uri)}
          />
        )}
      </Box>
      {showTitle && (
        <Text testID="avatar-text" color={color} flexShrink={1}>
          {title}
        </Text>
      )}
    </Box>
  );
}
