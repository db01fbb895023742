import { IconButton, Text, useTheme } from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useLayoutEffect } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { AnalysisResultScreen } from "../results/AnalysisResultScreen";
import type { Routes } from "../types";
import { analysisDate } from "./analysisDate";

type Props = NativeStackScreenProps<Routes, "History.Details">;

export function HistoryDetailsScreen({ route, navigation }: Props) {
  const { date, result, imageUri, savedProducts } = route.params.analysis;
  const { colors, textVariants } = useTheme();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown: true,
      title: "Saved Analysis",
      headerTitleAlign: "center",
      headerShadowVisible: false,
      headerTransparent: false,
      headerStyle: { backgroundColor: colors["bg-fill"] },
      headerTitleStyle: { color: colors.text, fontFamily: textVariants.navigationTitle.fontFamily },
      headerLeft: () => (
        <IconButton
          variant="plain"
          name="arrow-left"
          accessibilityLabel="Go back"
          onPress={() => navigation.goBack()}
        />
      ),
    });
  }, [navigation, colors, textVariants]);
  return (
    <SafeAreaView edges={["left", "right"]} style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.pill}>
        <Text variant="bodySmall" color="text-tertiary" textAlign="center">
          {`Analysis from ${analysisDate(date, { dateStyle: "full", timeStyle: "short" })}`}
        </Text>
      </View>
      <AnalysisResultScreen {...{ result, imageUri, savedProducts }} isFromHistory />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#E2DFEA" },
  pill: {
    marginHorizontal: 16,
    marginVertical: 8,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: "rgba(255, 255, 255, 0.5)",
  },
});
