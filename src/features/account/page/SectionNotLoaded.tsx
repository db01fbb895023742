import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { HStack } from "@/shared/components/layout/Stack";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";

/** In the place of a part of the page that failed, while the rest stands. It stays when `refetch` fails. */
export function SectionNotLoaded({ refetch }: { refetch: () => unknown }) {
  const { send } = useActions(() => ({
    retry: () => void Promise.resolve(refetch()).catch(() => undefined),
  }));
  useRetryOnceConnected(true, send.retry);
  return (
    <HStack alignItems="center" justifyContent="space-between" flexWrap="wrap" gap="space-8">
      <Text variant="bodySmall" color="text-secondary">
        {t("Account.MainPage.NotLoaded")}
      </Text>
      <TextButton textPadding="space-0" onPress={send.retry}>
        {t("Account.MainPage.Retry")}
      </TextButton>
    </HStack>
  );
}
