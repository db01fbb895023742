import PlatformSlider from "@react-native-community/slider";
import { Platform, type ViewStyle } from "react-native";
import { useTheme } from "@/shared/components/theme/theme";
import { platformSpecificColorMap } from "./switchColors";

interface Props {
  /** Where the thumb starts; then it follows the finger. */
  value: number;
  minimumValue?: number;
  maximumValue: number;
  step?: number;
  onValueChange: (value: number) => void;
  accessibilityLabel: string;
}

const isWeb = Platform.OS === "web";
/** Or a browser scrolls or selects text, and the thumb stays behind. */
const heldStyle = isWeb ? ({ touchAction: "none", userSelect: "none" } as ViewStyle) : undefined;

/** The platform's slider in the colours of the app's switches. */
export function Slider({ minimumValue = 0, ...props }: Props) {
  const { colors } = useTheme();
  const { track, thumb } = platformSpecificColorMap;
  return (
    <PlatformSlider
      {...props}
      minimumValue={minimumValue}
      minimumTrackTintColor={colors[track.active]}
      maximumTrackTintColor={colors[track.inactive]}
      // Phones set a white thumb off with a shadow.
      thumbTintColor={colors[isWeb ? track.active : thumb.active]}
      style={heldStyle}
    />
  );
}
