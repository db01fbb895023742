import { type ComponentType, type Ref, useImperativeHandle, useState } from "react";
import { StyleSheet } from "react-native";
import { interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { STANDARD_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import type { ColorToken } from "@/shared/components/theme/theme";
import { NAV_ICON_SIZE, NavigationTabIcon } from "./NavigationTabIcon";

export enum ItemIconShape {
  SQUARE = 0,
  CIRCLE = 1,
}

interface ItemImage {
  imageUrl: string;
  shape: ItemIconShape;
}

export interface SlideInIconHandle {
  /** Lets the image of an item slide into the icon. */
  startAnimation: (image: ItemImage) => void;
}

interface Props {
  ref?: Ref<SlideInIconHandle>;
  focused: boolean;
  navIconName: IconName;
  navIconFilledName: IconName;
  /** The icon keeps this colour, focused or not. Without one it flashes when an image arrives. */
  staticIconColor?: ColorToken;
  /** Drawn over the icon. */
  tabBarItemExtras?: ComponentType<{ focused: boolean }>;
}

const IMAGE_SIZE = 20;
/** From above the icon into it. */
const IMAGE_HEIGHTS = [-26, 2];
const STEPS = 7;
const DURATION = 1400;

/** A tab's icon that shows what has just been put into that tab. */
export function SlideInAnimatedBottomTabBarIcon({
  ref,
  focused,
  navIconName,
  navIconFilledName,
  staticIconColor,
  tabBarItemExtras: Extras,
}: Props) {
  const [item, setItem] = useState<ItemImage>();
  const progress = useSharedValue(0);

  useImperativeHandle(ref, () => ({
    startAnimation(image) {
      setItem(image);
      progress.set(0);
      progress.set(
        withTiming(STEPS, { duration: DURATION, easing: STANDARD_EASING }, (isDone) => {
          if (isDone) scheduleOnRN(setItem, undefined);
        }),
      );
    },
  }));

  const imageStyle = useAnimatedStyle(() => {
    const step = progress.get();
    return {
      opacity: step < 3 ? interpolate(step, [0, 1], [0, 1], "clamp") : 0,
      transform: [
        { translateY: interpolate(step, [2, 3], IMAGE_HEIGHTS, "clamp") },
        { scale: interpolate(step, [0, 1, 2], [0, 1.2, 1], "clamp") },
      ],
    };
  });
  const iconStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(progress.get(), [3, 4, 5, 6, 7], [0, 3, -1.5, 1.5, 0], "clamp") }],
  }));
  const colorStyle = useAnimatedStyle(
    () => ({ opacity: staticIconColor ? 1 : interpolate(progress.get(), [3, 4, 5], [0, 1, 0], "clamp") }),
    [staticIconColor],
  );

  return (
    <Box alignItems="center">
      {item && (
        <ReanimatedBox position="absolute" style={imageStyle}>
          <FastImageWithCachedPreview
            source={{ uri: item.imageUrl }}
            style={[styles.image, item.shape === ItemIconShape.CIRCLE && styles.circle]}
          />
        </ReanimatedBox>
      )}
      <ReanimatedBox style={iconStyle}>
        <NavigationTabIcon name={navIconName} filledName={navIconFilledName} filled={focused} />
        <ReanimatedBox style={[StyleSheet.absoluteFill, colorStyle]}>
          <Icon name={navIconFilledName} size={NAV_ICON_SIZE} color={staticIconColor ?? "text-brand"} />
        </ReanimatedBox>
        {Extras && <Extras focused={focused} />}
      </ReanimatedBox>
    </Box>
  );
}

const styles = StyleSheet.create({
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: 4 },
  circle: { borderRadius: IMAGE_SIZE / 2 },
});
