import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { getFormattedPasskeyDate, getHasPasskeyBeenUsedInThePastYear } from "./dates";

interface Props {
  createdAt?: string | null;
  lastSeenAt?: string | null;
}

/** When the passkey was last of use. One that has not been for long stands out: it may be on a lost phone. */
export function PasskeyRowSubtext({ createdAt, lastSeenAt }: Props) {
  const isForgotten = !!lastSeenAt && !getHasPasskeyBeenUsedInThePastYear(lastSeenAt);
  const label = lastSeenAt ? "LastUsed" : "Created";
  return (
    <Box flexDirection="row" alignItems="center" gap="space-4" marginTop="space-2">
      <Text variant="caption" color={isForgotten ? "text-critical" : "text-tertiary"} flexShrink={1}>
        {t(`Account.AccountLogin.Passkeys.PasskeyDetails.${label}`)}{" "}
        {getFormattedPasskeyDate(lastSeenAt ?? createdAt)}
      </Text>
      {isForgotten && (
        <Icon name="exclamation-circle" size="s" color="text-critical" testID="passkey-warning" />
      )}
    </Box>
  );
}
