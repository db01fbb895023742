import { Box, Button, Icon, SafeAreaView, Text, useTheme } from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { ScrollView } from "react-native";
import type { Screens } from "./App";

export function HomeScreen({ navigation }: NativeStackScreenProps<Screens, "GettingStarted.Home">) {
  const { colors } = useTheme();
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: colors["backgrounds-regular"] }}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: "center" }}>
        <Box padding="gutter" alignItems="center">
          <Box
            padding="m"
            marginBottom="m"
            borderRadius="radius-28"
            backgroundColor="bg-fill-brand-secondary"
          >
            <Icon name="sparkle-single" size="xxl" color="text-brand" />
          </Box>
          <Text variant="heroBold" maxFontSizeMultiplier={1.3} textAlign="center" marginBottom="s">
            Your first Tovo Mini
          </Text>
          <Text variant="subtitle" textAlign="center" marginBottom="m">
            It runs inside the app, and can use what the phone and the app offer.
          </Text>
          <Button
            text="See native features"
            size="l"
            onPress={() => navigation.navigate("GettingStarted.NativeFeatures")}
          />
        </Box>
      </ScrollView>
    </SafeAreaView>
  );
}
