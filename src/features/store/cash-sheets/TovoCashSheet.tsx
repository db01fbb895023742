import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { StoreMetaDocument } from "@/features/store/listing/storeMeta.generated";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import { CashCoin } from "@/shop/rewards/CashCoin";
import { MerchantLockup } from "@/shop/store/MerchantLockup";
import type { CashOffer } from "./offers/cashOffer";
import { TovoCashSheetOffers } from "./offers/TovoCashSheetOffers";
import type { TovoCashSheetComponents } from "./sheetComponents";

interface Props extends TovoCashSheetComponents {
  onDismiss: () => void;
  /** `position` counts from 0. */
  onPressOffer: (offer: CashOffer, position: number) => void;
  onOfferImpressions: (offers: readonly CashOffer[]) => void;
}

/** The content of a sheet about a store's cash. */
export function TovoCashSheet({
  titleText,
  titleTextAlign,
  bodyText = [],
  body,
  store,
  offers,
  expirationReminderSummary,
  onDismiss,
  onPressOffer,
  onOfferImpressions,
  ...buttons
}: Props) {
  const close = (action?: () => void) => () => {
    action?.();
    onDismiss();
  };
  const [main, other] = [
    { text: buttons.primaryButtonText, onPress: close(buttons.onPressPrimaryButton) },
    { text: buttons.secondaryButtonText, onPress: close(buttons.onPressSecondaryButton) },
  ].filter(({ text }) => text);
  return (
    <ScrollView bounces={false} style={{ flexGrow: 0 }}>
      <Box paddingHorizontal="screen-margin" paddingTop="space-16" paddingBottom="space-24">
        <HStack alignItems="center" justifyContent="space-between" gap="space-12">
          <Box flexShrink={1}>{store ? <CachedMerchantLogo {...store} /> : <CashCoin size={44} />}</Box>
          <SheetCloseButton onClose={onDismiss} />
        </HStack>
        <Text
          variant="sectionTitle"
          textAlign={titleTextAlign}
          marginTop="space-16"
          marginBottom="space-8"
          accessibilityRole="header"
        >
          {titleText}
        </Text>
        {bodyText.map((line) => (
          <Text key={line} color="text-secondary" marginRight="space-24">
            {line}
          </Text>
        ))}
        {expirationReminderSummary && (
          <Text variant="bodySmall" color="text-critical" textAlign="center" paddingVertical="space-8">
            {t("Boosts.Offers.Expiration.Compact", { ...expirationReminderSummary })}
          </Text>
        )}
        {offers && (
          <TovoCashSheetOffers
            offers={offers}
            handleTovoCashOfferPress={onPressOffer}
            handleTovoCashOfferImpressions={onOfferImpressions}
          />
        )}
        {body}
        {main && (
          <Box paddingTop="space-24">
            <Button variant="secondary" size="l" text={main.text} onPress={main.onPress} />
          </Box>
        )}
        {other && (
          <TextButton paddingTop="space-16" textAlign="center" color="text" onPress={other.onPress}>
            {other.text}
          </TextButton>
        )}
      </Box>
    </ScrollView>
  );
}

/** With what is known of the store: at least its name. */
function CachedMerchantLogo({ rezeId, rezeName }: { rezeId: string; rezeName: string }) {
  const { data } = useQuery(StoreMetaDocument, {
    variables: { id: rezeId },
    fetchPolicy: "cache-first",
    useDefaultErrorHandling: false,
  });
  return (
    <MerchantLockup
      rezeName={rezeName}
      image={data?.reze?.visualTheme?.logoImage}
      productReviewAnalytics={data?.reze?.productReviewAnalytics}
    />
  );
}
