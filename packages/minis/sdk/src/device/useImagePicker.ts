import { useRef } from "react";
import { useActions } from "@/core/state/hooks";
import { pickPhoto, takePhoto } from "@/platform/imagePicker";
import {
  type CameraOptions,
  IMAGE_PICKER_ERROR_CODE,
  type Photo,
  type PhotoOptions,
} from "@/platform/imagePicker/types";
import { useMinisParams } from "../host/MinisParamsProvider";
import { useReportInteraction } from "../host/useReportInteraction";
import { Consent, ConsentStatus } from "./consent";
import { useConsentCheck } from "./useConsentCheck";

const { PICKER_CANCELLED_ERROR, LIBRARY_PERMISSION_ERROR, CAMERA_PERMISSION_ERROR } = IMAGE_PICKER_ERROR_CODE;

interface PhotoSource {
  manifestPermission: string;
  missing: string;
  consent: Consent;
  refused: string;
  /** What the names of its reports begin with. */
  interaction: string;
  /** Of the phone's refusal. */
  deniedCode: string;
}

const gallery: PhotoSource = {
  manifestPermission: "GALLERY",
  missing: "The `GALLERY` permission is required in the manifest file to access the gallery.",
  consent: Consent.PhotoLibraryConsent,
  refused: "Camera roll consent not granted",
  interaction: "image_picker",
  deniedCode: LIBRARY_PERMISSION_ERROR,
};

const camera: PhotoSource = {
  manifestPermission: "CAMERA",
  missing: "The `CAMERA` permission is required in the manifest file to access the camera.",
  consent: Consent.CameraConsent,
  refused: "Camera consent not granted",
  interaction: "camera",
  deniedCode: CAMERA_PERMISSION_ERROR,
};

/** What minis do with photos wants them so, unless they say otherwise. */
const usual: PhotoOptions = { crop: "square", longestSide: 2048, withData: true };

/**
 * Lets the shopper choose or take a photo, if the mini's manifest and they themselves allow it. A failure's `code` is
 * one of `IMAGE_PICKER_ERROR_CODE`.
 */
export function useImagePicker() {
  const { permissions } = useMinisParams();
  const checkConsent = useConsentCheck();
  const reportInteraction = useReportInteraction();
  const running = useRef(new Map<PhotoSource, Promise<Photo>>());

  const { send } = useActions(() => ({
    openPicker: (options?: PhotoOptions): Promise<Photo> =>
      send.openOnce(gallery, () => pickPhoto({ ...usual, ...options })),
    openCamera: (options?: CameraOptions): Promise<Photo> =>
      send.openOnce(camera, () => takePhoto({ ...usual, ...options })),

    /** A second press shares the photo of the first. */
    openOnce(source: PhotoSource, open: () => Promise<Photo>) {
      const found = running.current.get(source);
      if (found) return found;
      const photo = send.open(source, open).finally(() => running.current.delete(source));
      running.current.set(source, photo);
      return photo;
    },

    async open(source: PhotoSource, open: () => Promise<Photo>) {
      const { manifestPermission, missing, consent, refused, interaction, deniedCode } = source;
      if (!permissions.includes(manifestPermission)) throw new Error(missing);
      reportInteraction({ interactionType: `${interaction}_open` });
      try {
        if ((await checkConsent({ type: consent })) !== ConsentStatus.Granted) throw new Error(refused);
        const photo = await open();
        reportInteraction({ interactionType: `${interaction}_success` });
        return photo;
      } catch (error) {
        const { code = "" } = error as { code?: string };
        const outcomes: Partial<Record<string, string>> = {
          [PICKER_CANCELLED_ERROR]: "cancel",
          [deniedCode]: "permission_denied",
        };
        reportInteraction({
          interactionType: `${interaction}_error`,
          interactionValue: outcomes[code] ?? "error",
        });
        throw error;
      }
    },
  }));
  const { openPicker, openCamera } = send;
  return { openPicker, openCamera };
}
