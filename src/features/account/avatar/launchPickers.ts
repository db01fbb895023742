/*
 * Opens the photo library or the camera for a portrait and turns every failure into a message, a
 * report or silence, so that callers get a photo or undefined. Errors are sorted by their code,
 * those of the picker and those made here alike. The camera has a permission check before it,
 * which keeps a mark in storage to tell a fresh refusal from an earlier one.
 */
import { t } from "@/core/i18n/translator";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { reportUserImageError, UserImageError } from "@/network/uploads/UserImageError";
import { pickPhoto, takePhoto } from "@/platform/imagePicker";
import { checkPermission, requestPermission } from "@/platform/imagePicker/permissions";
import { IMAGE_PICKER_ERROR_CODE, type Photo, type PhotoOptions } from "@/platform/imagePicker/types";
import { keyValueStore } from "@/platform/keyValueStore";
import { openAppSettings } from "@/platform/location";
import type { useAlert } from "@/shared/components/alert/useAlert";
import type { useToast } from "@/shared/components/toast/useToast";

/**
 * Handed in by the caller, as they come from hooks and the functions here run outside of
 * rendering.
 */
export interface Tellers {
  toast: Pick<ReturnType<typeof useToast>, "showError">;
  showAlert: ReturnType<typeof useAlert>["showAlert"];
}

/**
 * Common to both ways, so that a taken photo has the same form as a chosen one.
 */
const portrait: PhotoOptions = { crop: "circle", longestSide: 700 };

/**
 * Two codes of our own beside the picker's: blocked leads to an alert, denied to silence.
 */
const CAMERA_BLOCKED = "CAMERA_PERMISSION_BLOCKED_ERROR";
const CAMERA_DENIED = "CAMERA_PERMISSION_DENIED_ERROR";
const { cameraPermissionBlocked } = ASYNC_STORAGE_KEYS;

/**
 * Carries a code like the picker's errors do, so one switch can sort both.
 */
class UserImageUploadPermissionError extends UserImageError {
  constructor(readonly code: string) {
    super(`Custom permission check: ${code}`);
  }
}

/** Lets the user choose a portrait. Nothing when there is none; the user knows why. */
export const launchImageLibrary = (tellers: Tellers): Promise<Photo | undefined> =>
  pickPhoto(portrait).catch((error) => tellPickerError(error, tellers));

/** Lets the user take a portrait. Nothing when there is none; the user knows why. */
export async function launchCamera(tellers: Tellers): Promise<Photo | undefined> {
  try {
    await ensureCameraPermission();
    // Without await here a rejection would leave the function past the catch below.
    return await takePhoto({ ...portrait, camera: "front" });
  } catch (error) {
    return tellCameraError(error, tellers);
  }
}

/** Who has just refused the camera knows it. Only at the next try are they told where to allow it. */
async function ensureCameraPermission() {
  const known = await checkPermission("camera");
  // Any other state counts as allowed. The old mark is dropped, so that a later refusal starts
  // again with silence.
  if (known !== "denied" && known !== "blocked") return keyValueStore.removeItem(cameraPermissionBlocked);
  // The mark is there when an earlier request was answered with blocked. Take a user who blocks
  // the camera: the first try stores the mark and ends silently, the second stops here and shows
  // the alert.
  if (await keyValueStore.getItem(cameraPermissionBlocked)) {
    throw new UserImageUploadPermissionError(CAMERA_BLOCKED);
  }
  const answer = await requestPermission("camera");
  // No mark in this case, so the next try asks the system again.
  if (answer === "denied") throw new UserImageUploadPermissionError(CAMERA_DENIED);
  if (answer !== "blocked") return;
  await keyValueStore.setItem(cameraPermissionBlocked, "true");
  // This code is one that tellCameraError passes over, as the user has just given the answer.
  throw new UserImageUploadPermissionError(IMAGE_PICKER_ERROR_CODE.CAMERA_PERMISSION_ERROR);
}

/**
 * Object() wraps null, undefined and plain values, so reading the code of whatever was thrown
 * can't fail.
 */
const codeOf = (error: unknown) => (Object(error) as { code?: unknown }).code;

/**
 * Each branch returns undefined, which makes a rejected pick resolve to no photo.
 */
function tellPickerError(error: unknown, { toast, showAlert }: Tellers) {
  switch (codeOf(error)) {
    case IMAGE_PICKER_ERROR_CODE.PICKER_CANCELLED_ERROR:
      return undefined;
    case IMAGE_PICKER_ERROR_CODE.LIBRARY_PERMISSION_ERROR:
      showPermissionAlert("Photos", showAlert);
      return undefined;
    case IMAGE_PICKER_ERROR_CODE.FAILED_TO_SHOW_PICKER_ANDROID_ERROR:
      toast.showError(t("Account.MainPage.Avatar.AndroidShowPhotosLibraryError"));
      return undefined;
    default:
      // An unknown code is reported as well as told, since nothing else would show what happened.
      reportUserImageError("Error opening photos picker", error);
      toast.showError();
      return undefined;
  }
}

function tellCameraError(error: unknown, { toast, showAlert }: Tellers) {
  switch (codeOf(error)) {
    case IMAGE_PICKER_ERROR_CODE.PICKER_CANCELLED_ERROR:
    // This and the next are refusals given a moment ago, so they end like a cancelled camera.
    case IMAGE_PICKER_ERROR_CODE.CAMERA_PERMISSION_ERROR:
    case CAMERA_DENIED:
      return undefined;
    case CAMERA_BLOCKED:
      showPermissionAlert("Camera", showAlert);
      return undefined;
    case IMAGE_PICKER_ERROR_CODE.FAILED_TO_OPEN_CAMERA_ANDROID_ERROR:
      toast.showError(t("Account.MainPage.Avatar.AndroidOpenCameraError"));
      return undefined;
    default:
      reportUserImageError("Error opening camera", error);
      toast.showError();
      return undefined;
  }
}

function showPermissionAlert(device: "Photos" | "Camera", showAlert: Tellers["showAlert"]) {
  // Builds the key from its parts: Camera and Title give
  // Account.MainPage.Avatar.CameraPermissionTitle. Both devices therefore need all four texts.
  const textOf = (name: string) => t(`Account.MainPage.Avatar.${device}Permission${name}`);
  showAlert({
    title: textOf("Title"),
    message: textOf("Message"),
    cancelText: textOf("Cancel"),
    // Browsers have no such page.
    positiveText: openAppSettings && textOf("Settings"),
    onPositive: () => void openAppSettings?.(),
  });
}
