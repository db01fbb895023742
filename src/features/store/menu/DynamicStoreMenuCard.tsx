import type { ReactNode } from "react";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  title?: string;
  /** Leads to more of the same. Only with a title. */
  onPress?: () => void;
  children: ReactNode;
}

/** The frame of everything in a store's menu. */
export function DynamicStoreMenuCard({ title, onPress, children }: Props) {
  const { adjustedBackgroundColor, overlayBackgroundColor, borderStyle } = useStoreScreenColors();
  return (
    <ElevatedBox
      shadow="l"
      gap="space-20"
      borderRadius="radius-20"
      paddingHorizontal="space-16"
      paddingVertical={title ? "space-16" : "space-20"}
      style={[borderStyle.value, { backgroundColor: adjustedBackgroundColor.value }]}
    >
      {title && (
        <HStack alignItems="center" justifyContent="space-between" gap="space-8">
          <Text variant="heroNormal" accessibilityRole="header" flexShrink={1}>
            {title}
          </Text>
          {onPress && (
            <IconButton
              name="arrow-right"
              variant="tertiary"
              size="m"
              backgroundColor={overlayBackgroundColor.value}
              accessibilityLabel={title}
              onPress={onPress}
            />
          )}
        </HStack>
      )}
      {children}
    </ElevatedBox>
  );
}
