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
        const { text } = event.nativeEvent;
        // At the end it stays there, also when the owner has made more of the digits than were typed.
        placeCaret(event, (caret) =>
          caret === text.length ? mask.length : caretAfterEdit(mask, masked, text, caret),
        );
        onChange?.(event);
      }}
      onChangeText={(text) => onChangeText?.(digitsAfterEdit(mask, masked, text))}
    />
  );
}
