import { requestPermission } from "./permissions";
import { IMAGE_PICKER_ERROR_CODE, ImagePickerError } from "./types";

/** Fails when the owner of the phone keeps its camera or photos from the app. */
export async function ensurePermission(device: "camera" | "photos") {
  const permission = await requestPermission(device);
  if (permission === "unavailable") throw new Error(`This device has no ${device}`);
  if (permission === "granted" || permission === "limited") return;
  const { CAMERA_PERMISSION_ERROR, LIBRARY_PERMISSION_ERROR } = IMAGE_PICKER_ERROR_CODE;
  throw device === "camera"
    ? new ImagePickerError(CAMERA_PERMISSION_ERROR, "User did not grant camera permission")
    : new ImagePickerError(LIBRARY_PERMISSION_ERROR, "User did not grant library permission");
}
