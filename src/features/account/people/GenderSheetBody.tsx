/*
 * Lists the possible values as rows in the order of their positions and tells the sheet of each
 * choice. The selection is local state that starts from the attribute's values, and a press
 * updates it and the sheet together.
 */
import { sortBy } from "es-toolkit/array/sortBy";
import { useState } from "react";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { VStack } from "@/shared/components/layout/Stack";
import { type AttributeEditorProps, useSaveErrorToast, withValues } from "./attributeEditor";

/** One or none: a press on the chosen one takes it back. */
export function GenderSheetBody({
  attribute,
  onValuesInSheetChanged,
  saveErrorMessage,
}: AttributeEditorProps) {
  // An array, though a press leaves at most one value in it, since the sheet takes values as a
  // list.
  const [selected, setSelected] = useState(() => attribute.values.map(({ value }) => value));
  useSaveErrorToast(saveErrorMessage);

  function press(value: string) {
    // With ["a"] chosen, a press on "a" gives [] and a press on "b" gives ["b"].
    const values = selected.includes(value) ? [] : [value];
    setSelected(values);
    onValuesInSheetChanged([withValues(attribute, values)]);
  }

  return (
    <VStack testID="gender-sheet-body" accessibilityRole="radiogroup" paddingHorizontal="screen-margin">
      {sortBy([...attribute.possibleValues], ["position"]).map(({ value, displayValue }) => (
        <SelectorRow
          key={value}
          testID={`gender-option-${value}`}
          label={displayValue}
          selected={selected.includes(value)}
          onPress={() => press(value)}
        />
      ))}
    </VStack>
  );
}
