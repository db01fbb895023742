import PlatformSlider from "@react-native-community/slider";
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
      thumbTintColor={colors[thumb.active]}
    />
  );
}
