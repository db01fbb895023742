import {
  type CustomBlockRenderer,
  defaultHTMLElementModels,
  domNodeToHTMLString,
  RenderHTML,
  useRendererProps,
} from "@native-html/render";
import { useCallback, useMemo, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { grownInBrowser } from "@/platform/fontScale";
import { Box } from "@/shared/components/box/Box";
import { Spacing } from "@/shared/components/theme/sizes";
import { type TextVariant, useTheme } from "@/shared/components/theme/theme";
import { HtmlViewTable } from "./HtmlViewTable";

export interface HtmlViewProps {
  html: string;
  /** Relative links and pictures are found from there. */
  baseUrl?: string;
  /** Gets the address of a pressed link; without it links lead nowhere. */
  onLinkPressed?: (url: string) => void;
}

const SIDES = Spacing["space-32"];

/** Somebody's HTML as native views in the app's own look. Scripts, frames and forms are left out. */
export function HtmlView({ html, baseUrl, onLinkPressed }: HtmlViewProps) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const { colors, textVariants } = useTheme();
  const source = useMemo(() => ({ html, baseUrl }), [html, baseUrl]);
  const largestWidth = useCallback(
    (contentWidth: number, tag: string) =>
      tag === "img" ? Math.min(contentWidth, window.width - SIDES) : contentWidth,
    [window.width],
  );
  const rendererProps = useMemo(
    () => ({
      // The renderer's own way would open any kind of address.
      a: { onPress: (_: unknown, url: string) => onLinkPressed?.(url) },
      table: { baseUrl, onLinkPressed },
    }),
    [baseUrl, onLinkPressed],
  );

  const styles = useMemo(() => {
    const font = (variant: TextVariant) => {
      const { fontFamily, fontSize, lineHeight } = textVariants[variant];
      const style = { fontSize: fontSize.phone, lineHeight: lineHeight.phone };
      const grown = StyleSheet.flatten(grownInBrowser({ style }).style);
      // The family is of its weight already, and a browser would make it bolder still.
      return { ...grown, fontFamily, fontWeight: "normal" as const };
    };
    const title = { ...font("bodyTitleLarge"), color: colors.text, margin: 0 };
    const heading = { ...title, paddingBottom: Spacing["space-24"] };
    const subheading = { ...title, paddingBottom: Spacing["space-8"] };
    const bold = { fontFamily: textVariants.bodySmallBold.fontFamily, fontWeight: "normal" as const };
    return {
      base: { ...font("bodySmall"), color: colors["text-secondary"] },
      tags: {
        img: { paddingVertical: Spacing["space-8"] },
        a: { color: colors["text-brand"], textDecorationColor: "transparent" },
        h1: heading,
        h2: heading,
        h3: heading,
        h4: subheading,
        h5: subheading,
        h6: subheading,
        p: { ...font("bodySmall"), margin: 0, paddingBottom: Spacing["space-24"] },
        ul: { margin: 0, paddingLeft: Spacing["space-24"], paddingBottom: Spacing["space-24"] },
        li: { margin: 0, paddingBottom: Spacing["space-4"] },
        strong: bold,
        b: bold,
      },
      fonts: [...new Set(Object.values(textVariants).map(({ fontFamily }) => fontFamily))],
    };
  }, [colors, textVariants]);

  return (
    <Box onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <RenderHTML
        source={source}
        contentWidth={width}
        computeEmbeddedMaxWidth={largestWidth}
        customHTMLElementModels={models}
        renderers={renderers}
        renderersProps={rendererProps}
        baseStyle={styles.base}
        tagsStyles={styles.tags}
        systemFonts={styles.fonts}
      />
    </Box>
  );
}

// A table goes to its own view whole.
const models = { table: defaultHTMLElementModels.table.extend({ isOpaque: true }) };

const TableRenderer: CustomBlockRenderer = ({ tnode }) => (
  <HtmlViewTable {...useRendererProps("table")} html={domNodeToHTMLString(tnode.domNode)} />
);
const renderers = { table: TableRenderer };
