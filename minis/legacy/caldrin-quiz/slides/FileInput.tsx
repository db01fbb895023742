import {
  Box,
  IMAGE_PICKER_ERROR_CODE,
  Spinner,
  Text,
  takePhoto,
  useImageUpload,
} from "@app/minis-legacy-sdk";
import { useState } from "react";
import { ThemeButton } from "./ThemeButton";
import { useSlide } from "./useSlide";

/** Takes a photo. Its address is the answer. */
export function FileInput() {
  const { values, answer } = useSlide();
  const { uploadImage } = useImageUpload();
  const [progress, setProgress] = useState<"idle" | "busy" | "failed">("idle");
  async function choose() {
    setProgress("busy");
    try {
      const { path, mime, size } = await takePhoto({ longestSide: 2048 });
      const [image] = await uploadImage([{ uri: path, mimeType: mime, fileSize: size }]);
      if (!image) throw new Error("The photo has no address");
      setProgress("idle");
      answer([image.imageUrl], ["your photo"], true);
    } catch (error) {
      const isCancelled =
        (error as { code?: string }).code === IMAGE_PICKER_ERROR_CODE.PICKER_CANCELLED_ERROR;
      if (!isCancelled) console.error("The photo wasn't sent:", error);
      setProgress(isCancelled ? "idle" : "failed");
    }
  }
  return (
    <Box gap="s">
      <ThemeButton
        text={values.length ? "Take another photo" : "Take a photo"}
        disabled={progress === "busy"}
        onPress={choose}
      />
      {progress === "busy" && <Spinner />}
      {progress === "failed" && (
        <Text textAlign="center" color="text-critical">
          Your photo wasn’t sent. Please try again.
        </Text>
      )}
      {values.length > 0 && <Text textAlign="center">Your photo has been sent.</Text>}
    </Box>
  );
}
