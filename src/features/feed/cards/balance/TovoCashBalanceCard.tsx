import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, isEssentiallyZeroOrLess, type MoneyV2 } from "@/core/money";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface TovoCashBalanceCardProps extends Omit<BoxProps, "children"> {
  balance?: MoneyV2 | null;
}

/** The user's cash rewards. A press shows where they come from. Nothing without a balance. */
export function TovoCashBalanceCard({ balance, ...box }: TovoCashBalanceCardProps) {
  const { reportEvent } = useQuillet();
  const { navigate } = useTovoNavigation();
  if (!balance || isEssentiallyZeroOrLess(balance)) return null;

  const showActivity = () => {
    reportEvent({ type: "interaction", interactionType: InteractionType.TovoCashBalanceCardTapped });
    navigate("TovoCash.Activity", {});
  };

  return (
    <ElevatedBox
      testID="tovo-cash-balance-card"
      shadow="xs"
      borderRadius="radius-16"
      borderWidth={0.5}
      borderColor="border-image"
      {...box}
    >
      <Touchable onPress={showActivity}>
        <HStack alignItems="center" justifyContent="space-between" gap="space-12" padding="card-padding">
          <Box flexShrink={1}>
            <Text variant="caption" color="text-tertiary">
              {t("TovoCash.Offers.TovoCash")}
            </Text>
            <Text variant="sectionTitle">{formatMoneyV2(balance)}</Text>
          </Box>
          <Box
            testID="tovo-cash-balance-card-v2-icon"
            padding="space-8"
            borderRadius="radius-max"
            backgroundColor="bg-fill-secondary"
          >
            <Icon name="right-chevron" size="m" />
          </Box>
        </HStack>
      </Touchable>
    </ElevatedBox>
  );
}
