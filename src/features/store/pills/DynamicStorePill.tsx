import { type ReactNode, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { DYNAMIC_STORE_PILL_HEIGHT as HEIGHT } from "@/features/store/page/metrics";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";

export interface PillLook {
  transparent?: boolean;
  hasShadow?: boolean;
  backgroundColor?: string;
  borderStyle?: StyleProp<ViewStyle>;
}

interface Props extends PillLook {
  onPress: () => void;
  /** For pills without a text. */
  accessibilityLabel?: string;
  /** One that comes later stays away: the pills beside this one would jump. */
  image?: ImageRecord | null;
  /** A text is drawn by the pill, anything else as it is. */
  children: ReactNode;
}

const IMAGE_SIZE = HEIGHT - 2 * Spacing["space-4"];

/** A round button over a store's page. */
export function DynamicStorePill({
  onPress,
  accessibilityLabel,
  image,
  transparent = false,
  hasShadow = false,
  backgroundColor,
  borderStyle,
  children,
}: Props) {
  const [showsImage, setShowsImage] = useState(!!image);
  return (
    <TouchableWithScale accessibilityLabel={accessibilityLabel} onPress={() => onPress()}>
      <ElevatedBox
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        height={HEIGHT}
        borderRadius="radius-max"
        opacity={transparent ? 0.9 : 1}
        shadow={hasShadow ? "s" : undefined}
        style={[borderStyle, backgroundColor ? { backgroundColor } : undefined]}
      >
        {showsImage && (
          <FastImageBox
            source={{ uri: resizeImageForPixelRatio(image, HEIGHT) ?? undefined }}
            width={IMAGE_SIZE}
            height={IMAGE_SIZE}
            marginLeft="space-4"
            borderRadius="radius-max"
            overflow="hidden"
            backgroundColor="bg-overlay-highlight-inverse"
            onError={() => setShowsImage(false)}
          />
        )}
        {typeof children === "string" ? (
          <Text
            variant="buttonMedium"
            numberOfLines={1}
            maxFontSizeMultiplier={1.5}
            paddingLeft={showsImage ? "space-8" : "space-12"}
            paddingRight="space-12"
          >
            {children}
          </Text>
        ) : (
          children
        )}
      </ElevatedBox>
    </TouchableWithScale>
  );
}
