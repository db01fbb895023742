import { Platform, Switch as PlatformSwitch } from "react-native";
import { useTheme } from "@/shared/components/theme/theme";
import { platformSpecificColorMap } from "./switchColors";

interface SwitchProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

const isAndroid = Platform.OS === "android";
/** From version 26 on the platform draws an off track by itself. */
const drawsOwnTrack = Platform.OS === "ios" && Number.parseInt(String(Platform.Version), 10) >= 26;

/** The platform's switch in the app's colours. A row with a text takes `SettingsToggleItem`. */
export function Switch({ value = false, onValueChange, disabled = false, ...props }: SwitchProps) {
  const { colors } = useTheme();
  const { track, thumb } = platformSpecificColorMap;
  return (
    <PlatformSwitch
      {...props}
      value={value}
      disabled={disabled}
      onValueChange={disabled ? undefined : onValueChange}
      trackColor={{ true: colors[track.active], false: colors[track.inactive] }}
      thumbColor={colors[value ? thumb.active : thumb.inactive]}
      // Browsers colour a switch that is on by a property of their own.
      {...(Platform.OS === "web" && { activeThumbColor: colors[thumb.active] })}
      ios_backgroundColor={drawsOwnTrack ? undefined : colors[track.inactive]}
      style={{
        transform: [{ scale: isAndroid ? 1 : 0.775 }],
        opacity: disabled && isAndroid ? 0.35 : 1,
      }}
    />
  );
}
