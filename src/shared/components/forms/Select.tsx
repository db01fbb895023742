import { type Ref, useImperativeHandle } from "react";
import { useActions } from "@/core/state/hooks";
import { FieldButton } from "./FieldButton";
import type { FocusableInput } from "./TextField";
import { type Selection, useSelectSheet } from "./useSelectSheet";

interface Props extends Selection {
  /** Opens the choice, as the field before it in a form does. */
  ref?: Ref<FocusableInput>;
  errorMessage?: string;
  testID?: string;
}

/** Looks like the text fields around it; a press opens the choice. */
export function Select({ ref, errorMessage, testID, ...selection }: Props) {
  const openSheet = useSelectSheet();
  const { send } = useActions(() => ({
    focus: () => void openSheet(selection),
    blur: () => undefined,
  }));
  useImperativeHandle(ref, () => send);
  const { label, items, selectedValue } = selection;
  const selected = items.find(({ value }) => value === selectedValue);
  return (
    <FieldButton
      testID={testID}
      label={label}
      value={selected?.selectedLabel ?? selected?.label}
      errorMessage={errorMessage}
      trailingIcon="down-chevron"
      onPress={send.focus}
    />
  );
}
