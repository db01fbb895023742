import { useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import type { ColorToken, RadiusToken } from "@/shared/components/theme/theme";
import { AvatarTextPlaceholder } from "./AvatarTextPlaceholder";
import { type AvatarSize, avatarBorderRadiusMap, avatarSize, avatarSizeFor } from "./avatarSizes";
import type { AvatarTextVariant } from "./avatarTextVariants";

interface AvatarProps {
  image?: ImageRecord | null;
  /** A picture that comes with the app, in place of `image`. */
  localAsset?: number;
  /** Default "m". */
  size?: AvatarSize;
  /** Fills the parent, whatever the size, with the whole picture in view. */
  scaleToFit?: boolean;
  /** The longest side in points with `scaleToFit`. */
  maxPixelSize?: number;
  /** Its initials stand where no picture is. */
  name?: string | null;
  placeholderFont?: Partial<AvatarTextVariant>;
  borderRadius?: RadiusToken;
  shape?: "circle";
  backgroundColor?: ColorToken;
  /** Of the initials. */
  foregroundColor?: ColorToken;
  borderColor?: ColorToken;
  /** Leaves out the light veil that sets a white logo off from a white page. */
  hideTint?: boolean;
  thumbhash?: string | null;
  /** The address of another picture to show until this one has loaded. */
  loadingImageUri?: string | null;
  onError?: () => void;
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A logo or a profile picture, or the initials of a name. */
export function Avatar({
  image,
  localAsset,
  scaleToFit = false,
  maxPixelSize = avatarSize.xxl,
  size = scaleToFit ? avatarSizeFor(maxPixelSize) : "m",
  name,
  placeholderFont,
  shape,
  borderRadius = shape === "circle" ? "radius-max" : avatarBorderRadiusMap[size],
  backgroundColor = "bg-fill-secondary",
  foregroundColor,
  borderColor = "border-image",
  hideTint = false,
  thumbhash = image?.thumbhash,
  loadingImageUri,
  onError,
  onLoadEnd,
  style,
  testID,
}: AvatarProps) {
  const points = scaleToFit ? maxPixelSize : avatarSize[size];
  const uri = resizeImageForPixelRatio(image, points);
  const source = localAsset ?? (uri ? { uri } : undefined);
  const [failedUri, setFailedUri] = useState<string>();
  useRetryOnceConnected(!!failedUri, () => setFailedUri(undefined));
  const showsPicture = localAsset !== undefined || (!!uri && uri !== failedUri);

  return (
    <Box
      {...(scaleToFit
        ? { width: "100%", maxWidth: points, aspectRatio: 1 }
        : { width: points, height: points })}
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
      borderRadius={borderRadius}
      backgroundColor={backgroundColor}
      style={style}
      testID={testID}
    >
      {showsPicture ? (
        <FastImageBox
          width="100%"
          height="100%"
          source={source}
          resizeMode={scaleToFit ? "contain" : "cover"}
          blurRadius={image?.sensitive ? points / 4 : 0}
          thumbhash={thumbhash}
          thumbhashDataURL={loadingImageUri}
          accessibilityLabel={image?.altText ?? undefined}
          onError={() => {
            setFailedUri(uri);
            onError?.();
          }}
          onLoadEnd={onLoadEnd}
        />
      ) : (
        <AvatarTextPlaceholder
          sizeKey={size}
          rezeName={name}
          color={foregroundColor}
          fontOverride={placeholderFont}
        />
      )}
      <Box
        position="absolute"
        top={0}
        right={0}
        bottom={0}
        left={0}
        pointerEvents="none"
        borderRadius={borderRadius}
        borderWidth={0.5}
        borderColor={borderColor}
        backgroundColor={showsPicture && !hideTint ? "bg-overlay-fixed-dark-04" : undefined}
      />
    </Box>
  );
}
