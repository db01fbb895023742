/*
 * Lets the user pick one order from sortOptions, as a group of radio buttons with Reset and Done
 * below. A choice takes one path, through choose, which moves the mark in the sheet and reports to
 * the opener in the same press. Closing is apart from that and carries no value, so leaving by the
 * cross keeps the choice just as Done does.
 */
import { Text, Touchable, useSafeAreaInsets } from "@app/minis-sdk";
import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { PillButton } from "../PillButton";
import { type SortBy, sortOptions } from "./sortOptions";

interface Props {
  /**
   * Read once, when the sheet mounts: useState takes only its first value, so a later change of
   * this prop doesn't move the mark.
   */
  initialSort: SortBy;
  /**
   * Called on every press of an option, also of the one already chosen, and on Reset.
   */
  onSort: (sortBy: SortBy) => void;
  onClose: () => void;
}

/** In which order products are shown. The list behind it follows each choice at once. */
export function SortSheet({ initialSort, onSort, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [sortBy, setSortBy] = useState(initialSort);
  // Reset comes through here as well, with the first of sortOptions and not with initialSort: a
  // sheet opened at "MOST_RECENT" goes to "RELEVANCE".
  const choose = (next: SortBy) => {
    setSortBy(next);
    onSort(next);
  };
  return (
    // Beside its controls the sheet itself closes it, too.
    <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.sheet}>
      <View style={styles.header}>
        <Text accessibilityRole="header" flex={1} fontSize={18} lineHeight={24} fontWeight="bold">
          Sort by
        </Text>
        <Touchable
          accessibilityLabel="Close sorting options"
          onPress={onClose}
          hitSlop={7}
          style={styles.close}
        >
          <Text maxFontSizeMultiplier={1} fontSize={20} lineHeight={24} fontWeight="bold">
            ×
          </Text>
        </Touchable>
      </View>
      <ScrollView accessibilityRole="radiogroup" alwaysBounceVertical={false} style={styles.options}>
        {sortOptions.map(({ label, value }) => (
          <Touchable
            key={value}
            accessibilityRole="radio"
            aria-checked={value === sortBy}
            accessibilityLabel={`Sort by ${label}`}
            onPress={() => choose(value)}
            style={styles.option}
          >
            <Text flex={1} fontSize={16} lineHeight={22}>
              {label}
            </Text>
            <View style={[styles.radio, value === sortBy && styles.chosen]} />
          </Touchable>
        ))}
      </ScrollView>
      <View style={[styles.footer, { marginBottom: bottom }]}>
        <PillButton
          variant="outlined"
          text="Reset"
          accessibilityLabel="Reset sort options"
          onPress={() => choose(sortOptions[0].value)}
          style={styles.action}
        />
        <PillButton
          variant="black"
          text="Done"
          accessibilityLabel="Apply sort options"
          onPress={onClose}
          style={styles.action}
        />
      </View>
    </Pressable>
  );
}

/**
 * The sheet and its options may shrink while header and footer keep their height, so a list too
 * long for the screen scrolls between them. The chosen mark is the same circle of 24 with a border
 * of 8 in place of 2, which leaves a white middle of 8.
 */
const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    padding: 20,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: "#FFFFFF",
  },
  header: { flexDirection: "row", alignItems: "center", marginBottom: 8 },
  close: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#F0F0F0",
  },
  options: { flexGrow: 0, flexShrink: 1 },
  option: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 12 },
  radio: { width: 24, height: 24, borderRadius: 12, borderWidth: 2, borderColor: "#DDDDDD" },
  chosen: { borderWidth: 8, borderColor: "#000000" },
  footer: {
    flexDirection: "row",
    justifyContent: "space-between",
    marginTop: 8,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderTopColor: "#F0F0F0",
  },
  action: { width: "45%", paddingVertical: 14 },
});
