import { Box, SafeAreaView, Spinner, Text, TryAgain, useTheme } from "@app/minis-legacy-sdk";
import type { ReactNode } from "react";
import { ScrollView } from "react-native";

interface Props {
  /** Undefined until there is an answer. */
  entries: readonly unknown[] | undefined;
  hasFailed: boolean;
  tryAgain: () => void;
  /** Below the heading. */
  headingGap?: number;
  children: ReactNode;
}

/** The heading, and below it the questions or why there are none. */
export function FaqPage({ entries, hasFailed, tryAgain, headingGap, children }: Props) {
  const backgroundColor = useTheme().colors["backgrounds-regular"];
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor }}>
      <ScrollView style={{ flex: 1, backgroundColor }} contentContainerStyle={{ flexGrow: 1 }}>
        <Box paddingHorizontal="gutter" paddingTop="xl">
          <Text
            accessibilityRole="header"
            fontSize={28}
            lineHeight={36}
            style={{ marginTop: 8, marginBottom: headingGap }}
          >
            {entries?.length === 0 ? "No FAQs found" : "FAQs"}
          </Text>
        </Box>
        <Box flexGrow={1} paddingHorizontal="gutter" paddingBottom="xl">
          {hasFailed ? (
            <TryAgain text="The questions didn’t load." onPress={tryAgain} />
          ) : entries ? (
            children
          ) : (
            <Box flex={1} alignItems="center" justifyContent="center">
              <Spinner size="large" />
            </Box>
          )}
        </Box>
      </ScrollView>
    </SafeAreaView>
  );
}
