import {
  type CustomBlockRenderer,
  defaultHTMLElementModels,
  domNodeToHTMLString,
  type MixedStyleDeclaration,
  RenderHTML,
  useRendererProps,
} from "@native-html/render";
import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { fontOfWeight } from "@/core/theme/fontOfWeight";
import type { TextVariantStyle } from "@/core/theme/textVariants";
import { grownInBrowser } from "@/platform/fontScale";
import { cssOf } from "./cssOf";
import { HtmlTable, type HtmlTableProps } from "./HtmlTable";
import type { TableLook } from "./tablePage";

export type HtmlStyle = MixedStyleDeclaration;
export type HtmlStyles = Readonly<Record<string, HtmlStyle>>;

interface HtmlContentProps extends Pick<HtmlTableProps, "html" | "baseUrl"> {
  /** Gets the address of a pressed link; without it links lead nowhere. */
  onLinkPressed?: (url: string) => void;
  /** In points. */
  width: number;
  /** The width of the largest picture; default: that of the content. */
  maxPictureWidth?: number;
  baseStyle: HtmlStyle;
  /** By the names of tags. */
  tagsStyles: HtmlStyles;
  /** Tables are pages of their own. */
  table: Omit<TableLook, "css">;
}

/** A text variant for HTML. */
export function htmlFont({ fontFamily, fontSize, lineHeight }: TextVariantStyle) {
  const style = { fontSize: fontSize.phone, lineHeight: lineHeight.phone };
  const grown = StyleSheet.flatten(grownInBrowser({ style }).style);
  // The family is of its weight already, and a browser would make it bolder still.
  return { ...grown, fontFamily, fontWeight: "normal" } as const;
}

const fonts = [...new Set(Object.values(fontOfWeight))];
const bold = { fontFamily: fontOfWeight.bold, fontWeight: "normal" } as const;
/** The renderer's own sizes, on lines as high as they need: those of the text around are too low for a long heading. */
const headingFont = (fontSize: number, lineHeight: number) => ({
  ...StyleSheet.flatten(grownInBrowser({ style: { fontSize, lineHeight } }).style),
  ...bold,
});
const boldTags = {
  ...{ strong: bold, b: bold, h4: bold, h5: bold, h6: bold },
  h1: headingFont(28, 34),
  h2: headingFont(21, 28),
  h3: headingFont(16.4, 24),
};
const TABLE_TAGS = ["table", "tr", "th", "td"];

/** Somebody's HTML as native views. Scripts, frames and forms are left out. */
export function HtmlContent({
  html,
  baseUrl,
  onLinkPressed,
  width,
  maxPictureWidth = width,
  baseStyle,
  tagsStyles,
  table,
}: HtmlContentProps) {
  const source = useMemo(() => ({ html, baseUrl }), [html, baseUrl]);
  const styles = useMemo(() => ({ ...boldTags, ...tagsStyles }), [tagsStyles]);
  const rendererProps = useMemo(() => {
    const css = TABLE_TAGS.map((tag) => {
      const { fontSize, ...look } = tagsStyles[tag] ?? {};
      // As a share of the table's own, which grows with the user's text size.
      const size = typeof fontSize === "number" ? `font-size: ${fontSize / table.fontSize}rem;` : "";
      return `${tag} { ${cssOf(look)} ${size} }`;
    }).join("\n");
    return {
      // The renderer's own way would open any kind of address.
      a: { onPress: (_: unknown, url: string) => onLinkPressed?.(url) },
      img: { enableExperimentalPercentWidth: true },
      table: { ...table, css, baseUrl, onLinkPressed },
    };
  }, [table, tagsStyles, baseUrl, onLinkPressed]);
  return (
    <RenderHTML
      source={source}
      contentWidth={width}
      computeEmbeddedMaxWidth={(contentWidth, tag) =>
        tag === "img" ? Math.min(contentWidth, maxPictureWidth) : contentWidth
      }
      customHTMLElementModels={models}
      renderers={renderers}
      renderersProps={rendererProps}
      baseStyle={baseStyle}
      tagsStyles={styles}
      systemFonts={fonts}
    />
  );
}

// A table goes to its own view whole.
const models = { table: defaultHTMLElementModels.table.extend({ isOpaque: true }) };

const TableRenderer: CustomBlockRenderer = ({ tnode }) => (
  <HtmlTable
    {...(useRendererProps("table") as Omit<HtmlTableProps, "html">)}
    html={domNodeToHTMLString(tnode.domNode)}
  />
);
const renderers = { table: TableRenderer };
