/*
 * Renders a merchant's HTML with the platform's view, giving it the theme's text colour, styled
 * table cells and a width taken from the window.
 */
import { HtmlView as PlatformView } from "@app/minis-sdk/html";
import { type ComponentProps, useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { lightTheme } from "./theme";

interface Props extends Partial<ComponentProps<typeof PlatformView>> {
  htmlSource: string;
  /** Leaves room for a margin. */
  withGutter?: boolean;
}

const color = lightTheme.colors["foregrounds-regular"];
const baseStyle = { color };
const td = {
  width: 100,
  borderWidth: 1,
  borderTopWidth: 0.5,
  borderLeftWidth: 0.25,
  borderRightWidth: 0.5,
  borderBottomWidth: 0.5,
  borderColor: "#e3e2e2",
  paddingVertical: 12,
  paddingHorizontal: 3,
  fontSize: 12,
  color,
};

/** A merchant's text with its tables. */
export function HtmlView({ htmlSource, withGutter = false, ...others }: Props) {
  const { width } = useWindowDimensions();
  // A table is at least the window's width less 50, so 340 on a window of 390. The styles are made
  // anew only when that width changes.
  const tagsStyles = useMemo(() => ({ td, table: { minWidth: width - 50 } }), [width]);
  // `others` is spread last, so a caller's `width` or `baseStyle` replaces the one set here.
  return (
    <PlatformView
      html={htmlSource}
      width={withGutter ? width - 15 : width}
      baseStyle={baseStyle}
      tagsStyles={tagsStyles}
      {...others}
    />
  );
}
