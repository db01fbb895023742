/*
 * Runs one sharing pass: snapshot, upload, content creation, share sheet, and back to rest. Three
 * shared values move the picture and the controls, while isSharing tells the screen what to draw.
 * A symbol in a ref marks the current pass. Cancelling doesn't stop requests under way; it clears
 * the mark, and the old pass then finds that it is no longer current.
 */
import {
  filePart,
  useCaptureRefScreenshot,
  useCreateContentDeprecated,
  useImageUpload,
} from "@app/minis-sdk";
import { type RefObject, useEffect, useRef, useState } from "react";
import type { HostInstance } from "react-native";
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import type { Palette } from "../palettes/types";
import { useReportImpression } from "../useReportImpression";
import { wait } from "../wait";
import { useShare } from "./useShare";

const easing = Easing.bezier(0.4, 0, 0.2, 1);
const MOVE = 400;
const RETURN_OF_CONTROLS = 550;
const UPLOAD_DELAY = 500;

/** Distances are shares of the mini's height. */
const AT_REST = { scale: 1, shift: 0, controls: 0.7 };
/**
 * The shift is scaled too, since scale stands first in the transform. At a height of 800, a
 * picture that fills it becomes 360 high and moves up by 0.55 × 800 × 0.45 = 198, so it spans
 * about 22 to 382.
 */
const WHILE_SHARING = { scale: 0.45, shift: -0.55, controls: 0.85 };

const mimeType = "image/jpeg";

/** Makes a link to the result's picture and opens the phone's share sheet with it. */
export function useSharing(
  { title }: Pick<Palette, "title">,
  picture: RefObject<HostInstance | null>,
  height: number,
) {
  const reportImpression = useReportImpression();
  const capture = useCaptureRefScreenshot();
  const { uploadImage } = useImageUpload();
  const { createContent } = useCreateContentDeprecated();
  const { sharePaletteSeason } = useShare();
  const [isSharing, setSharing] = useState(false);
  /** What was cancelled, or left behind, opens no sheet any more. */
  const running = useRef<symbol>(undefined);
  useEffect(
    () => () => {
      running.current = undefined;
    },
    [],
  );

  const scale = useSharedValue(AT_REST.scale);
  const shift = useSharedValue(AT_REST.shift);
  const controls = useSharedValue(AT_REST.controls);
  const pictureStyle = useAnimatedStyle(() => ({
    transform: [{ scale: scale.value }, { translateY: shift.value * height }],
  }));
  const controlsStyle = useAnimatedStyle(() => ({ top: controls.value * height }));

  function move(aim: typeof AT_REST, controlsDuration: number) {
    scale.value = withTiming(aim.scale, { duration: MOVE, easing });
    shift.value = withTiming(aim.shift, { duration: MOVE, easing });
    controls.value = withTiming(aim.controls, { duration: controlsDuration, easing });
  }

  // Serves cancelling, failure and the closing of the share sheet alike. Clearing the mark is what
  // lets the next tap through.
  function restore() {
    running.current = undefined;
    setSharing(false);
    move(AT_REST, RETURN_OF_CONTROLS);
  }

  async function createLink() {
    // Taken before the move begins, while the picture is still at full size.
    const uri = await capture(picture, { format: "jpg", quality: 0.9, scale: 2 });
    move(WHILE_SHARING, MOVE);
    // 100 ms longer than the move, so the upload starts after the animation has ended.
    await wait(UPLOAD_DELAY);
    const { size: fileSize } = await filePart({ path: uri, mime: mimeType });
    if (!fileSize) throw new Error("snapshot is incorrect");
    const [uploaded] = await uploadImage([{ uri, mimeType, fileSize }]);
    if (!uploaded?.imageUrl) throw new Error("Something went wrong with the upload");
    const { data, errors } = await createContent({
      title,
      imageUrl: uploaded.imageUrl,
      visibility: ["LINKABLE"],
    });
    if (!data?.shareableUrl) {
      throw new Error(`errors during content creation, ${errors?.map(({ message }) => message).join(", ")}`);
    }
    return data.shareableUrl;
  }

  async function handlePressShare() {
    // The ref changes at once, whereas isSharing waits for a render, so a quick second tap is
    // stopped here.
    if (running.current) return;
    // Each symbol is unique, so a cancelled pass can't be mistaken for a later one.
    const pass = Symbol("pass");
    running.current = pass;
    reportImpression({ subjectType: "share_button_tapped", subjectId: "share_button_tapped" });
    setSharing(true);
    try {
      const link = await createLink();
      if (running.current === pass) sharePaletteSeason({ title, link, onClose: restore });
    } catch (error) {
      console.log("Error creating or sharing content:", error);
      // A pass that is no longer current must not restore, or it would end the one that replaced
      // it.
      if (running.current === pass) restore();
    }
  }

  return { isSharing, handlePressShare, cancelSharing: restore, pictureStyle, controlsStyle };
}
