/*
 * Keeps the chosen values of one attribute and passes each change on to the sheet, while the chip
 * grid below only displays them and reports presses. Whether a press adds to the choice or
 * replaces it depends on the attribute. Options are sorted here, since the grid shows them as they
 * come.
 */
import { sortBy } from "es-toolkit/array/sortBy";
import { useState } from "react";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { attributeLabel } from "./AttributeValuesView";
import { type AttributeEditorProps, useSaveErrorToast, withValues } from "./attributeEditor";
import { OptionTypeDependentChipGrid } from "./OptionTypeDependentChipGrid";

/** The possible values as chips, one or several of which can be chosen. */
export function OptionsAsChipsSheetBody({
  attribute,
  onValuesInSheetChanged,
  saveErrorMessage,
}: AttributeEditorProps) {
  const [selected, setSelected] = useState(() => attribute.values.map(({ value }) => value));
  useSaveErrorToast(saveErrorMessage);

  function press(value: string) {
    const others = selected.filter((other) => other !== value);
    const kept = attribute.allowsMultipleValues ? others : [];
    // A shorter list means the value was chosen, so the press takes it back: from ["a", "b"] a
    // press on "b" leaves ["a"]. A press on "c" gives ["a", "b", "c"] where several are allowed,
    // else just ["c"].
    const values = others.length < selected.length ? others : [...kept, value];
    // The message belongs to the choice that failed to save, so a new choice drops it.
    saveErrorMessage.value = undefined;
    setSelected(values);
    onValuesInSheetChanged([withValues(attribute, values)]);
  }

  return (
    <Box testID={`options-as-chips-sheet-body-${attribute.key}`} paddingHorizontal="screen-margin">
      <Text variant="captionBold" color="text-tertiary" marginBottom="space-12">
        {attributeLabel(attribute.key)}
      </Text>
      <OptionTypeDependentChipGrid
        options={sortBy([...attribute.possibleValues], ["position"])}
        selected={selected}
        onPress={press}
      />
    </Box>
  );
}
