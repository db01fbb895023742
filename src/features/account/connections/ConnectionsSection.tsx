/*
 * Lays out one titled group: the title is announced as a header, and the children follow it as
 * given.
 */
import type { ReactNode } from "react";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

export const ConnectionsSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <VStack gap="space-12">
    <Text variant="bodyTitleLarge" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </VStack>
);
