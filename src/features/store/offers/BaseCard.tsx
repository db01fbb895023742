import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { TextVariant } from "@/shared/components/theme/theme";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { BaseCardTitle } from "./BaseCardTitle";

export interface BaseCardProps {
  title: string;
  /** Default "bodyTitleLarge". */
  titleVariant?: TextVariant;
  /** A line, or several below each other. */
  subtitle?: string | readonly string[];
  /** A discount code, which stands after the title. */
  code?: string | null;
  FooterComponent?: ReactNode;
  /** Lies behind everything else. */
  BackgroundComponent?: ReactNode;
  RightComponent?: ReactNode;
  onPress?: () => void;
}

/** What a store announces, in light texts on a card that lets the store's dark colour through. */
export function BaseCard({
  title,
  titleVariant = "bodyTitleLarge",
  subtitle = [],
  code,
  FooterComponent,
  BackgroundComponent,
  RightComponent,
  onPress,
}: BaseCardProps) {
  const lines = typeof subtitle === "string" ? [subtitle] : subtitle;
  return (
    <ConditionalTouchable onPress={onPress} style={{ flexGrow: 1 }}>
      <VStack
        flexGrow={1}
        gap="space-8"
        padding="space-20"
        borderRadius="radius-20"
        overflow="hidden"
        backgroundColor="bg-overlay-fixed-light-10"
      >
        {BackgroundComponent}
        <HStack gap="space-12">
          <Box flex={1} gap="space-4">
            <BaseCardTitle title={title} variant={titleVariant} code={code} />
            {lines.length > 0 && (
              <Box gap="space-4" paddingTop="space-4">
                {lines.map((line) => (
                  <Text key={line} variant="bodySmall" color="bg-overlay-fixed-light-75">
                    {line}
                  </Text>
                ))}
              </Box>
            )}
          </Box>
          {RightComponent}
        </HStack>
        {FooterComponent}
      </VStack>
    </ConditionalTouchable>
  );
}
