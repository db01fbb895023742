import { type ReactNode, useState } from "react";
import { Platform } from "react-native";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useActions, useOnValueChange } from "@/core/state/hooks";
import { useInert } from "@/platform/coverage";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { useScreenWidthTouchableProps } from "@/shared/components/lists/useScreenWidthTouchableProps";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { SettingsItemLabel } from "./SettingsItemLabel";
import { Switch } from "./Switch";
import { useScreenReaderStatus } from "./screenReaderStatus";

interface Props extends Omit<BoxProps, "children" | "pointerEvents"> {
  label: string;
  /** With a link in it, it needs an `accessibilityHint` and a `descriptionLink`. */
  description?: ReactNode;
  accessibilityHint?: string;
  /** The row follows every change of it. */
  toggled?: boolean;
  /** Gets the new value; the row shows it at once. After a promise it shows `toggled`, whatever came of it. */
  onPress?: (checked: boolean) => void | Promise<void>;
  /** What the switch itself does in place of the row's press. Then only `toggled` moves it. */
  onToggleValueChange?: (checked: boolean) => void;
  disabled?: boolean;
  toggleTestID?: string;
  /** Whether the switch takes touches by itself. A browser's would press both. */
  pointerEvents?: "none" | "auto";
  /** Below the row, for those who can't see the link in its text. */
  descriptionLink?: ReactNode;
}

/** A row of settings that is on or off. Screen readers hear it as one switch. */
export function SettingsToggleItem({
  label,
  description,
  accessibilityHint = typeof description === "string" ? description : undefined,
  toggled = false,
  onPress,
  onToggleValueChange,
  disabled = false,
  toggleTestID,
  pointerEvents = Platform.OS === "ios" ? "auto" : "none",
  descriptionLink,
  ...box
}: Props) {
  const [checked, setChecked] = useState(toggled);
  useOnValueChange(toggled, setChecked);
  const isReadAloud = useScreenReaderStatus() === "text-to-speech";
  const touchable = useScreenWidthTouchableProps();
  // The row is the switch, for the tab key too.
  const inertRef = useInert(true);
  const { send } = useActions(() => ({ settle: () => setChecked(toggled) }));
  const toggle = () => {
    const change = onPress?.(!checked);
    setChecked(!checked);
    if (change) void change.finally(send.settle);
  };

  return (
    <>
      <Touchable
        {...touchable}
        accessibilityRole="switch"
        accessibilityLabel={label}
        accessibilityHint={accessibilityHint}
        accessibilityState={{ checked, disabled }}
        disabled={disabled}
        onPress={disabled ? undefined : toggle}
      >
        <Box ref={inertRef} opacity={disabled ? 0.5 : 1} {...box} {...hideFromAccessibility(true)}>
          <HStack alignItems="center" justifyContent="space-between" pointerEvents={pointerEvents}>
            <SettingsItemLabel
              label={label}
              description={isReadAloud ? accessibilityHint : description}
              disabled={disabled}
              maxWidth="85%"
            />
            <Switch
              accessibilityLabel={label}
              value={onToggleValueChange ? toggled : checked}
              testID={toggleTestID}
              disabled={disabled}
              onValueChange={onToggleValueChange ?? toggle}
            />
          </HStack>
        </Box>
      </Touchable>
      {isReadAloud && descriptionLink}
    </>
  );
}
