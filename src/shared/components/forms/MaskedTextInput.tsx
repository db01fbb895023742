import { TextInput, type TextInputProps } from "@/shared/components/text/TextInput";
import { applyMask, digitsAfterEdit } from "./mask";

interface MaskedTextInputProps extends TextInputProps {
  /** Each 0 stands for a digit: "[0000]-[00]-[00]". */
  mask: string;
}

/** Shows digits in a mask, and tells its `onChangeText` the digits alone. */
export function MaskedTextInput({ mask, value = "", onChangeText, ...props }: MaskedTextInputProps) {
  const masked = applyMask(mask, value);
  return (
    <TextInput
      {...props}
      value={masked}
      onChangeText={(text) => onChangeText?.(digitsAfterEdit(mask, masked, text))}
    />
  );
}
