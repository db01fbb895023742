import { SafeAreaView, useErrorToast } from "@app/minis-sdk";
import { useEffect, useRef } from "react";
import { StyleSheet } from "react-native";
import { BackButton } from "../BackButton";
import { useAppNavigation } from "../useAppNavigation";
import { useImageProcessing } from "./ImageProcessingProvider";
import { ProcessingUI } from "./ProcessingUI";

interface Marks {
  isRunning: boolean;
  /** Of the photo that was begun last. */
  path?: string;
  /** The confirmation lies on top. */
  isHandedOver: boolean;
}

const idle: Marks = { isRunning: false, isHandedOver: false };

/** Shows the photo while its background goes. */
export function ProcessingImageScreen() {
  const navigation = useAppNavigation();
  const { capturedImage, processImage, resetProcessingState } = useImageProcessing();
  const { showErrorToast } = useErrorToast();
  const marks = useRef(idle);

  async function run(path: string) {
    marks.current = { ...idle, isRunning: true, path };
    let isReady = false;
    let fault: string | undefined;
    try {
      isReady = await processImage();
    } catch (error) {
      fault = `Error processing image: ${(error as Error).message}`;
    }
    // Whoever went back meanwhile is at something else.
    if (!navigation.isFocused()) return;
    if (isReady) {
      marks.current = { ...marks.current, isHandedOver: true };
      return navigation.navigate("Calendar.UploadConfirmation");
    }
    if (fault) void showErrorToast({ message: fault });
    marks.current = idle;
    navigation.goBack();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another photo begins anew.
  useEffect(() => {
    if (!capturedImage) {
      navigation.reset({ index: 0, routes: [{ name: "Calendar.Home", params: { isFirstLoad: false } }] });
    } else if (!marks.current.isRunning && marks.current.path !== capturedImage.path) {
      void run(capturedImage.path);
    }
  }, [capturedImage]);

  // Who comes back from the confirmation doesn't want this photo.
  useEffect(
    () =>
      navigation.addListener("focus", () => {
        if (!marks.current.isHandedOver) return;
        marks.current = idle;
        resetProcessingState();
      }),
    [navigation, resetProcessingState],
  );

  return (
    <SafeAreaView style={styles.screen}>
      <ProcessingUI capturedImage={capturedImage} />
      <BackButton />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: "#000000" } });
