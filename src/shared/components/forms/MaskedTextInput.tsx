import { TextInput, type TextInputProps } from "@/shared/components/text/TextInput";
import { applyMask, caretAfterEdit, digitsAfterEdit } from "./mask";
import { placeCaret } from "./placeCaret";

interface MaskedTextInputProps extends TextInputProps {
  /** Each 0 stands for a digit: "[0000]-[00]-[00]". */
  mask: string;
}

/** Shows digits in a mask, and tells its `onChangeText` the digits alone. */
export function MaskedTextInput({
  mask,
  value = "",
  onChange,
  onChangeText,
  ...props
}: MaskedTextInputProps) {
  const masked = applyMask(mask, value);
  return (
    <TextInput
      {...props}
      value={masked}
      onChange={(event) => {
        placeCaret(event, (caret) => caretAfterEdit(mask, masked, event.nativeEvent.text, caret));
        onChange?.(event);
      }}
      onChangeText={(text) => onChangeText?.(digitsAfterEdit(mask, masked, text))}
    />
  );
}
