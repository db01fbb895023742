import { t } from "@/core/i18n/translator";
import { getHostname } from "@/core/url";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

/** What may still come is undefined, and what doesn't is null. */
interface Props {
  rezeName?: string | null;
  rezeLogo: ImageRecord | null | undefined;
  rezeWebsiteUrl?: string | null;
  /** The store's own page took the order. */
  referral?: boolean;
  orderNumber: string | null | undefined;
  onCopyOrderNumber?: () => void;
  handleMerchantLogoPress: () => void;
}

/** Whose order it is, and what the buyer knows it by. */
export function OrderConfirmationHeader({
  rezeName,
  rezeLogo,
  rezeWebsiteUrl,
  referral,
  orderNumber,
  onCopyOrderNumber,
  handleMerchantLogoPress,
}: Props) {
  // With hyphens that the line doesn't break at.
  const rezeDomain = getHostname(rezeWebsiteUrl)?.replaceAll("-", "\u2011");
  return (
    <HStack justifyContent="space-between" marginVertical="space-24" gap="space-16">
      <VStack flex={1} gap="space-4">
        <Text variant="headerNormal" accessibilityRole="header">
          {t("Checkout.OrderConfirmation.Header.Title")}
        </Text>
        {orderNumber !== null &&
          (orderNumber ? (
            <PressableText
              variant="bodySmall"
              color="text-tertiary"
              accessibilityRole="text"
              onLongPress={onCopyOrderNumber}
            >
              {t("Checkout.OrderConfirmation.Header.Description", { orderNumber })}
            </PressableText>
          ) : (
            <PlaceholderBox isText width={60} height={20} borderRadius="radius-4" />
          ))}
        {referral && rezeDomain && (
          <Text
            testID="referral-order-text"
            variant="bodySmall"
            color="text-tertiary"
            numberOfLines={2}
            ellipsizeMode="tail"
          >
            {t("Checkout.OrderConfirmation.Header.ReferralOrder", { rezeDomain })}
          </Text>
        )}
      </VStack>
      {rezeLogo !== undefined ? (
        <Touchable
          accessibilityRole="imagebutton"
          accessibilityLabel={rezeName ?? undefined}
          onPress={handleMerchantLogoPress}
        >
          <MerchantAvatar size="l" image={rezeLogo} rezeName={rezeName} />
        </Touchable>
      ) : (
        <PlaceholderBox width={56} height={56} borderRadius="radius-12" />
      )}
    </HStack>
  );
}
