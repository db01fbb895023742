import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { CorvaneWordmark } from "@/shared/components/icons/logos";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";
import { TermsAndPrivacy } from "../TermsAndPrivacy";

interface Props {
  logo: ReactNode;
  /** Below the logo. */
  children?: ReactNode;
  /** Without it all but the logo is left out of sight, and keeps its place. */
  onStart?: () => void;
  /** The user has pressed, and the next screen is on its way. */
  isStarting?: boolean;
}

const CENTER_HEIGHT = 140;

/** What the splash and the start screen have in common, so that nothing moves from the one to the other. */
export function StartLayout({ logo, children, onStart, isStarting }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { flexDirection, fontScale, isAccessibleFontScale, scaledDimension } = useTextScaleSettings();
  const { colors } = useTheme();
  const hidden = !onStart && { ...hideFromAccessibility(true), style: { opacity: 0 } };
  // The logo stays in the middle as long as the texts have room beneath it.
  const half = { flexGrow: 1, flexBasis: isAccessibleFontScale ? ("auto" as const) : 0 };

  return (
    <Box flex={1} backgroundColor="bg-fill" style={{ paddingTop: top, paddingBottom: bottom }}>
      <ScrollView contentContainerStyle={styles.content} bounces={false}>
        <Box
          flexDirection={flexDirection}
          alignItems="center"
          justifyContent="center"
          gap="space-4"
          marginTop="space-16"
          {...hidden}
        >
          <Text variant="caption">{t("SmartOnboarding.GetStarted.PoweredBy")}</Text>
          <CorvaneWordmark width={55 * fontScale} height={12 * fontScale} color={colors.text} />
        </Box>
        <VStack
          flexGrow={1}
          alignItems="center"
          marginVertical="space-16"
          style={{ minHeight: scaledDimension(CENTER_HEIGHT) }}
        >
          <Box style={half} />
          {logo}
          <Box style={half}>{children}</Box>
        </VStack>
        <VStack
          gap="space-16"
          marginHorizontal="screen-margin"
          marginBottom="space-16"
          pointerEvents={onStart ? "auto" : "none"}
          {...hidden}
        >
          <Button
            variant="secondary"
            size="l"
            text={t("SmartOnboarding.GetStarted.Button")}
            loading={isStarting}
            onPress={onStart}
          />
          <TermsAndPrivacy prefixText={t("Onboarding.GetStartedCondensed.Disclaimer")} />
        </VStack>
      </ScrollView>
    </Box>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
