import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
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
export const Condition = ({ text, type, ...row }: Props) => (
  <HStack alignItems="center" {...row}>
    <Box paddingEnd="space-8" alignSelf="flex-start">
      <Icon name={icons[type ?? ""] ?? "exclamation-circle"} color="text-secondary" />
    </Box>
    <Text variant="bodySmall" flex={1}>
      {text}
    </Text>
  </HStack>
);
