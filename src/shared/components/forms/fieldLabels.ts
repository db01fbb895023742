import type { ReactNode } from "react";
import { type ScreenReaderStatus, screenReaderMode } from "./screenReaderStatus";

interface LabelledField {
  isEmpty: boolean;
  isFocused: boolean;
  screenReaderStatus: ScreenReaderStatus;
  labelComponent: ReactNode;
  label: string;
  placeholder?: string;
  hideLabel?: boolean;
}

/** An empty field shows its label in the place of the text, until it is focused or filled. */
export function getFieldLabels({
  isEmpty,
  isFocused,
  screenReaderStatus,
  labelComponent,
  label,
  placeholder,
  hideLabel = false,
}: LabelledField) {
  const { allowPlaceholderTitles } = screenReaderMode(screenReaderStatus);
  if (isFocused || !isEmpty || !allowPlaceholderTitles)
    return { fieldLabel: hideLabel ? undefined : labelComponent, placeholder };
  return { fieldLabel: undefined, placeholder: placeholder || label };
}
