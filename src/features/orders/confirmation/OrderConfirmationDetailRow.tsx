import type { ReactNode } from "react";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  title?: string;
  subtitle: ReactNode;
  rightElement?: ReactNode;
  showBottomDivider?: boolean;
}

export const OrderConfirmationDetailRow = ({
  title,
  subtitle,
  rightElement,
  showBottomDivider = false,
}: Props) => (
  <>
    <HStack gap="space-12">
      <VStack flex={1}>
        {title && (
          <Text variant="bodySmall" color="text-tertiary" marginBottom="space-4">
            {title}
          </Text>
        )}
        {typeof subtitle === "string" ? <Text variant="bodyTitleSmall">{subtitle}</Text> : subtitle}
      </VStack>
      {rightElement}
    </HStack>
    {showBottomDivider && <Divider variant="list_divider" marginVertical="space-16" />}
  </>
);
