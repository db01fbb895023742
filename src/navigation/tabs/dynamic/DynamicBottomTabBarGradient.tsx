import { colord } from "colord";
import { StyleSheet } from "react-native";
import { useAnimatedStyle } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { useTheme } from "@/shared/components/theme/theme";
import { useBottomTabBarContext } from "../BottomTabBarContext";

/** Lets the page fade out behind the bar; `subtle` leaves more of it. */
export function DynamicBottomTabBarGradient({ subtle = false }: { subtle?: boolean }) {
  const { type, colors } = useTheme();
  const { typeaheadInputHeight } = useBottomTabBarContext();
  const style = useAnimatedStyle(() => ({ height: typeaheadInputHeight.get() }), [typeaheadInputHeight]);
  const fill = colord(colors["bg-fill"]);
  const subtleOpacity = type === "dark" ? 0.8 : 0.5;
  return (
    <ReanimatedBox pointerEvents="none" opacity={subtle ? subtleOpacity : 1} style={[styles.layer, style]}>
      <LinearGradient
        colors={[fill.alpha(0).toRgbString(), fill.alpha(1).toRgbString()]}
        style={StyleSheet.absoluteFill}
      />
    </ReanimatedBox>
  );
}

const styles = StyleSheet.create({ layer: { position: "absolute", left: 0, right: 0, bottom: -1 } });
