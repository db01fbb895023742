import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";

/** Points. */
export const FORM_FIELD_HEIGHT = 58;
export const FORM_FIELD_MULTILINE_HEIGHT = 80;
export const FORM_FIELD_BORDER_WIDTH = 0.5;
export const FORM_FIELD_BORDER_RADIUS = "radius-12";
export const FORM_FIELD_BORDER_COLOR = "border-input";
export const FORM_FIELD_FOOTER_SPACING = "space-8";

/** The label comes and goes, and at no text size may the field change its height for it. */
export function useFieldHeight(height = FORM_FIELD_HEIGHT) {
  const padding = 2 * Spacing["space-8"];
  return Math.max(height, useAccessibleSize(height - padding) + padding);
}

export const getFieldBorderWidth = (error: boolean, focused: boolean) =>
  error || focused ? 1.25 : FORM_FIELD_BORDER_WIDTH;

export function getFieldHighlightColor(error: boolean, focused: boolean) {
  if (error) return "border-critical";
  return focused ? "border-input-active" : FORM_FIELD_BORDER_COLOR;
}

export function getFieldLabelColor(error: boolean, focused: boolean) {
  if (error) return "text-critical";
  return focused ? "text" : "text-secondary";
}

/** The colour that a field's decoration is given. */
export type FieldHighlightColor = ReturnType<typeof getFieldHighlightColor>;
