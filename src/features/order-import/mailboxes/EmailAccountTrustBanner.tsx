import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";

/** What the app does with the mail that it may read. */
export const EmailAccountTrustBanner = ({ onPressLink }: { onPressLink: () => void }) => (
  <HStack gap="space-8" alignItems="center">
    <Icon name="privacy-shield" size="xl" color="text-secondary" />
    <PressableText
      variant="caption"
      color="text-secondary"
      flex={1}
      testID="order_tracking_link"
      onPress={onPressLink}
    >
      {i18nWithReact("EmailAccount.TrustBanner.Verified", {
        ctaText: (
          <Text variant="caption" color="text-secondary" textDecorationLine="underline">
            {t("EmailAccount.TrustBanner.CTAText")}
          </Text>
        ),
      })}
    </PressableText>
  </HStack>
);
