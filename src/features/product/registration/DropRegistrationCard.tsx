import type { ReactNode } from "react";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  title: string;
  description: ReactNode;
  children?: ReactNode;
}

/** Tells who can't take part why. */
export const DropRegistrationCard = ({ title, description, children }: Props) => (
  <VStack
    alignItems="center"
    gap="space-8"
    padding="space-20"
    borderWidth={1}
    borderColor="border"
    borderRadius="radius-16"
  >
    <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
      {title}
    </Text>
    <Text variant="caption" color="text-secondary" textAlign="center">
      {description}
    </Text>
    {children}
  </VStack>
);
