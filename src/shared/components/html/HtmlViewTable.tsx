import { useMemo, useState } from "react";
import { Platform } from "react-native";
import { useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated";
import { useFontScale } from "@/platform/fontScale";
import { LivePage, type PageMessage } from "@/platform/webPage/LivePage";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useResponsiveProp, useTheme } from "@/shared/components/theme/theme";
import { readTableMessage, tablePage } from "./tablePage";

interface Props {
  /** The table as it stands in the text. */
  html: string;
  baseUrl?: string;
  onLinkPressed?: (url: string) => void;
}

/** A table of a merchant's text, as high as its rows. Its own scripts don't run. */
export function HtmlViewTable({ html, baseUrl, onLinkPressed }: Props) {
  const { colors, textVariants } = useTheme();
  const { fontSize: sizes } = textVariants.bodySmall;
  const size = useResponsiveProp(sizes) ?? sizes.phone;
  const scale = useFontScale();
  // Android's web pages grow with the user's text size by themselves.
  const fontSize = Platform.OS === "android" ? size : size * scale;
  const [height, setHeight] = useState(0);
  const shownHeight = useDerivedValue(() => withTiming(height), [height]);
  const heightStyle = useAnimatedStyle(() => ({ height: shownHeight.get() }));
  const source = useMemo(
    () => ({
      html: tablePage({
        html,
        baseUrl,
        fontSize,
        colors: { text: colors.text, link: colors["text-brand"], background: colors["bg-fill"] },
      }),
    }),
    [html, baseUrl, fontSize, colors],
  );

  const hear = ({ data }: PageMessage) => {
    const message = readTableMessage(data);
    if (message.height !== undefined) setHeight(message.height);
    if (message.link) onLinkPressed?.(message.link);
  };
  return (
    <Box paddingVertical="space-16">
      <ReanimatedBox style={heightStyle}>
        <LivePage
          testID="HtmlViewTable"
          source={source}
          applicationName=""
          origins={["*"]}
          shouldOpen={(url) => url === "about:blank"}
          backgroundColor="transparent"
          scrollEnabled={false}
          isDrawnInSoftware
          onMessage={hear}
        />
      </ReanimatedBox>
    </Box>
  );
}
