import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { HIT_SLOP_10 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";

interface Props {
  /** Of the button. */
  accessibilityLabel: string;
  onRemove: () => void;
  testID?: string;
  children: ReactNode;
}

/** A past search, with the button that takes it out of the list. */
export const RemovableRow = ({ accessibilityLabel, onRemove, testID, children }: Props) => (
  <HStack alignItems="center" paddingRight="screen-margin">
    <Box flex={1}>{children}</Box>
    <IconButton
      name="cross-circle-filled"
      size="l"
      variant="text"
      color="text-placeholder"
      inline
      hitSlop={HIT_SLOP_10}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={onRemove}
    />
  </HStack>
);
