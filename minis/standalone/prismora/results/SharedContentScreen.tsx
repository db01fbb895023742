/*
 * Shows a shared result, looked up by its public id, with a button for finding one's own colour.
 * ContentWrapper does the loading and hands back the content, a loading flag and a retry, from
 * which the screen draws nothing, a message or the result. Both ways out pop back to Onboarding.
 * The view is reported on mount, without waiting for the content.
 */
import { ContentWrapper, Image, SafeAreaView, Text, useMinisDimensions } from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { BackButton } from "../BackButton";
import { PillButton } from "../PillButton";
import { Screen } from "../Screen";
import type { Routes } from "../types";
import { useLatestCallback } from "../useLatestCallback";
import { useReportImpression } from "../useReportImpression";

/** Somebody else's result. */
export function SharedContentScreen({
  route: { params },
  navigation,
}: NativeStackScreenProps<Routes, "SharedContent">) {
  const { publicId } = params;
  const size = useMinisDimensions();
  const reportImpression = useReportImpression();
  // The arrow function is new on each render. Wrapped, it keeps one identity, so the effect below
  // runs on mount and not after every render.
  const reportView = useLatestCallback(() =>
    reportImpression({ subjectType: "color_share_link_viewed", subjectId: publicId }),
  );
  useEffect(reportView, [reportView]);

  const start = () => {
    reportImpression({ subjectType: "find_color_button_tapped", subjectId: "find_color_button_tapped" });
    // A second one above this screen would follow the link again.
    navigation.popTo("Onboarding", {});
  };

  return (
    <Screen useSafeArea={false}>
      <ContentWrapper publicId={publicId}>
        {({ content, loading, retry }) => {
          // Tested before the content, so that content which hasn't come yet isn't taken for a
          // missing result.
          if (loading) return null;
          if (!content) {
            return <Missing onTryAgain={retry} onBack={() => navigation.popTo("Onboarding", {})} />;
          }
          // Content without an image still gets its title and button.
          return (
            <View style={size}>
              {content.image && <Image source={{ uri: content.image.url }} style={StyleSheet.absoluteFill} />}
              <SafeAreaView style={styles.content}>
                <View style={styles.band}>
                  <Text variant="headerBold" color="text-fixed-light" textAlign="center">
                    {content.title}
                  </Text>
                </View>
                <View style={styles.button}>
                  <PillButton label="Find your color now" isGlowing onPress={start} />
                </View>
              </SafeAreaView>
            </View>
          );
        }}
      </ContentWrapper>
    </Screen>
  );
}

/**
 * Whether onTryAgain is given chooses the message: with it, the load failed and can be repeated;
 * without it, the result is reported as not found. The way back is there in both cases.
 */
interface MissingProps {
  onTryAgain?: () => void;
  onBack: () => void;
}

const Missing = ({ onTryAgain, onBack }: MissingProps) => (
  <View style={styles.missing}>
    <Text color="text-fixed-light" textAlign="center">
      {onTryAgain ? "This result didn’t load. Check your connection and try again." : "Prismora not found"}
    </Text>
    {onTryAgain && <PillButton label="Try again" onPress={onTryAgain} />}
    <BackButton onPress={onBack} />
  </View>
);

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: "space-between" },
  band: { paddingVertical: 16, paddingHorizontal: 24, backgroundColor: "rgba(0, 0, 0, 0.3)" },
  button: { paddingHorizontal: 24, paddingBottom: 20 },
  missing: { flex: 1, justifyContent: "center", gap: 24, paddingHorizontal: 24 },
});
