import { Spacing } from "@/shared/components/theme/sizes";

/** Every underlay's distance from the edges of its card. */
export const strip = {
  paddingHorizontal: Spacing["card-padding"],
  paddingBottom: Spacing["card-padding"],
} as const;
