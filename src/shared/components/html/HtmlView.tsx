import { useMemo, useState } from "react";
import { useWindowDimensions } from "react-native";
import { HtmlContent, htmlFont } from "@/platform/webPage/HtmlContent";
import { Box } from "@/shared/components/box/Box";
import { Spacing } from "@/shared/components/theme/sizes";
import { useResponsiveProp, useTheme } from "@/shared/components/theme/theme";

export interface HtmlViewProps {
  html: string;
  /** Relative links and pictures are found from there. */
  baseUrl?: string;
  /** Gets the address of a pressed link; without it links lead nowhere. */
  onLinkPressed?: (url: string) => void;
}

const SIDES = Spacing["space-32"];

/** Somebody's HTML as native views in the app's own look. Scripts, frames and forms are left out. */
export function HtmlView(content: HtmlViewProps) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const { colors, textVariants } = useTheme();
  const { fontSize: sizes } = textVariants.bodySmall;
  const tableFontSize = useResponsiveProp(sizes) ?? sizes.phone;

  const styles = useMemo(() => {
    const title = { ...htmlFont(textVariants.bodyTitleLarge), color: colors.text, margin: 0 };
    const heading = { ...title, paddingBottom: Spacing["space-24"] };
    const subheading = { ...title, paddingBottom: Spacing["space-8"] };
    const text = htmlFont(textVariants.bodySmall);
    return {
      base: { ...text, color: colors["text-secondary"] },
      tags: {
        img: { paddingVertical: Spacing["space-8"] },
        a: { color: colors["text-brand"], textDecorationColor: "transparent" },
        h1: heading,
        h2: heading,
        h3: heading,
        h4: subheading,
        h5: subheading,
        h6: subheading,
        p: { ...text, margin: 0, paddingBottom: Spacing["space-24"] },
        ul: { margin: 0, paddingLeft: Spacing["space-24"], paddingBottom: Spacing["space-24"] },
        li: { margin: 0, paddingBottom: Spacing["space-4"] },
      },
    };
  }, [colors, textVariants]);
  const table = useMemo(
    () => ({
      fontSize: tableFontSize,
      colors: { text: colors.text, link: colors["text-brand"], background: colors["bg-fill"] },
    }),
    [tableFontSize, colors],
  );

  return (
    <Box onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <HtmlContent
        {...content}
        width={width}
        maxPictureWidth={window.width - SIDES}
        baseStyle={styles.base}
        tagsStyles={styles.tags}
        table={table}
      />
    </Box>
  );
}
