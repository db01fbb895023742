import { FadeIn } from "react-native-reanimated";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { TOVO_CASH_LINK } from "@/shop/rewards/tovoCashLinks";
import type { SheetParams } from "../claim-sheets/customization";

export interface BottomContentProps {
  sheetParams: SheetParams;
  onButtonPress: () => void;
  /** Nothing is known of the campaign yet. */
  sheetLoading: boolean;
  /** The button's action is running. */
  buttonLoading: boolean;
  showTerms: boolean;
  termsCopy?: string;
}

const entering = FadeIn.duration(300);

/** What a step of a claim says, asks for and leads on to. */
export function BottomContent({
  sheetParams: { title, body, cta, ctaDisabled, customElements, uiColors },
  onButtonPress,
  sheetLoading,
  buttonLoading,
  showTerms,
  termsCopy,
}: BottomContentProps) {
  const { colors } = useTheme();
  const openInAppLink = useOpenInAppLink();
  const { color, colorReversed, colorDisabled } = uiColors;
  if (sheetLoading) {
    return (
      <ReanimatedBox flexGrow={1} alignItems="center" justifyContent="center" entering={entering}>
        <TovoSpinner size="l" color={colors[color]} />
      </ReanimatedBox>
    );
  }
  return (
    // Each new step comes in anew.
    <ReanimatedBox key={title} flexGrow={1} entering={entering}>
      <Text
        variant="headerNormal"
        color={color}
        textAlign="center"
        marginTop="space-16"
        accessibilityRole="header"
        accessibilityLiveRegion="polite"
      >
        {title}
      </Text>
      <Box flexGrow={1} paddingVertical="space-16">
        <Text variant="bodyLarge" color={color} textAlign="center" opacity={0.6}>
          {body}
        </Text>
        {customElements && (
          <Box flexGrow={1} marginVertical="space-24">
            {customElements}
          </Box>
        )}
      </Box>
      {cta !== null && (
        <Button
          size="l"
          variant="primary-unbranded"
          text={cta}
          loading={buttonLoading}
          disabled={ctaDisabled}
          inactiveColor={color}
          inactiveBackgroundColor={colorDisabled}
          style={{ color: colors[colorReversed], backgroundColor: colors[color] }}
          onPress={onButtonPress}
        />
      )}
      <Box paddingHorizontal="space-24" marginTop="space-8" alignItems="center">
        {showTerms && !!termsCopy && (
          <PressableText
            variant="caption"
            color={color}
            textAlign="center"
            textDecorationLine="underline"
            onPress={() => void openInAppLink(TOVO_CASH_LINK.termsAndConditions)}
          >
            {termsCopy}
          </PressableText>
        )}
      </Box>
    </ReanimatedBox>
  );
}
