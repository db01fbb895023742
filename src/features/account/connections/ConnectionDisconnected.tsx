import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { dateOf } from "./dateOf";

interface Props {
  disconnectedAt?: string | null;
  isBusy: boolean;
  handleDeleteClick: () => void;
  handleReconnectClick: () => void;
}

/** Says that the partner has ended the connection, and what the user can do now. */
export function ConnectionDisconnected({
  disconnectedAt,
  isBusy,
  handleDeleteClick,
  handleReconnectClick,
}: Props) {
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  const flex = isAccessibleFontScale ? undefined : 1;
  const date = disconnectedAt && (
    <Text variant="captionBold" color="text-critical">
      {dateOf(disconnectedAt)}
    </Text>
  );
  return (
    <VStack gap="space-12">
      <HStack
        alignItems="center"
        gap="space-8"
        padding="space-12"
        borderRadius="radius-12"
        backgroundColor="bg-fill-critical-secondary"
      >
        <Icon name="exclamation-circle" size="l" color="text-critical" />
        <Text variant="caption" color="text-critical" flex={1}>
          {date
            ? i18nWithReact("Account.AccountConnections.Details.DisconnectedOnDate", { date })
            : t("Account.AccountConnections.Details.Disconnected")}
        </Text>
      </HStack>
      <Box flexDirection={flexDirection} gap="space-8">
        <Box flex={flex}>
          <Button
            variant="outlined-dangerous"
            text={t("Account.AccountConnections.DeleteCTA")}
            disabled={isBusy}
            onPress={handleDeleteClick}
          />
        </Box>
        <Box flex={flex}>
          <Button
            variant="tertiary"
            text={t("Account.AccountConnections.ReconnectCTA")}
            disabled={isBusy}
            onPress={handleReconnectClick}
          />
        </Box>
      </Box>
    </VStack>
  );
}
