// The minis' one door to the phone.

export type { Pixels } from "@/core/lib/decodeThumbhash";
export { type AlertButton, type AlertContent, showAlert } from "@/platform/alert";
export { playImpact as impact } from "@/platform/haptics";
export { mainColorOf, readPixels } from "@/platform/imageColors";
export { copyPhoto, filePart, pickPhoto, pickPhotos, takePhoto } from "@/platform/imagePicker";
export {
  type CameraOptions,
  IMAGE_PICKER_ERROR_CODE,
  type Photo,
  type PhotoOptions,
} from "@/platform/imagePicker/types";
export { randomUUID } from "@/platform/random";
export { LivePage, type LivePageHandle, type LivePageProps } from "@/platform/webPage/LivePage";
export { Consent, ConsentStatus } from "./consent";
export * from "./openURL";
export { PermissionSheet } from "./PermissionSheet";
export * from "./screenshots";
export * from "./share";
export { useConsentCheck } from "./useConsentCheck";
export { useImagePicker } from "./useImagePicker";
export { usePhotoErrorToast } from "./usePhotoErrorToast";
