import { Icon, Text, Touchable } from "@app/minis-legacy-sdk";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

interface Props {
  label: string;
  onChange: (isChecked: boolean) => void;
}

/** Unticked at first. */
export function BasicCheckbox({ label, onChange }: Props) {
  const [isChecked, setChecked] = useState(false);
  function toggle() {
    setChecked(!isChecked);
    onChange(!isChecked);
  }
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={isChecked}
      onPress={toggle}
      style={styles.row}
    >
      {isChecked ? <Icon name="check-filled" color="opaque-white" /> : <View style={styles.empty} />}
      <Text variant="bodySmall" color="opaque-white" flexShrink={1}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44, paddingVertical: 8 },
  empty: { width: 20, height: 20, margin: 2, borderRadius: 10, borderWidth: 2, borderColor: "#FFFFFF" },
});
