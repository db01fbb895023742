import { ScrollView } from "react-native";
import { InteractionType } from "@/analytics/vocabulary";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { CashCoin } from "@/shop/rewards/CashCoin";
import { getClaimErrorTranslations } from "@/shop/rewards/claimErrors";
import { useReportClaimSheet } from "./useReportClaimSheet";

interface Props {
  errorCode: string;
  campaignHandle: string;
  dismiss: () => void;
}

/** Why the cash couldn't be claimed. */
export function TovoCashClaimErrorSheet({ errorCode, campaignHandle, dismiss }: Props) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const { title, body, cta } = getClaimErrorTranslations(errorCode);
  const report = useReportClaimSheet({
    shown: InteractionType.TovoCashClaimErrorSheetV2Shown,
    campaignHandle,
    errorCode,
  });
  return (
    <>
      <ScrollView bounces={false} style={{ flexGrow: 0 }}>
        <VStack alignItems="center" gap="space-12" paddingHorizontal="space-24" paddingVertical="space-32">
          {!isAccessibleFontScale && (
            <Box testID="tovo-cash-coin">
              <CashCoin size={50} />
            </Box>
          )}
          <Text
            variant="headerNormal"
            textAlign="center"
            // Beside the button that closes the sheet.
            marginHorizontal="space-24"
            accessibilityRole="header"
          >
            {title}
          </Text>
          <Text variant="bodySmall" textAlign="center">
            {body}
          </Text>
          <Button
            size="m"
            variant="secondary"
            text={cta}
            onPress={() => {
              report(InteractionType.TovoCashClaimErrorSheetV2CTATapped);
              dismiss();
            }}
          />
        </VStack>
      </ScrollView>
      <Box position="absolute" top={16} right={16}>
        <SheetCloseButton variant="overlay" testID="dismiss-button" onClose={dismiss} />
      </Box>
    </>
  );
}
