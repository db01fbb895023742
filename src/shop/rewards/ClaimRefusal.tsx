import { useState } from "react";
import { ScrollView } from "react-native";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useWebSignIn } from "@/navigation/links/router/useWebSignIn";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { CashCoin } from "./CashCoin";
import { getClaimErrorTranslations, needsSignIn } from "./claimErrors";

interface Props {
  /** The refusal's eligibility, or else its code. */
  errorCode: string;
  /** Claims again, where that may help. Gives what shows how it went. */
  tryAgain?: () => Promise<() => void>;
  onPress: () => void;
  dismiss: () => void;
}

/** A sheet's content: why cash couldn't be claimed. */
export function ClaimRefusal({ errorCode, tryAgain, onPress, dismiss }: Props) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const { getPageType } = useCurrentPageData();
  const signIn = useWebSignIn();
  const [isBusy, setBusy] = useState(false);
  const press = async () => {
    onPress();
    if (needsSignIn(errorCode)) {
      setBusy(true);
      // It tells of its failures itself. Who closes its page is back here.
      const user = await signIn({ pageType: getPageType() }).finally(() => setBusy(false));
      if (user === null) return;
      // A mail will sign them in.
      if (!user) return dismiss();
    }
    if (!tryAgain) return dismiss();
    setBusy(true);
    const showOutcome = await tryAgain();
    dismiss();
    showOutcome();
  };
  const { title, body, cta } = getClaimErrorTranslations(errorCode);
  return (
    <>
      <Box position="absolute" top={16} right={16} zIndex={1}>
        <SheetCloseButton variant="overlay" testID="dismiss-button" onClose={dismiss} />
      </Box>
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
          <Button size="m" variant="secondary" text={cta} loading={isBusy} onPress={press} />
        </VStack>
      </ScrollView>
    </>
  );
}
