/*
 * Shows the user's gift as a QR code to hold up at the checkout, in light colours on black. The
 * state comes from useGiftCode: its loading flag, failure and code each switch on a part of their
 * own below the heading, and the failure's button calls tryAgain. Logo and heading stay in every
 * state.
 */
import { TOVO } from "@app/minis-platform/partners";
import { Box, Button, ImageBox, SafeAreaView, Spinner, Text, useTheme } from "@app/minis-sdk";
import { QrCode } from "@app/minis-sdk/qr-code";
import { StatusBar } from "react-native";
import { useGiftCode } from "./useGiftCode";

/**
 * Built once outside the component, so that renders pass on the same source object.
 */
const logo = { uri: `${TOVO.server}/cdn/lumverra-wordmark` };

export function HomeScreen() {
  const { colors } = useTheme();
  const { isLoading, code, failure, tryAgain } = useGiftCode();
  return (
    <SafeAreaView style={{ flex: 1, justifyContent: "center", backgroundColor: colors["opaque-black"] }}>
      <StatusBar barStyle="light-content" />
      <Box flex={1} gap="l" alignItems="center" marginHorizontal="l" marginTop="xl">
        <ImageBox
          source={logo}
          resizeMode="contain"
          width="100%"
          height={48}
          marginTop="xl"
          marginBottom="s"
          accessibilityLabel="Lumverra"
        />
        <Text variant="sectionTitle" color="opaque-white" textAlign="center" marginHorizontal="l">
          Show this at Checkout to claim your gift
        </Text>
        {isLoading && <Spinner light dark />}
        {failure && (
          <>
            <Text color="opaque-white" textAlign="center">
              {failure}
            </Text>
            <Button variant="primary-subdued" text="Try again" onPress={tryAgain} />
          </>
        )}
        {code && <QrCode value={code} size={240} accessibilityLabel="The code of your gift" />}
      </Box>
    </SafeAreaView>
  );
}
