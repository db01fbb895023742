/** How picking or taking a photo ended without one. */
export const IMAGE_PICKER_ERROR_CODE = {
  LIBRARY_PERMISSION_ERROR: "E_NO_LIBRARY_PERMISSION",
  CAMERA_PERMISSION_ERROR: "E_NO_CAMERA_PERMISSION",
  PICKER_CANCELLED_ERROR: "E_PICKER_CANCELLED",
  FAILED_TO_SHOW_PICKER_ANDROID_ERROR: "E_FAILED_TO_SHOW_PICKER",
  FAILED_TO_OPEN_CAMERA_ANDROID_ERROR: "E_FAILED_TO_OPEN_CAMERA",
} as const;

export type ImagePickerErrorCode = (typeof IMAGE_PICKER_ERROR_CODE)[keyof typeof IMAGE_PICKER_ERROR_CODE];

export class ImagePickerError extends Error {
  override name = "ImagePickerError";

  constructor(
    readonly code: ImagePickerErrorCode,
    message: string,
    cause?: unknown,
  ) {
    super(message, { cause });
  }
}

export const cancelled = () =>
  new ImagePickerError(IMAGE_PICKER_ERROR_CODE.PICKER_CANCELLED_ERROR, "User cancelled image selection");

/** Always a JPEG. */
export interface Photo {
  /** Its address, for image views and `filePart`. */
  path: string;
  mime: string;
  /** In bytes. */
  size: number;
  /** In pixels. */
  width: number;
  height: number;
  /** In Base64, where it was asked for. */
  data?: string;
}

export interface PhotoOptions {
  /**
   * The user chooses a square of the photo, on some phones under a round frame. Where they can't choose, as of several
   * photos, it is the middle.
   */
  crop?: "square" | "circle";
  /** In pixels. Smaller photos are not enlarged. */
  longestSide?: number;
  /** Also gives the photo in Base64. */
  withData?: boolean;
}

export interface CameraOptions extends PhotoOptions {
  /** The one in front shows the user. */
  camera?: "front" | "back";
}
