import { StyleSheet } from "react-native";
import { useAnimatedStyle } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { useTheme } from "@/shared/components/theme/theme";
import { useBottomTabBarContext } from "../BottomTabBarContext";
import { usePageColor } from "../usePageColor";

/** Lets the page fade out, in its own colour, behind the bar; `subtle` leaves more of it. */
export function DynamicBottomTabBarGradient({ subtle = false }: { subtle?: boolean }) {
  const { type } = useTheme();
  const { typeaheadInputHeight } = useBottomTabBarContext();
  const style = useAnimatedStyle(() => ({ height: typeaheadInputHeight.get() }), [typeaheadInputHeight]);
  const color = usePageColor();
  const subtleOpacity = type === "dark" ? 0.8 : 0.5;
  return (
    <ReanimatedBox pointerEvents="none" opacity={subtle ? subtleOpacity : 1} style={[styles.layer, style]}>
      <LinearGradient
        colors={[color.alpha(0).toRgbString(), color.alpha(1).toRgbString()]}
        style={StyleSheet.absoluteFill}
      />
    </ReanimatedBox>
  );
}

const styles = StyleSheet.create({ layer: { position: "absolute", left: 0, right: 0, bottom: -1 } });
