import type { ReactNode } from "react";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { Box, type BoxTokenProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconProps } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { TouchableProps } from "@/shared/components/touchable/types";

interface Props
  extends Pick<TouchableProps, "accessibilityLabel" | "accessibilityHint" | "onPress" | "testID"> {
  icon?: Pick<IconProps, "name" | "size" | "color">;
  /** The look of the square around the icon. */
  iconBox?: BoxTokenProps;
  /** In place of the icon, as large as `useTypeaheadPictureSize` says. */
  picture?: ReactNode;
  children: ReactNode;
}

/** In points. */
export const useTypeaheadPictureSize = () => (useDynamicBottomTabBar().isEnabled ? 32 : 44);

/** One thing to choose while typing. Its rows are lower above the tab bar with the search input. */
export function TypeaheadRow({ icon, iconBox, picture, children, ...touchable }: Props) {
  const size = useTypeaheadPictureSize();
  return (
    <Touchable isListItem {...touchable}>
      <HStack alignItems="center" gap="space-12" paddingHorizontal="screen-margin">
        {picture ?? (
          <Box width={size} height={size} alignItems="center" justifyContent="center" {...iconBox}>
            {icon && <Icon {...icon} />}
          </Box>
        )}
        <Box flex={1}>{children}</Box>
      </HStack>
    </Touchable>
  );
}

/** What a row offers, as large as the terms around it. */
export function TypeaheadTitle({ children }: { children: ReactNode }) {
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const { maxLines } = useTextScaleSettings();
  return (
    <Text variant={hasDynamicTabBar ? "bodySmall" : "bodyLarge"} numberOfLines={maxLines(1)}>
      {children}
    </Text>
  );
}
