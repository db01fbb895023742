import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import type { FieldHighlightColor } from "./fieldLook";

/** "box" is the start of the field's frame, "text" the start of the line with the text. */
type LeadingPlace = "box" | "text";

export interface LeadingComponent {
  align: LeadingPlace;
  generate: (highlightColor: FieldHighlightColor) => ReactNode;
  /** Also shown beside a text that has been entered. */
  onlyShowWhenFocused?: boolean;
}

interface Field {
  from: LeadingComponent | undefined;
  highlightColor: FieldHighlightColor;
  focused: boolean;
  value: string | undefined;
}

/** Draws a field's leading component at the place that it is meant for, and nothing at the other. */
export const textFieldLeadingComponent =
  ({ from, highlightColor, focused, value }: Field) =>
  ({ at }: { at: LeadingPlace }) => {
    if (from?.align !== at || (from.onlyShowWhenFocused && !focused && !value)) return undefined;
    return (
      <Box height="100%" flexDirection="row" alignItems="center" flexShrink={1}>
        {from.generate(highlightColor)}
      </Box>
    );
  };
