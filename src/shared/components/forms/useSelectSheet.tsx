import { ScrollView } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { SelectorRow } from "./SelectorRow";

interface SelectItem {
  value: string;
  label: string;
  /** Of the chosen one, in the closed field. */
  selectedLabel?: string;
  /** A second line. */
  subLabel?: string;
}

export interface Selection {
  label: string;
  items: readonly SelectItem[];
  /** Of the chosen one. */
  selectedValue: string | undefined;
  onSelectValue: (value: string) => void;
}

/** Gives the function that opens the choice of one among several. */
export function useSelectSheet() {
  const showSheet = useSheet();
  return ({ label, items, selectedValue, onSelectValue }: Selection) =>
    showSheet(
      (dismiss) => (
        <ScrollView>
          <Box accessibilityRole="radiogroup" paddingHorizontal="screen-margin">
            {items.map(({ value, label: text, subLabel }) => (
              <SelectorRow
                key={value}
                label={text}
                subLabel={subLabel}
                selected={value === selectedValue}
                onPress={() => {
                  dismiss();
                  onSelectValue(value);
                }}
              />
            ))}
          </Box>
        </ScrollView>
      ),
      { header: { title: label } },
    );
}
