import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { encode } from "uqr";

interface Props {
  value: string;
  /** Its width and height with the white around it, in points. */
  size: number;
  accessibilityLabel: string;
}

/** In squares of the code. Scanners need some white around it. */
const QUIET_ZONE = 2;

/** A code for scanners, which read it best in black on white: it is the same in every theme. */
export function QrCode({ value, size, accessibilityLabel }: Props) {
  const { width, squares } = useMemo(() => drawingOf(value), [value]);
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={accessibilityLabel} style={styles.paper}>
      <Svg width={size} height={size} viewBox={`0 0 ${width} ${width}`}>
        <Path d={squares} fill="#000" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  paper: { borderRadius: 8, overflow: "hidden", backgroundColor: "#fff" },
});

function drawingOf(value: string) {
  // A scratched or dim screen hides a part of it.
  const { size, data } = encode(value, { ecc: "M", border: QUIET_ZONE });
  const runs = data.flatMap((row, y) =>
    [
      ...row
        .map((isBlack) => (isBlack ? "#" : " "))
        .join("")
        .matchAll(/#+/g),
    ].map(
      // A little into the next row, or fine white lines show between them.
      ({ index, 0: { length } }) => `M${index} ${y}h${length}v1.05h-${length}z`,
    ),
  );
  return { width: size, squares: runs.join("") };
}
