import { StyleSheet, useWindowDimensions } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { Header } from "@/shared/components/header/Header";
import { useScrollInHeader } from "@/shared/components/header/useScrollInHeader";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { FocusAwareStatusBar } from "@/shared/components/theme/FocusAwareStatusBar";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import { CoinStack } from "../claim-sheets/CoinStack";
import type { CollectingStatus } from "../claim-sheets/collectCampaign";
import { CollectTovoCashButton } from "./CollectTovoCashButton";

interface Props {
  amount?: string;
  collectionStatus: CollectingStatus;
  onCollectPress: () => void;
  /** For who has no account yet that the cash could be kept in. */
  onSignInPress?: () => void;
  isSigningIn: boolean;
  onStartShopping: () => void;
  onClose: () => void;
}

const GROUND = ["#F7F6F0", "#F4F2EC", "#F2F0EB"];

/** A voucher, with the button that collects its cash. Its ground is light in both themes. */
export const TovoCashCollectView = (props: Props) => (
  <AppThemeProvider>
    <FocusAwareStatusBar animated barStyle="dark-content" />
    <Voucher {...props} />
  </AppThemeProvider>
);

function Voucher({
  amount,
  collectionStatus,
  onCollectPress,
  onSignInPress,
  isSigningIn,
  onStartShopping,
  onClose,
}: Props) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const { contentOffset, animatedOnScroll } = useScrollInHeader();
  const minHeight = useAccessibleSize(44);
  const isCollected = collectionStatus === "collected";
  const reason = isCollected ? "Collected" : onSignInPress ? "SignIn" : "";
  return (
    <LinearGradient colors={GROUND} style={styles.screen}>
      <Box position="absolute" top={0} left={0} right={0} zIndex={1} pointerEvents="box-none">
        <Header
          modal
          offset={contentOffset}
          right={[{ icon: "cross", accessibilityLabel: t("Modals.CloseButtonA11yLabel"), onPress: onClose }]}
        />
      </Box>
      <Animated.ScrollView
        onScroll={animatedOnScroll}
        scrollEventThrottle={16}
        contentContainerStyle={[styles.content, { paddingTop: top + 56, paddingBottom: bottom + 24 }]}
      >
        <Box alignItems="center" justifyContent="center" height={Math.min(width, height * 0.4)}>
          <CoinStack size={Math.min(width, height * 0.4) * 0.5} />
        </Box>
        <VStack
          gap="space-12"
          alignItems="center"
          paddingHorizontal="space-32"
          accessibilityLiveRegion="polite"
        >
          <Text variant="heroNormal" textAlign="center" accessibilityRole="header">
            {t(`TovoCash.Collect.Title${reason}`)}
          </Text>
          <Text color="text-secondary" textAlign="center" marginBottom="space-16">
            {t(`TovoCash.Collect.Body${reason}`)}
          </Text>
          {onSignInPress ? (
            <Button text={t("TovoCash.Collect.SignIn")} loading={isSigningIn} onPress={onSignInPress} />
          ) : (
            <CollectTovoCashButton
              amount={amount}
              collectionStatus={collectionStatus}
              onCollectPress={onCollectPress}
            />
          )}
          {/* Its room is there before, so that nothing moves under the finger that collects. */}
          <Box minHeight={minHeight}>
            {isCollected && (
              <Button
                variant="borderless"
                text={t("TovoCash.Collect.StartShopping")}
                onPress={onStartShopping}
              />
            )}
          </Box>
        </VStack>
      </Animated.ScrollView>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, justifyContent: "center", width: "100%", maxWidth: 560, alignSelf: "center" },
});
