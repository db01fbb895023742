import { Text } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Circle, Path, Svg } from "react-native-svg";

interface Drawing {
  word: string;
  color: string;
  sign: ReactNode;
  scale: number;
  marginVertical?: number;
}

const DROP = "M30 5 C30 5 11 27 11 38 A19 19 0 0 0 49 38 C49 27 30 5 30 5 Z";

const drawings: { readonly [skinType: string]: Drawing } = {
  dry: {
    word: "Dry",
    color: "#404040",
    scale: 0.65,
    sign: (
      <>
        <Path d={DROP} fill="none" stroke="#404040" strokeWidth={4} />
        <Path d="M30 20 L24 31 L34 36 L27 48" fill="none" stroke="#404040" strokeWidth={4} />
      </>
    ),
  },
  oily: {
    word: "Oily",
    color: "#0B6DD1",
    scale: 0.75,
    marginVertical: 4,
    sign: (
      <>
        <Path d={DROP} fill="#0B6DD1" />
        <Path
          d="M19 38 A11 11 0 0 0 28 49"
          fill="none"
          stroke="#FFFFFF"
          strokeWidth={4}
          strokeLinecap="round"
        />
        <Circle cx={51} cy={14} r={5} fill="#0B6DD1" />
      </>
    ),
  },
  normal: {
    word: "Normal",
    color: "#5D6965",
    scale: 0.65,
    marginVertical: 4,
    sign: (
      <>
        <Path d={DROP} fill="#5D6965" />
        <Path d="M22 38 L28 44 L39 32" fill="none" stroke="#FFFFFF" strokeWidth={4} />
      </>
    ),
  },
  combination: {
    word: "Combination",
    color: "#014E6B",
    scale: 0.9,
    sign: (
      <>
        <Path d={DROP} fill="none" stroke="#014E6B" strokeWidth={4} />
        <Path d="M30 5 C30 5 11 27 11 38 A19 19 0 0 0 30 57 Z" fill="#014E6B" />
      </>
    ),
  },
  sensitive: {
    word: "Sensitive",
    color: "#7A5FC0",
    scale: 0.7,
    marginVertical: 0,
    sign: (
      <>
        <Path d={DROP} fill="#C1AEE7" />
        <Path d="M30 49 C16 39 20 28 30 34 C40 28 44 39 30 49 Z" fill="#FFFFFF" />
      </>
    ),
  },
};

/** Of the height that is asked for: the drawings are scaled, and all signs are equally high. */
const SIGN_SHARE = 0.6;
/** Of the sign's height. */
const WORD_SHARE = 0.66;

interface Props {
  skinType: string;
  width?: number;
  height?: number;
}

/** A skin type as a small drawing with its name. For one that nobody knows its place stays empty. */
export function SkinTypeIcon({ skinType, width = 180, height = 60 }: Props) {
  const name = skinType.trim().toLowerCase();
  const drawing = Object.hasOwn(drawings, name) ? drawings[name] : undefined;
  const sign = (height * SIGN_SHARE) / (drawing?.scale ?? 1);
  return (
    <View style={styles.box}>
      {drawing && (
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={`${drawing.word} skin`}
          style={[
            styles.drawing,
            {
              width,
              height,
              marginVertical: drawing.marginVertical,
              transform: [{ scale: drawing.scale }],
            },
          ]}
        >
          <Svg width={sign} height={sign} viewBox="0 0 60 60" style={styles.whole}>
            {drawing.sign}
          </Svg>
          <Text
            maxFontSizeMultiplier={1}
            fontWeight="800"
            fontSize={sign * WORD_SHARE}
            lineHeight={sign}
            style={[styles.whole, { color: drawing.color }]}
          >
            {drawing.word}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", marginBottom: 6 },
  drawing: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
  whole: { flexShrink: 0 },
});
