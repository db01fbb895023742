import {
  Box,
  Button,
  Image,
  type Photo,
  showAlert,
  Text,
  useCaptureRefScreenshot,
  useFalAi,
  useImagePicker,
  useShare,
} from "@app/minis-sdk";
import { useRef, useState } from "react";
import type { HostInstance } from "react-native";
import { GalleryRow, GallerySection } from "./GallerySection";

/** What minis ask of the phone, and the AI that they send its photos to. */
export function DeviceViews() {
  const { openCamera, openPicker } = useImagePicker();
  const { share } = useShare();
  const capture = useCaptureRefScreenshot();
  const fal = useFalAi();
  const card = useRef<HostInstance>(null);
  const [photo, setPhoto] = useState<Photo>();
  const [cutOut, setCutOut] = useState<string>();
  const [state, setState] = useState("Nothing yet");

  /** Tells how it went. */
  const run = (work: () => Promise<string>) => async () => setState(await work().catch(String));
  const show = (open: () => Promise<Photo>) =>
    run(async () => {
      const chosen = await open();
      setPhoto(chosen);
      setCutOut(undefined);
      return `${chosen.width} × ${chosen.height} pixels`;
    });
  const removeBackground = run(async () => {
    const { data } = await fal.subscribe<{ image: { url: string } }>("fal-ai/birefnet/v2", {
      input: { image_url: `data:${photo?.mime};base64,${photo?.data}` },
      pollInterval: 1000,
      onQueueUpdate: ({ status }) => setState(status),
    });
    setCutOut(data.image.url);
    return "Cut out";
  });
  const shareCard = run(async () =>
    (await share({ url: await capture(card, { format: "jpg" }) })) ? "Shared" : "Not shared",
  );
  const ask = () =>
    showAlert({
      title: "Forget the photo?",
      message: "It stays on the phone.",
      buttons: [
        { text: "Cancel", style: "cancel", onPress: () => setState("Kept") },
        { text: "Forget", style: "destructive", onPress: () => setPhoto(undefined) },
      ],
    });

  return (
    <Box backgroundColor="bg-fill" padding="screen-margin">
      <GallerySection name="the phone">
        <GalleryRow>
          <Button variant="secondary" text="Take photo" onPress={show(openCamera)} />
          <Button variant="secondary" text="Choose photo" onPress={show(openPicker)} />
          <Button variant="tertiary" text="Share" onPress={shareCard} />
          <Button variant="tertiary" text="Forget" onPress={ask} />
          <Button variant="tertiary" text="Remove background" disabled={!photo} onPress={removeBackground} />
        </GalleryRow>
        <Box
          ref={card}
          padding="space-16"
          gap="space-8"
          borderRadius="radius-16"
          backgroundColor="bg-fill-tertiary"
        >
          {photo && <Image source={{ uri: cutOut ?? photo.path }} style={{ width: 200, height: 200 }} />}
          <Text variant="bodySmall">{state}</Text>
        </Box>
      </GallerySection>
    </Box>
  );
}
