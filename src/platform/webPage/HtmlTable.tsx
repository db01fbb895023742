import { useMemo, useState } from "react";
import { Platform } from "react-native";
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated";
import { useFontScale } from "@/platform/fontScale";
import { LivePage, type PageMessage } from "./LivePage";
import { readTableMessage, type TableLook, tablePage } from "./tablePage";

export interface HtmlTableProps extends TableLook {
  /** The table as it stands in the text. */
  html: string;
  baseUrl?: string;
  onLinkPressed?: (url: string) => void;
}

/** A table of somebody's text, as high as its rows. Its own scripts don't run. */
export function HtmlTable({ onLinkPressed, fontSize, ...table }: HtmlTableProps) {
  const scale = useFontScale();
  // Android's web pages grow with the user's text size by themselves.
  const html = tablePage({ ...table, fontSize: Platform.OS === "android" ? fontSize : fontSize * scale });
  const source = useMemo(() => ({ html }), [html]);
  const [height, setHeight] = useState(0);
  const shownHeight = useDerivedValue(() => withTiming(height), [height]);
  const heightStyle = useAnimatedStyle(() => ({ height: shownHeight.get() }));

  const hear = ({ data }: PageMessage) => {
    const message = readTableMessage(data);
    if (message.height !== undefined) setHeight(message.height);
    if (message.link) onLinkPressed?.(message.link);
  };
  return (
    <Animated.View style={[{ marginVertical: 16 }, heightStyle]}>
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
    </Animated.View>
  );
}
