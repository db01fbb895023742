import type { ReactNode } from "react";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";

/** The frame of a search input, with the magnifying glass. */
export const SearchField = ({ children }: { children: ReactNode }) => (
  <HStack
    minHeight={useAccessibleSize(44, 1.5)}
    gap="space-8"
    alignItems="center"
    paddingHorizontal="space-16"
    borderRadius="radius-max"
    backgroundColor="bg-fill-secondary"
  >
    <Icon name="search" size="m" color="text-secondary" />
    {children}
  </HStack>
);
