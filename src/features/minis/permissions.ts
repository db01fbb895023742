import type { IconName } from "@/shared/components/icons/types";

/** What a mini can ask for of the device while it runs. */
export const ALL_PERMISSIONS = ["CAMERA", "MICROPHONE", "MOTION"] as const;

export const PERMISSION_ICONS = {
  CAMERA: "camera",
  MICROPHONE: "volume-full",
  MOTION: "phone",
} as const satisfies { [permission in (typeof ALL_PERMISSIONS)[number]]: IconName };
