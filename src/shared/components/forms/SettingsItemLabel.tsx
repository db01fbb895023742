import type { ReactNode } from "react";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

interface Props extends Omit<BoxProps, "children"> {
  label: string;
  /** A text, which may have links in it. */
  description?: ReactNode;
  disabled?: boolean;
}

/** What a row of settings says. */
export const SettingsItemLabel = ({ label, description, disabled = false, ...box }: Props) => (
  <Box gap="space-4" {...box}>
    <Text variant="bodyLarge" color={disabled ? "text-secondary" : "text"}>
      {label}
    </Text>
    {!!description && (
      <Text variant="caption" color={disabled ? "text-tertiary" : "text-secondary"}>
        {description}
      </Text>
    )}
  </Box>
);
