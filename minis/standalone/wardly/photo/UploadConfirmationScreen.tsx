/*
 * Draws the processed photo under the date of its day and, on a press, turns it into an outfit:
 * the picture is uploaded, its address is stored with the outfit, and navigation starts afresh at
 * the calendar. Picture and day come from the image processing state, which is reset once the
 * calendar is shown. The id and the uploaded address last as long as the screen, so a press after
 * a failure goes on from the step that failed.
 */
import { Button, randomUUID, SafeAreaView, Text, useMinisDimensions } from "@app/minis-sdk";
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { BackButton } from "../BackButton";
import { TrimmedOutfitImage } from "../cutout/TrimmedOutfitImage";
import { formatDate } from "../outfits/dates";
import { useOutfits } from "../outfits/OutfitProvider";
import { useAppNavigation } from "../useAppNavigation";
import { useImageProcessing } from "./ImageProcessingProvider";
import { IMAGE_CONTAINER_STYLES } from "./ProcessingUI";
import { useImageUploadService } from "./useImageUploadService";

/** Of the mini's height, texts and buttons take so much. */
const REST = 250;
/**
 * White between the edge of the frame and the picture, which therefore gets 32 points less than
 * the frame both ways.
 */
const MARGIN = 16;

/** Shows what has become of the photo, and keeps it as the day's outfit. */
export function UploadConfirmationScreen() {
  const navigation = useAppNavigation();
  const { width, height } = useMinisDimensions();
  const { processedImage, outfitDate, resetProcessingState } = useImageProcessing();
  const { saveOutfit } = useOutfits();
  const { uploadImageToTovo } = useImageUploadService();
  const [isSaving, setSaving] = useState(false);
  // A ref changes at once, but isSaving shows only in the next render: two quick presses before it
  // would both get past a check of the state.
  const isRunning = useRef(false);
  /** Another try saves the same outfit, and uploads nothing twice. */
  const [id] = useState(randomUUID);
  // Holds the address once the upload has succeeded, so that a failure to store the outfit doesn't
  // cost another upload.
  const imageUrl = useRef<string>(undefined);

  async function save() {
    if (isRunning.current || !processedImage) return;
    isRunning.current = true;
    setSaving(true);
    try {
      // When the upload rejects, nothing is assigned, and the next press uploads again.
      imageUrl.current ??= await uploadImageToTovo(processedImage);
      const { success } = await saveOutfit({ id, date: outfitDate, imageUrl: imageUrl.current });
      // Whoever went back meanwhile finds the outfit in the calendar.
      if (!success || !navigation.isFocused()) return;
      // A reset leaves the calendar as the sole route, so there is no way back to a photo that is
      // already saved.
      navigation.reset({ index: 0, routes: [{ name: "Calendar.Home", params: { isFirstLoad: false } }] });
      resetProcessingState();
    } catch (error) {
      console.log("The outfit isn't saved:", error);
    } finally {
      // This runs after the early return above too, so the button works again when storing fails
      // without an error.
      isRunning.current = false;
      setSaving(false);
    }
  }

  // The frame takes 80% of the width unless that makes it too high. At a ratio of 0.8, say, a
  // width of 400 gives 320 by 400; with a height of 600 only 350 are left, and the frame shrinks
  // to 280 by 350.
  const frameHeight = Math.min((width * 0.8) / IMAGE_CONTAINER_STYLES.aspectRatio, height - REST);
  const frameWidth = frameHeight * IMAGE_CONTAINER_STYLES.aspectRatio;
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <Text
          variant="sectionTitle"
          color="text-fixed-light"
          textAlign="center"
          accessibilityRole="header"
          maxFontSizeMultiplier={1.5}
          style={styles.title}
        >
          {formatDate(outfitDate, { weekday: "long", month: "long", day: "numeric" })}
        </Text>
        <View style={[IMAGE_CONTAINER_STYLES, styles.frame, { width: frameWidth }]}>
          {processedImage && (
            <TrimmedOutfitImage
              uri={processedImage.path}
              width={frameWidth - 2 * MARGIN}
              height={frameHeight - 2 * MARGIN}
            />
          )}
        </View>
        <View style={styles.buttons}>
          <Button size="l" text="Save outfit" loading={isSaving} onPress={save} />
          <Button
            size="l"
            variant="overlay"
            text="Use another photo"
            style={styles.other}
            onPress={() => navigation.goBack()}
          />
        </View>
      </ScrollView>
      <BackButton />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000000" },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: 16 },
  // Beside the way back.
  title: { marginHorizontal: 48, marginBottom: 16 },
  frame: { backgroundColor: "#FFFFFF", justifyContent: "center" },
  // It stands on black.
  other: { borderWidth: 1, borderColor: "rgba(255, 255, 255, 0.4)" },
  buttons: { alignSelf: "stretch", gap: 12 },
});
