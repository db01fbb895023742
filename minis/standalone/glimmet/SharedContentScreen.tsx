import { ContentWrapper, Image, Spinner, Text, useSafeAreaInsets } from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { ScrollView, StyleSheet, View } from "react-native";
import { looks } from "./look";
import { PillButton } from "./PillButton";
import { ScreenHeader } from "./ScreenHeader";
import type { Routes } from "./types";

type Props = NativeStackScreenProps<Routes, "SharedContent">;

/** A result card that somebody has shared. */
export function SharedContentScreen({ route, navigation }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={looks.page}>
      <ScreenHeader title="Shared with you" />
      <ContentWrapper publicId={route.params.publicId}>
        {({ content, loading }) =>
          loading ? (
            <View style={looks.center}>
              <Spinner size="large" />
            </View>
          ) : (
            <ScrollView
              style={styles.page}
              contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
            >
              {content?.image ? (
                <Image
                  source={{ uri: content.image.url }}
                  resizeMode="contain"
                  accessible
                  accessibilityLabel={[content.title, content.description].filter(Boolean).join(". ")}
                  style={[styles.picture, { aspectRatio: ratioOf(content.image) }]}
                />
              ) : (
                <Text textAlign="center" style={looks.soft}>
                  This card can't be shown. It may have been taken back, or the connection is gone.
                </Text>
              )}
              <PillButton
                variant="black"
                text="Find out about your skin"
                onPress={() => navigation.popTo("Home")}
              />
            </ScrollView>
          )
        }
      </ContentWrapper>
    </View>
  );
}

const ratioOf = ({ width, height }: { width: number | null; height: number | null }) =>
  width && height ? width / height : 0.6;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: "center", gap: 24, padding: 24 },
  picture: { width: "100%", maxWidth: 600, alignSelf: "center", borderRadius: 24 },
});
