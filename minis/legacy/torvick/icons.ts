import type { IconName } from "@app/minis-legacy-sdk";

export const SELFIE_ICON: IconName = "camera";
export const SELFIE_CAMERA_ICON: IconName = "camera-flash";
export const SELFIE_GALLERY_ICON: IconName = "photo";
export const HOME_ICON: IconName = "photo";
export const AVATAR_ICON: IconName = "face";
export const RESTART_ICON: IconName = "reverse";
