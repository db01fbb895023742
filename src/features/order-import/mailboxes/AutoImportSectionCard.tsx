import type { ReactElement } from "react";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { ConnectButton, type ConnectButtonDescriptor } from "./ConnectButton";

interface Props {
  title?: string;
  subtitle?: string;
  footer?: ReactElement;
  buttons: readonly ConnectButtonDescriptor[];
  isDisabled?: boolean;
}

/** A way to get orders into the app. */
export const AutoImportSectionCard = ({ title, subtitle, footer, buttons, isDisabled = false }: Props) => (
  <VStack gap="space-16" backgroundColor="bg-fill">
    <VStack gap="space-4">
      {title && (
        <Text variant="subtitle" accessibilityRole="header">
          {title}
        </Text>
      )}
      {subtitle && <Text variant="bodyLarge">{subtitle}</Text>}
    </VStack>
    <VStack gap="space-8">
      {buttons.map((button) => (
        <ConnectButton
          key={`${title}-${button.title}`}
          button={button}
          isDisabled={isDisabled || button.isDisabled}
        />
      ))}
    </VStack>
    {footer}
  </VStack>
);
