import { Platform } from "react-native";

const isBrowser = Platform.OS === "web";

/** Spread onto a view: hides it and all inside it from screen readers, or makes it important again. */
export function hideFromAccessibility(isHidden: boolean) {
  if (!isHidden) {
    return {
      accessibilityElementsHidden: false,
      importantForAccessibility: "yes",
      ...(isBrowser && { "aria-hidden": false }),
    } as const;
  }
  return {
    accessibilityElementsHidden: true,
    importantForAccessibility: "no-hide-descendants",
    accessibilityLabelledBy: "",
    accessibilityLabel: "",
    ...(isBrowser && { "aria-hidden": true }),
  } as const;
}

/** Spread onto an SVG without words. Phones pass over it; browsers would call it an image, and say nothing more. */
export const silentDrawing = isBrowser && ({ "aria-hidden": true } as const);

const reasons = [
  "title over accessible field",
  "sample data on the screen",
  "white space field",
  "decorative element",
  "split text inside box with single accessibilityLabel",
  "interaction conflicts with text-to-speech",
] as const;

type HidingReason = (typeof reasons)[number];

/** Spread onto a view that screen readers pass over. The reason is there for whoever reads the code. */
export function accessibilityParams(reason: HidingReason) {
  if (!reasons.includes(reason)) return undefined;
  return {
    accessible: false,
    importantForAccessibility: "no-hide-descendants",
    ...(isBrowser && { "aria-hidden": true }),
  } as const;
}
