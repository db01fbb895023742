/*
 * Shows the categories as text tabs and marks the selected one in white and for screen readers. It
 * keeps no selection itself: a press is reported, then its index goes to the parent, which has to
 * pass it back as selectedIndex before the mark moves.
 */
import { Shelf, Text, Touchable, useReportInteraction } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";

interface Category {
  id: string;
  label: string;
}

interface Props {
  categories: readonly Category[];
  /**
   * Counts in categories. An index outside the list marks no tab.
   */
  selectedIndex: number;
  onSelectCategory: (index: number) => void;
}

export function CategoryTabs({ categories, selectedIndex, onSelectCategory }: Props) {
  const reportInteraction = useReportInteraction();
  return (
    <View style={styles.tabs} role="tablist">
      <Shelf
        data={categories}
        keyExtractor={({ id }) => id}
        spaceBetweenItems={10}
        contentContainerStyle={styles.list}
        renderItem={({ item: { label }, index }) => (
          <Touchable
            accessibilityRole="tab"
            aria-selected={index === selectedIndex}
            hitSlop={8}
            onPress={() => {
              // The label is reported and not the id, so rewording a tab changes the reported
              // value too. A press on the tab already selected also counts.
              reportInteraction({ interactionType: "category_tab_clicked", interactionValue: label });
              onSelectCategory(index);
            }}
          >
            <Text
              fontSize={18}
              lineHeight={24}
              fontWeight="500"
              style={[styles.label, index === selectedIndex && styles.selected]}
            >
              {label}
            </Text>
          </Touchable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { marginTop: 20 },
  list: { paddingHorizontal: 14 },
  label: { color: "rgba(255, 255, 255, 0.6)", paddingHorizontal: 8, paddingVertical: 4 },
  selected: { color: "#FFFFFF" },
});
