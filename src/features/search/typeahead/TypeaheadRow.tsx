import type { ReactNode } from "react";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { Box, type BoxTokenProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconProps } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { TouchableProps } from "@/shared/components/touchable/types";

interface Props
  extends Pick<TouchableProps, "accessibilityLabel" | "accessibilityHint" | "onPress" | "testID"> {
  icon: Pick<IconProps, "name" | "size" | "color">;
  /** The look of the square around the icon. */
  iconBox?: BoxTokenProps;
  children: ReactNode;
}

/** One thing to choose while typing. Its rows are lower above the tab bar with the search input. */
export function TypeaheadRow({ icon, iconBox, children, ...touchable }: Props) {
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const size = hasDynamicTabBar ? 32 : 44;
  return (
    <Touchable isListItem {...touchable}>
      <HStack alignItems="center" gap="space-12" paddingHorizontal="screen-margin">
        <Box width={size} height={size} alignItems="center" justifyContent="center" {...iconBox}>
          <Icon {...icon} />
        </Box>
        <Box flex={1}>{children}</Box>
      </HStack>
    </Touchable>
  );
}
