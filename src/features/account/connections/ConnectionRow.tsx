import type { ReactNode, Ref } from "react";
import type { HostInstance } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { IntegrationLogoDecorator } from "./IntegrationLogoDecorator";

export type Tilt = "left" | "right";

export const tiltOf = (position: number): Tilt => (position % 2 ? "right" : "left");
export const tilted = (tilt: Tilt) => ({ transform: [{ rotate: tilt === "right" ? "-2deg" : "2deg" }] });

interface Props {
  logo: ReactNode;
  logoRef?: Ref<HostInstance>;
  tilt: Tilt;
  title: string;
  description?: string | null;
  descriptionColor?: ColorToken;
  /** Else it leads to what is connected already. */
  isNew?: boolean;
  testID?: string;
  onPress: () => void;
}

/** A card for something that is connected, or can be. */
export const ConnectionRow = ({
  logo,
  logoRef,
  tilt,
  title,
  description,
  descriptionColor = "text-tertiary",
  isNew = false,
  testID,
  onPress,
}: Props) => (
  <ElevatedBox borderRadius="radius-20" shadow="xs">
    <Touchable isListItem testID={testID} onPress={onPress}>
      <HStack alignItems="center" gap="space-12" padding="space-12">
        <IntegrationLogoDecorator ref={logoRef} width={48} height={48} style={tilted(tilt)}>
          {logo}
        </IntegrationLogoDecorator>
        <VStack flex={1} gap="space-2">
          <Text variant="bodyTitleSmall">{title}</Text>
          {!!description && (
            <Text variant="caption" color={descriptionColor}>
              {description}
            </Text>
          )}
        </VStack>
        {isNew ? (
          <Box padding="space-4" borderRadius="radius-max" backgroundColor="bg-fill-brand">
            <Icon name="plus-sign" size="l" color="text-fixed-light" />
          </Box>
        ) : (
          <Icon name="right-chevron" size="xl" />
        )}
      </HStack>
    </Touchable>
  </ElevatedBox>
);
