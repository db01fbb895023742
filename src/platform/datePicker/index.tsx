import DateTimePicker, { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { Platform } from "react-native";
import type { DateDialogOptions, DateFieldProps } from "./types";

export type { DateDialogSettings, DateFieldSettings } from "./types";

/** Whether the phone asks for a date in a dialog of its own. Elsewhere there is `DateField`. */
export const hasDateDialog = () => Platform.OS === "android";

/** Gives the function that takes the dialog away again. */
export function openDateDialog({ onClose, ...options }: DateDialogOptions) {
  let isOpen = true;
  const close = (chosen?: Date) => {
    if (isOpen) onClose(chosen);
    isOpen = false;
  };
  DateTimePickerAndroid.open({
    mode: "date",
    ...options,
    onValueChange: (_event, date) => close(date),
    onDismiss: () => close(),
    onNeutralButtonPress: () => close(),
    onError: (error) => {
      close();
      options.onError?.(error);
    },
  });
  return () => {
    if (!isOpen) return;
    isOpen = false;
    void DateTimePickerAndroid.dismiss("date", options.design);
  };
}

/** A wheel of dates. */
export const DateField = ({ value, onValueChange, ...settings }: DateFieldProps) => (
  <DateTimePicker
    display="spinner"
    {...settings}
    mode="date"
    value={value}
    onValueChange={(_event, date) => onValueChange(date)}
  />
);
