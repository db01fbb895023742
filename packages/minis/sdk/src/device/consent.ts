import type { GuardedDevice } from "@/platform/imagePicker/permissions";
import type { IconName } from "../icons/iconsMap";

/** What a shopper can allow a mini. The phone keeps the answer under these values. */
export const Consent = {
  MiniConsent: "mini_consent",
  CameraConsent: "camera_consent",
  PhotoLibraryConsent: "photo_library_consent",
  MicrophoneConsent: "microphone_consent",
} as const;
export type Consent = (typeof Consent)[keyof typeof Consent];

export const ConsentStatus = {
  Granted: "granted",
  Dismissed: "dismissed",
  /** For minis, before they ask. */
  Idle: "idle",
} as const;
export type ConsentStatus = (typeof ConsentStatus)[keyof typeof ConsentStatus];

/** How a shopper is asked for a device. */
export interface DeviceConsent {
  device: GuardedDevice;
  /** Follows the mini's name. */
  title: string;
  icon: IconName;
  name: string;
  description: string;
  /** What the phone's own question is about. */
  subject: string;
}

export const deviceConsents: { readonly [Kind in Consent]?: DeviceConsent } = {
  [Consent.CameraConsent]: {
    device: "camera",
    title: "would like to access the camera",
    icon: "camera",
    name: "Camera",
    description: "Allow access to your camera to take photos within the Mini",
    subject: "your camera",
  },
  [Consent.PhotoLibraryConsent]: {
    device: "photos",
    title: "would like to access your camera roll",
    icon: "photo",
    name: "Photo Library",
    description: "Allow access to your photo library within the Mini",
    subject: "your camera roll",
  },
  [Consent.MicrophoneConsent]: {
    device: "microphone",
    title: "would like to access the microphone",
    icon: "chat",
    name: "Microphone",
    description: "Allow access to your microphone to record audio within the Mini",
    subject: "your microphone",
  },
};
