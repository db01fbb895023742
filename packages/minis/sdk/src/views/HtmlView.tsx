import { useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { HtmlContent, type HtmlStyle, type HtmlStyles, htmlFont } from "@/platform/webPage/HtmlContent";
import { openURL } from "../device/openURL";
import { useTheme } from "../theme/theme";

interface HtmlViewProps {
  html: string;
  /** Of the content, in points. Default: that of the window. */
  width?: number;
  /** What the text differs in from "bodyLarge". */
  baseStyle?: HtmlStyle;
  /** By the names of tags. */
  tagsStyles?: HtmlStyles;
  /** Gets the address of a pressed link. Without it, web pages open in the browser. */
  onLinkPressed?: (url: string) => void;
}

const openPage = (url: string) => {
  if (/^https?:/i.test(url)) void openURL(url);
};
const none: HtmlStyles = {};

/** Somebody's HTML as native views, with its tables. It has a door of its own: few minis draw any. */
export function HtmlView({
  html,
  width,
  baseStyle,
  tagsStyles = none,
  onLinkPressed = openPage,
}: HtmlViewProps) {
  const window = useWindowDimensions();
  const { colors, textVariants } = useTheme();
  const style = useMemo(
    () => ({ ...htmlFont(textVariants.bodyLarge), color: colors.text, ...baseStyle }),
    [colors, textVariants, baseStyle],
  );
  const styles = useMemo(() => ({ a: { color: colors["text-brand"] }, ...tagsStyles }), [colors, tagsStyles]);
  const table = useMemo(
    () => ({
      fontSize: textVariants.bodySmall.fontSize.phone,
      colors: { text: String(style.color), link: colors["text-brand"], background: colors["bg-fill"] },
    }),
    [colors, textVariants, style],
  );
  return (
    <HtmlContent
      html={html}
      width={width ?? window.width}
      baseStyle={style}
      tagsStyles={styles}
      table={table}
      onLinkPressed={onLinkPressed}
    />
  );
}
