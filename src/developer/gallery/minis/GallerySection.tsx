import { Box, Text } from "@app/minis-sdk";
import type { ReactNode } from "react";

export const GallerySection = ({ name, children }: { name: string; children: ReactNode }) => (
  <Box gap="space-12">
    <Text variant="captionBold" color="text-secondary">
      {name}
    </Text>
    {children}
  </Box>
);

export const GalleryRow = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="space-12">
    {children}
  </Box>
);
