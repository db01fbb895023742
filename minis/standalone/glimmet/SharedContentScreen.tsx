import {
  Button,
  type Content,
  ContentWrapper,
  Image,
  Spinner,
  Text,
  useSafeAreaInsets,
} from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { looks, MAX_WIDTH } from "./look";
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
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <ContentWrapper publicId={route.params.publicId}>
          {({ content, loading, retry }) =>
            content?.image ? (
              <SharedCard content={content} image={content.image} />
            ) : loading ? (
              <Spinner size="large" />
            ) : retry ? (
              <View style={looks.center}>
                <Text textAlign="center" style={looks.soft}>
                  The card didn't load.
                </Text>
                <Button variant="secondary" text="Try again" onPress={retry} />
              </View>
            ) : (
              <Text textAlign="center" style={looks.soft}>
                This card is no longer there.
              </Text>
            )
          }
        </ContentWrapper>
      </ScrollView>
      <PillButton
        variant="black"
        text="Find out about your skin"
        onPress={() => navigation.popTo("Home")}
        style={[styles.button, { marginBottom: 24 + bottom }]}
      />
    </View>
  );
}

interface CardProps {
  content: Content;
  image: NonNullable<Content["image"]>;
}

function SharedCard({ content: { title, description }, image }: CardProps) {
  // The server doesn't know the size of each picture.
  const [size, setSize] = useState({ width: image.width || 3, height: image.height || 5 });
  return (
    <Image
      source={{ uri: image.url }}
      onLoad={setSize}
      accessible
      accessibilityLabel={[title, description].filter(Boolean).join(". ")}
      style={[styles.picture, { aspectRatio: size.width / size.height }]}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: "center", padding: 24 },
  picture: { width: "100%", maxWidth: MAX_WIDTH, alignSelf: "center", borderRadius: 24 },
  button: { alignSelf: "center", marginHorizontal: 24 },
});
