import { type Photo, Text, useImagePicker, usePhotoErrorToast } from "@app/minis-sdk";
import { ScrollView, StyleSheet, View } from "react-native";
import { BackButton } from "../BackButton";
import { PillButton } from "../PillButton";
import { Screen } from "../Screen";
import { useAppNavigation } from "../useAppNavigation";
import { Portrait } from "./Portrait";

interface Props {
  onChoose: (photo: Photo) => void;
}

const options = { crop: "square", longestSide: 2048, withData: false } as const;

export function PhotoChoice({ onChoose }: Props) {
  const navigation = useAppNavigation();
  const { openCamera, openPicker } = useImagePicker();
  const showPhotoError = usePhotoErrorToast();

  async function choose(open: () => Promise<Photo>) {
    try {
      onChoose(await open());
    } catch (error) {
      showPhotoError(error);
    }
  }

  return (
    <Screen>
      <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <View style={styles.explanation}>
          <Portrait />
          <Text
            variant="headerBold"
            color="text-fixed-light"
            textAlign="center"
            accessibilityRole="header"
            maxFontSizeMultiplier={1.5}
          >
            Show your true colors
          </Text>
          <Text variant="bodyLarge" color="text-fixed-light-secondary" textAlign="center">
            Face a window, look straight ahead, and leave filters and sunglasses aside.
          </Text>
        </View>
        <View style={styles.buttons}>
          <PillButton
            label="Take a selfie"
            isGlowing
            onPress={() => choose(() => openCamera({ ...options, camera: "front" }))}
          />
          <PillButton label="Choose a photo" onPress={() => choose(() => openPicker(options))} />
        </View>
      </ScrollView>
      <BackButton onPress={navigation.goBack} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 24, paddingTop: 48, paddingBottom: 24, gap: 24 },
  explanation: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 12 },
  buttons: { gap: 12 },
});
