import type { ReactNode } from "react";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  title: string;
  description: ReactNode;
  /** What the buyer can do about it. */
  children?: ReactNode;
}

/** What one step of finding the buyer has to say. Screen readers hear each new one. */
export const GeoGateMessage = ({ title, description, children }: Props) => (
  <VStack gap="space-24" alignSelf="stretch">
    <VStack gap="space-8" accessibilityLiveRegion="polite">
      <Text variant="subtitle" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
      <Text variant="caption" color="text-tertiary" textAlign="center">
        {description}
      </Text>
    </VStack>
    {children}
  </VStack>
);
