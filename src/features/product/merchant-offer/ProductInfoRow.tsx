import type { ReactNode } from "react";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  icon: IconName;
  children: ReactNode;
  onPress: () => void;
  accessibilityLabel: string;
  testID?: string;
}

/** One fact of an offer; a press tells more. */
export const ProductInfoRow = ({ icon, children, onPress, accessibilityLabel, testID }: Props) => (
  <Touchable
    testID={testID}
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
  >
    <HStack alignItems="center" justifyContent="space-between" gap="space-8" paddingHorizontal="space-12">
      <HStack alignItems="center" gap="space-4" flexShrink={1}>
        <Icon name={icon} size="l" color="text-secondary" />
        {children}
      </HStack>
      <Icon name="bold-right-chevron" size="l" color="text-secondary" />
    </HStack>
  </Touchable>
);
