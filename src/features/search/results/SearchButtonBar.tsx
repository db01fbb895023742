import { FilterChip } from "@/shared/components/forms/FilterChip";
import { Shelf } from "@/shared/components/shelf/Shelf";
import type { ActionButton } from "../modular/searchModules";

interface Props {
  buttons: readonly ActionButton[];
  onButtonPress: (action: ActionButton["action"], index: number) => void;
}

/** Buttons in a row that scrolls sideways. Give it the screen's whole width. */
export const SearchButtonBar = ({ buttons, onButtonPress }: Props) => (
  <Shelf
    testID="SEARCH_BUTTON_BAR_FLATLIST"
    data={buttons}
    keyExtractor={({ key }) => key}
    spaceBetweenItems={4}
    alwaysBounceHorizontal={false}
    keyboardShouldPersistTaps="handled"
    renderItem={({ item: { action }, index }) => (
      <FilterChip title={action.label} onPress={() => onButtonPress(action, index)} />
    )}
  />
);
