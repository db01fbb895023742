import { t } from "@/core/i18n/translator";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { HStack } from "@/shared/components/layout/Stack";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import { useNetworkContext } from "@/shared/components/toast/networkContext";

/** A line in the place of a list's next rows. They are asked for again by themselves once the connection is back. */
export function NextPageError({ refetch }: { refetch?: () => void }) {
  const { isConnected } = useNetworkContext();
  useRetryOnceConnected(true, () => refetch?.());
  return (
    <HStack
      flexWrap="wrap"
      alignItems="center"
      justifyContent="center"
      paddingVertical="space-12"
      paddingHorizontal="screen-margin"
    >
      <Text variant="bodySmall" color="text-secondary" textAlign="center">
        {t(isConnected ? "ErrorScreen.NextPageTitle" : "ErrorScreen.OfflineTitle")}
      </Text>
      <TextButton
        textVariant="bodyTitleSmall"
        accessibilityLabel={t("ErrorScreen.GenericA11yCTA")}
        onPress={() => refetch?.()}
      >
        {t("ErrorScreen.GenericCTA")}
      </TextButton>
    </HStack>
  );
}
