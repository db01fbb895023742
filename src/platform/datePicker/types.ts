import type { AndroidNativeProps, IOSNativeProps } from "@react-native-community/datetimepicker";

type Listeners = "value" | "mode" | "onChange" | "onValueChange" | "onDismiss";

/** Further settings of the field in the page; a browser knows the limits and the theme. */
export type DateFieldSettings = Partial<Omit<IOSNativeProps, Listeners>>;

export interface DateFieldProps extends DateFieldSettings {
  value: Date;
  onValueChange: (date: Date) => void;
}

/** Further settings of the phone's dialog. */
export type DateDialogSettings = Partial<Omit<AndroidNativeProps, Listeners | "onNeutralButtonPress">>;

export interface DateDialogOptions extends DateDialogSettings {
  value: Date;
  /** Called once: without a date when the dialog was left without a choice. */
  onClose: (chosen?: Date) => void;
}
