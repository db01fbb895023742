import type { ReactNode } from "react";
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { ReanimatedBox, type ReanimatedBoxProps } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { useTheme } from "@/shared/components/theme/theme";
import { useSearchInputHeight } from "./searchInputSize";

interface Props extends Omit<ReanimatedBoxProps, "children" | "style"> {
  /** It lies on a picture, as in a header that is transparent until the screen scrolls. */
  isOnTransparentBackground?: SharedValue<boolean>;
  children: ReactNode;
}

/** The frame of a search input, with the magnifying glass. */
export function SearchField({ isOnTransparentBackground, children, ...box }: Props) {
  const { colors } = useTheme();
  const { "bg-fill-secondary": fill, "bg-overlay-fixed-light-40": veil } = colors;
  const style = useAnimatedStyle(() => ({ backgroundColor: isOnTransparentBackground?.get() ? veil : fill }));
  const iconOnFill = useAnimatedStyle(() => ({ opacity: isOnTransparentBackground?.get() ? 0 : 1 }));
  const iconOnPicture = useAnimatedStyle(() => ({ opacity: isOnTransparentBackground?.get() ? 1 : 0 }));
  return (
    <ReanimatedBox
      flexDirection="row"
      alignItems="center"
      minHeight={useSearchInputHeight()}
      gap="space-8"
      paddingHorizontal="space-16"
      borderRadius="radius-max"
      {...box}
      style={style}
    >
      {/* Half a point higher it looks centred beside small letters. */}
      <ReanimatedBox top={-0.5} style={iconOnFill}>
        <Icon name="search" color="text-tertiary" />
      </ReanimatedBox>
      {isOnTransparentBackground && (
        <ReanimatedBox position="absolute" left="space-16" style={iconOnPicture}>
          <Icon name="search" color="text-inverse" />
        </ReanimatedBox>
      )}
      {children}
    </ReanimatedBox>
  );
}
