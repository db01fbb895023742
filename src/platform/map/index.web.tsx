import { useState } from "react";
import { Pressable, View } from "react-native";
import type { PlatformMapProps } from "./types";

const MIDDLE = { x: 0.5, y: 0.5 };
const LINES = Array.from({ length: 24 }, (_, index) => index);
const BLOCK = 72;

/** The browser has no map of its own: views at their places on a drawn town. */
export function PlatformMap({ center, span, markers, isDark }: PlatformMapProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const street = { position: "absolute", backgroundColor: isDark ? "#354f6f" : "#ffffff" } as const;
  const pointsPerDegree = size.width / span;
  // Before the map has its size they would all lie in its corner.
  const shown = size.width > 0 ? markers : [];
  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={{ flex: 1, overflow: "hidden", backgroundColor: isDark ? "#0f1721" : "#e9ebee" }}
    >
      {LINES.map((line) => (
        <View
          key={`down-${line}`}
          style={[street, { top: 0, bottom: 0, left: line * BLOCK, width: line % 3 ? 4 : 10 }]}
        />
      ))}
      {LINES.map((line) => (
        <View
          key={`across-${line}`}
          style={[street, { left: 0, right: 0, top: line * BLOCK, height: line % 4 ? 4 : 10 }]}
        />
      ))}
      {shown.map(({ id, place, view, width, height, anchor = MIDDLE, onPress, accessibilityLabel }) => (
        <Pressable
          key={id}
          role={onPress ? "button" : undefined}
          aria-label={accessibilityLabel}
          disabled={!onPress}
          onPress={onPress}
          style={{
            position: "absolute",
            width,
            height,
            alignItems: "center",
            justifyContent: "center",
            left: size.width / 2 + (place.longitude - center.longitude) * pointsPerDegree - width * anchor.x,
            top: size.height / 2 - (place.latitude - center.latitude) * pointsPerDegree - height * anchor.y,
          }}
        >
          {view}
        </Pressable>
      ))}
    </View>
  );
}
