import type { GestureResponderEvent } from "react-native";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { useScreenWidthTouchableProps } from "@/shared/components/lists/useScreenWidthTouchableProps";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { SettingsItemLabel } from "./SettingsItemLabel";

const settingsLabelWidth = "85%";

interface Props {
  label: string;
  description?: string;
  accessibilityHint?: string;
  disabled?: boolean;
  /** Whether a press leads to another screen; a chevron shows it. */
  canNavigate?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  testID?: string;
}

/** A row of settings that says something, or leads on. */
export function SettingsSectionItem({
  label,
  description,
  accessibilityHint = description,
  disabled = false,
  canNavigate = false,
  onPress,
  testID,
}: Props) {
  const touchable = useScreenWidthTouchableProps();
  const row = (
    <HStack alignItems="center" justifyContent="space-between" opacity={disabled ? 0.5 : 1}>
      <SettingsItemLabel
        label={label}
        description={description}
        disabled={disabled}
        maxWidth={canNavigate ? settingsLabelWidth : "100%"}
        testID={onPress ? undefined : testID}
      />
      {canNavigate && (
        <Icon name="bold-right-chevron" size="xl" color={disabled ? "text-tertiary" : "text"} />
      )}
    </HStack>
  );
  if (!onPress) return row;
  return (
    <Touchable
      {...touchable}
      accessibilityRole="link"
      accessibilityLabel={label}
      accessibilityHint={accessibilityHint}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
    >
      {row}
    </Touchable>
  );
}
