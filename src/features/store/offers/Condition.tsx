import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { OfferConstraint } from "./constraintTexts";

interface Props extends Omit<BoxProps, "children"> {
  text: string;
  type: OfferConstraint["type"];
}

const icons: Partial<Record<string, IconName>> = {
  EXPIRY: "clock",
  LIMITED_USES: "profile-circle",
  MINIMUM_REQUIREMENT: "tag-circle",
  SHIPPING: "shipment-circle",
};

/** One condition of an offer. */
export function Condition({ text, type, ...row }: Props) {
  const { fontScale } = useTextScaleSettings();
  return (
    <HStack alignItems="flex-start" {...row}>
      {/* Level with the first line, whatever its size. */}
      <Box paddingEnd="space-8" style={{ marginTop: 10 * fontScale - 8 }}>
        <Icon name={icons[type ?? ""] ?? "exclamation-circle"} color="text-secondary" />
      </Box>
      <Text variant="bodySmall" flex={1}>
        {text}
      </Text>
    </HStack>
  );
}
