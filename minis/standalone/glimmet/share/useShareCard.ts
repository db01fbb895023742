/*
 * Turns the card on the screen into a picture with a link and offers that link for sharing. The
 * steps of createLink depend on each other in order: the capture gives a file, the file's size
 * goes along with the upload, and the uploaded image's address goes into the content that yields
 * the link. handleShare lets one such run happen at a time and logs a failure in it, so the user
 * simply stays on the card.
 */
import {
  minisFetch,
  useCaptureRefScreenshot,
  useCreateContentDeprecated,
  useImageUpload,
  useMountedRef,
  useReportInteraction,
  useShare,
} from "@app/minis-sdk";
import { type RefObject, useRef, useState } from "react";
import type { HostInstance } from "react-native";
import { skinTypeTag } from "../analysis/skinTypeTag";

interface Shown {
  skinType: string;
  generalDescription: string;
}

const mimeType = "image/jpeg";

/** Makes a linked picture of a card, and opens the share sheet with its link. */
export function useShareCard(card: RefObject<HostInstance | null>, { skinType, generalDescription }: Shown) {
  const reportInteraction = useReportInteraction();
  const capture = useCaptureRefScreenshot();
  const { uploadImage } = useImageUpload();
  const { createContent } = useCreateContentDeprecated();
  const { share } = useShare();
  const isOpen = useMountedRef();
  // A ref beside the state, because it changes at once: isSharing reaches the handler only with
  // the next render, and two quick presses could both find it false.
  const isRunning = useRef(false);
  const [isSharing, setSharing] = useState(false);

  async function createLink() {
    const uri = await capture(card, { format: "jpg", quality: 0.95 });
    // The capture gives just an address, so the file is read back to learn its size in bytes.
    const { size: fileSize } = await (await minisFetch(uri)).blob();
    const [image] = await uploadImage([{ uri, mimeType, fileSize }]);
    if (!image?.imageUrl) throw new Error("Failed to upload image");
    const { data, errors } = await createContent({
      title: `${skinType} Skin Analysis`,
      imageUrl: image.imageUrl,
      description: generalDescription,
      visibility: ["LINKABLE"],
    });
    if (errors || !data?.shareableUrl) {
      throw new Error(`errors during content creation, ${JSON.stringify(errors)}`);
    }
    return data.shareableUrl;
  }

  async function handleShare() {
    reportInteraction({
      interactionType: "share_card_share_tapped",
      interactionValue: skinTypeTag(skinType),
    });
    // A second press would make a second link.
    if (isRunning.current) return;
    if (!card.current) return console.log("Reference to share card is null");
    isRunning.current = true;
    setSharing(true);
    try {
      const link = await createLink();
      // No sheet opens over the page that somebody has gone on to.
      if (!isOpen.current) return;
      await share({
        message: `I discovered my skin type is ${skinType}! ${generalDescription} Check out the Glimmet Tovo Mini app: ${link}`,
      });
    } catch (error) {
      console.log("Error in share process:", error);
      const { name, message, stack } = error as Error;
      console.log("Error details:", { name, message, stack });
    } finally {
      // Runs after a failure and after the early return above as well; otherwise the ref would
      // stay true and block each later press.
      isRunning.current = false;
      setSharing(false);
    }
  }
  return { isSharing, handleShare };
}
