import { type ReactNode, useEffect, useMemo, useState } from "react";
import { Platform, StyleSheet, type TextLayoutEvent, type TextStyle } from "react-native";
import {
  FadeOut,
  LinearTransition,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withSpring,
  ZoomIn,
} from "react-native-reanimated";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Text } from "@/shared/components/text/Text";
import { useTextVariantStyle } from "@/shared/components/text/useTextVariantStyle";
import { type TextVariant, useTheme } from "@/shared/components/theme/theme";
import { condenseTovoCashAmount } from "./condenseTovoCashAmount";

/** Browsers don't tell how high their letters are. */
const tellsTextLines = Platform.OS !== "web";
const LINE_HEIGHT = Platform.OS === "android" ? 1.5 : 1.15;

interface Props {
  amount: MoneyV2;
  /** Writes long amounts without decimals. */
  condensed?: boolean;
  variant?: TextVariant;
  /** Before the first digit moves, in milliseconds. */
  animationDelay?: number;
  /** Of a digit. Default: as high as the letters. */
  height?: number;
  adjustsFontSizeToFit?: boolean;
  /** Beside each character, in points; a negative one draws them closer. */
  squeeze?: number;
  style?: TextStyle;
}

/** Money whose digits roll into place like the wheels of a counter. */
export function MoneyTicker({
  amount,
  condensed = false,
  variant = "bodyLarge",
  animationDelay = 0,
  height,
  adjustsFontSizeToFit,
  squeeze,
  style,
}: Props) {
  const { colors } = useTheme();
  const look: TextStyle = {
    ...useTextVariantStyle(variant),
    color: colors.text,
    // All digits are equally wide, so that a rolling one moves nothing else.
    fontVariant: ["tabular-nums"],
    ...style,
    lineHeight: undefined,
  };
  const [fontSize, setFontSize] = useState(look.fontSize ?? 0);
  const [isMeasured, setMeasured] = useState(!tellsTextLines);
  const measure = ({ nativeEvent }: TextLayoutEvent) => {
    const [line] = nativeEvent.lines;
    if (!line) return;
    setFontSize((current) => Math.min(current, line.ascender));
    setMeasured(true);
  };
  const cellHeight = height ?? (isMeasured ? fontSize : 0);
  const characterStyle = { ...look, fontSize, lineHeight: fontSize * LINE_HEIGHT, marginHorizontal: squeeze };
  const text = condensed ? condenseTovoCashAmount(amount) : formatMoneyV2(amount);

  return (
    <Box accessible accessibilityRole="text" accessibilityLabel={text}>
      <Box
        flexDirection="row"
        {...accessibilityParams("split text inside box with single accessibilityLabel")}
      >
        {/* As large as the text may be in this place. */}
        <Text
          numberOfLines={1}
          ellipsizeMode="tail"
          adjustsFontSizeToFit={adjustsFontSizeToFit}
          onTextLayout={measure}
          style={[look, styles.measured]}
        >
          {text}
        </Text>
        {cellHeight > 0 &&
          [...text].map((character, index, { length }) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: counted from the right, a longer amount begins with new characters.
            <Character key={index - length} index={index}>
              {/\d/.test(character) ? (
                <Wheel
                  digit={Number(character)}
                  delay={index * 50 + animationDelay + 200}
                  height={cellHeight}
                  style={characterStyle}
                />
              ) : (
                <Cell height={cellHeight} style={characterStyle}>
                  {character}
                </Cell>
              )}
            </Character>
          ))}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  measured: { position: "absolute", left: 0, right: 0, opacity: 0 },
});

const moving = LinearTransition.duration(200);
const leaving = FadeOut.duration(100);

function Character({ index, children }: { index: number; children: ReactNode }) {
  const isStill = useReducedMotion();
  const entering = useMemo(
    () =>
      ZoomIn.springify(200)
        .damping(80)
        .stiffness(200)
        .delay(200 + index * 30),
    [index],
  );
  if (isStill) return children;
  return (
    <ReanimatedBox layout={moving} entering={entering} exiting={leaving}>
      {children}
    </ReanimatedBox>
  );
}

interface CellProps {
  height: number;
  style: TextStyle;
}

const Cell = ({ height, style, children }: CellProps & { children: string }) => (
  <Box flexDirection="row" alignItems="center" height={height}>
    <Text maxFontSizeMultiplier={1} style={style}>
      {children}
    </Text>
  </Box>
);

const DIGITS = ["0", "1", "2", "3", "4", "5", "6", "7", "8", "9"];

interface WheelProps extends CellProps {
  digit: number;
  delay: number;
}

/** Rolls up from zero, and from then on from one digit to the next. */
function Wheel({ digit, delay, height, style }: WheelProps) {
  const isStill = useReducedMotion();
  const position = useSharedValue(isStill ? digit : 0);
  useEffect(() => {
    position.set(isStill ? digit : withDelay(delay, withSpring(digit, { damping: 14 })));
  }, [digit, delay, isStill, position]);
  const rolled = useAnimatedStyle(() => ({ transform: [{ translateY: -position.get() * height }] }));
  return (
    <Box height={height} overflow="hidden">
      <ReanimatedBox style={rolled}>
        {DIGITS.map((each) => (
          <Cell key={each} height={height} style={style}>
            {each}
          </Cell>
        ))}
      </ReanimatedBox>
    </Box>
  );
}
