import { Image, type Photo, Text } from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { BackButton } from "../BackButton";
import { Loading } from "../deck/Loading";
import { usePaletteContext } from "../PaletteProvider";
import { PillButton } from "../PillButton";
import { getColorContent } from "../palettes/content";
import { Screen } from "../Screen";
import type { Routes } from "../types";
import { useAppNavigation } from "../useAppNavigation";
import { useLatestCallback } from "../useLatestCallback";
import { useFindSeason } from "./useFindSeason";

interface Props {
  photo: Photo;
  onCancel: () => void;
}

/** Waits for a photo's season. Whoever leaves hears no more of it. */
export function Analysis({ photo, onCancel }: Props) {
  const navigation = useAppNavigation();
  const { setBackgroundColor } = usePaletteContext();
  const findSeason = useFindSeason(photo);
  const [result, setResult] = useState<Routes["Results"]>();
  const [fault, setFault] = useState<string>();

  const analyze = useLatestCallback(() => {
    setFault(undefined);
    findSeason().then(setResult, (error: Error) => setFault(error.message));
  });
  useEffect(analyze, [analyze]);

  const showResult = () => {
    if (!result) return;
    // The result is already in its first colour when it comes.
    setBackgroundColor(getColorContent(result.paletteId).colorPalettes[0]?.hex ?? "");
    // Nobody comes back to this screen, and an earlier result makes way.
    navigation.popTo("Results", result);
  };

  if (fault) return <Failure message={fault} photo={photo} onRetry={analyze} onCancel={onCancel} />;
  return (
    <Screen useSafeArea={false}>
      <Loading photo={photo.path} paletteId={result?.paletteId} onComplete={showResult} />
      {/* Loaded ahead: the result comes with its picture, or with the photo itself. */}
      {result && (
        <Image
          source={{ uri: result.image }}
          onError={() => setResult({ ...result, image: photo.path })}
          style={styles.ahead}
        />
      )}
      <BackButton onPress={onCancel} />
    </Screen>
  );
}

interface FailureProps extends Props {
  message: string;
  onRetry: () => void;
}

const Failure = ({ message, photo, onRetry, onCancel }: FailureProps) => (
  <Screen>
    <ScrollView contentContainerStyle={styles.failure} alwaysBounceVertical={false}>
      <Image source={{ uri: photo.path }} style={styles.photo} />
      <Text variant="sectionTitle" color="text-fixed-light" textAlign="center" accessibilityRole="alert">
        {message}
      </Text>
      <View style={styles.buttons}>
        <PillButton label="Try again" isGlowing onPress={onRetry} />
        <PillButton label="Choose another photo" onPress={onCancel} />
      </View>
    </ScrollView>
  </Screen>
);

const styles = StyleSheet.create({
  ahead: { position: "absolute", width: 1, height: 1, opacity: 0 },
  failure: { flexGrow: 1, justifyContent: "center", alignItems: "center", padding: 24, gap: 24 },
  photo: { width: 160, height: 160, borderRadius: 28 },
  buttons: { alignSelf: "stretch", gap: 12 },
});
