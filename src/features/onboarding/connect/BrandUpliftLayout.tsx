import { colord } from "colord";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { ProgressBar } from "@/shared/components/small-views/ProgressBar";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  screenName: PageType;
  title: string;
  message?: ReactNode;
  /** How far the user has come, from 0 to 1. */
  progress?: number;
  /** A way past the step, in the corner. */
  onSkip?: () => void;
  /** A film or a picture. Can be seen between the texts and the buttons. */
  background: ReactNode;
  /** The buttons. */
  children: ReactNode;
}

/** The screens of the steps that show a film: what it is about above it, and what to do below. */
export function BrandUpliftLayout({
  screenName,
  title,
  message,
  progress,
  onSkip,
  background,
  children,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <BaseLayout screenName={screenName} renderAfterInteraction={false}>
      <Box style={styles.background} pointerEvents="none" {...accessibilityParams("decorative element")}>
        {background}
        <Edge at="top" isInside />
        <Edge at="bottom" isInside />
      </Box>
      <ScrollView contentContainerStyle={styles.content} bounces={false}>
        <VStack
          gap="space-8"
          paddingHorizontal="screen-margin"
          backgroundColor="bg-fill"
          style={{ paddingTop: top }}
        >
          <HStack alignItems="center" gap="space-16" minHeight={44}>
            <Box flex={1}>
              {progress !== undefined && (
                <ProgressBar
                  progress={progress}
                  accessibilityLabel={t("SmartOnboarding.ProgressA11yLabel")}
                />
              )}
            </Box>
            {onSkip && (
              <TextButton textVariant="bodyTitleSmall" color="text" onPress={onSkip}>
                {t("SmartOnboarding.Skip")}
              </TextButton>
            )}
          </HStack>
          <Text variant="heroSmall" textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          {message && (
            <Text color="text-secondary" textAlign="center">
              {message}
            </Text>
          )}
          <Edge at="bottom" />
        </VStack>
        {/* Some of the film can always be seen, but very large texts leave the buttons no room. */}
        <Box flexGrow={1} minHeight={isAccessibleFontScale ? 64 : 200} pointerEvents="none" />
        <VStack
          gap="space-12"
          paddingHorizontal="screen-margin"
          backgroundColor="bg-fill"
          style={{ paddingBottom: bottom + 16 }}
        >
          <Edge at="top" />
          {children}
        </VStack>
      </ScrollView>
    </BaseLayout>
  );
}

/** Lets the film fade out where the texts and the buttons begin. */
function Edge({ at, isInside = false }: { at: "top" | "bottom"; isInside?: boolean }) {
  const { colors } = useTheme();
  const fill = colors["bg-fill"];
  const clear = colord(fill).alpha(0).toRgbString();
  const isFilledAbove = (at === "top") === isInside;
  return (
    <Box
      position="absolute"
      left={0}
      right={0}
      height={EDGE_HEIGHT}
      pointerEvents="none"
      style={{ [at]: isInside ? 0 : -EDGE_HEIGHT }}
    >
      <LinearGradient
        colors={isFilledAbove ? [fill, clear] : [clear, fill]}
        style={StyleSheet.absoluteFill}
      />
    </Box>
  );
}

const EDGE_HEIGHT = 60;

const styles = StyleSheet.create({
  background: { position: "absolute", left: 0, right: 0, top: "20%", bottom: "20%" },
  content: { flexGrow: 1 },
});
