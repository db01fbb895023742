import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  optionName: string;
  selectedText?: string;
  children: ReactNode;
}

/** An option's name and what is chosen of it, above its values. */
export const ProductDetailsOptionPickerContainer = ({ optionName, selectedText, children }: Props) => (
  <Box accessibilityRole="radiogroup">
    <HStack
      accessible
      accessibilityLabel={`${optionName} ${selectedText ? `: ${selectedText}` : ""}`}
      alignItems="center"
      gap="space-4"
      paddingTop="space-16"
      paddingBottom="space-4"
    >
      <Text variant="captionBold" numberOfLines={2} ellipsizeMode="tail" maxWidth="50%">
        {optionName}
      </Text>
      {!!selectedText && (
        <Text
          variant="caption"
          color="text-secondary"
          textAlign="right"
          numberOfLines={2}
          ellipsizeMode="tail"
          flex={1}
        >
          {selectedText}
        </Text>
      )}
    </HStack>
    {children}
  </Box>
);
