import { createContext, type ReactNode, useContext, useState } from "react";
import { Dimensions, StyleSheet, View } from "react-native";

interface Size {
  width: number;
  height: number;
}

const { width, height } = Dimensions.get("window");
const screen: Size = { width, height };

export const MinisDimensionsContext = createContext(screen);

/** Tells a mini how much room it has: the app can stand around it. */
export function MinisDimensionsProvider({ children }: { children: ReactNode }) {
  const [size, setSize] = useState(screen);
  return (
    <View
      style={styles.room}
      onLayout={({ nativeEvent: { layout } }) => {
        // Browsers tell of no width while another page hides the mini: nothing is to be measured or stored by that.
        if (layout.width) setSize({ width: layout.width, height: layout.height });
      }}
    >
      <MinisDimensionsContext value={size}>{children}</MinisDimensionsContext>
    </View>
  );
}

export const useMinisDimensions = () => useContext(MinisDimensionsContext);

const styles = StyleSheet.create({ room: { flex: 1 } });
