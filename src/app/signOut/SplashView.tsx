import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { CorvaneWordmark, TovoWordmark } from "@/shared/components/icons/logos";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";

const LOGO = { width: 125, height: 50 };

/** What the user sees while they are signed out. */
export function SplashView() {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor="bg-fill">
      <Box
        position="absolute"
        top="50%"
        width="100%"
        alignItems="center"
        style={{ marginTop: -LOGO.height / 2 }}
      >
        <TovoWordmark {...LOGO} color={colors["text-brand"]} />
      </Box>
      <HStack
        position="absolute"
        width="100%"
        alignItems="center"
        justifyContent="center"
        gap="space-8"
        bottom={bottom + 18}
      >
        <Text variant="badge">{t("Onboarding.Splash.PoweredBy")}</Text>
        <CorvaneWordmark color={colors.text} />
      </HStack>
    </Box>
  );
}
