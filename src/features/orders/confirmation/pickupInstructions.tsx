import { t } from "@/core/i18n/translator";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconSize } from "@/shared/components/icons/sizes";
import type { IconName } from "@/shared/components/icons/types";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";

interface Instruction {
  text: string;
  iconName: IconName;
}

/** How an order is picked up, step by step. */
export function getPickupInstructions(pickupLocation?: string | null, isReady = false): Instruction[] {
  const text = (key: "NotificationInstruction" | "PickupLocationInstruction" | "QRCodeInstruction") =>
    t(`Checkout.OrderConfirmation.OrderDetails.PickUpInstructions.${key}`, { pickupLocation });
  return [
    ...(isReady ? [] : [{ text: text("NotificationInstruction"), iconName: "bell" } as const]),
    ...(pickupLocation ? [{ text: text("PickupLocationInstruction"), iconName: "map-pin" } as const] : []),
    { text: text("QRCodeInstruction"), iconName: "tovo-qr-code" },
  ];
}

interface Props {
  title?: string;
  pickupLocation?: string | null;
  /** The user knows that it is. */
  isReady?: boolean;
}

export const OrderConfirmationPickupInstructions = ({ title, pickupLocation, isReady }: Props) => (
  <ElevatedBox
    shadow="xsSurface"
    padding="space-16"
    borderRadius="radius-12"
    borderWidth={0.5}
    borderColor="border"
    marginBottom="space-24"
  >
    {title && (
      <Text variant="bodyTitleLarge" marginBottom="space-16">
        {title}
      </Text>
    )}
    <VStack gap="space-12">
      {getPickupInstructions(pickupLocation, isReady).map((instruction) => (
        <OrderConfirmationPickupInstructionLine
          key={instruction.iconName}
          iconColor="text-secondary"
          iconSize="m"
          {...instruction}
        />
      ))}
    </VStack>
  </ElevatedBox>
);

interface LineProps extends Instruction {
  iconColor: ColorToken;
  iconSize: IconSize;
}

export const OrderConfirmationPickupInstructionLine = ({
  iconName,
  iconColor,
  iconSize,
  text,
}: LineProps) => (
  <HStack gap="space-8" alignItems="flex-start">
    <Icon name={iconName} color={iconColor} size={iconSize} />
    <Text variant="bodySmall" color="text-secondary" flex={1}>
      {text}
    </Text>
  </HStack>
);
