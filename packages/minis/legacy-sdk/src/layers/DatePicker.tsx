import { Box, Button, useTheme } from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { useActions } from "@/core/state/hooks";
import {
  type DateDialogSettings,
  DateField,
  type DateFieldSettings,
  hasDateDialog,
  openDateDialog,
} from "@/platform/datePicker";
import { Modal } from "./Modal";

export interface DatePickerProps {
  /** Where it opens. */
  value: Date;
  onValueChange: (date: Date) => void;
  isOpen: boolean;
  /** It closes, with a choice or without: set `isOpen` to false. */
  onDismiss?: () => void;
  iosHeaderText?: string;
  iosProps?: DateFieldSettings;
  androidProps?: DateDialogSettings;
}

/** Asks for a day. */
export const DatePicker = (props: DatePickerProps) =>
  hasDateDialog() ? <DateDialog {...props} /> : <DateSheet {...props} />;

function DateDialog({ isOpen, value, onValueChange, onDismiss, androidProps }: DatePickerProps) {
  const { send } = useActions(() => ({
    open: () =>
      openDateDialog({
        ...androidProps,
        value,
        onClose(chosen) {
          send.dismiss();
          if (chosen) send.choose(chosen);
        },
      }),
    dismiss: () => onDismiss?.(),
    choose: onValueChange,
  }));
  useEffect(() => (isOpen ? send.open() : undefined), [isOpen, send]);
  return null;
}

const DateSheet = ({
  isOpen,
  onDismiss,
  onValueChange,
  iosHeaderText = "Please Choose a Date",
  ...choice
}: DatePickerProps) => (
  <Modal isOpen={isOpen} onDismiss={onDismiss} headerText={iosHeaderText}>
    <DateChoice
      {...choice}
      onChoose={(date) => {
        onValueChange(date);
        onDismiss?.();
      }}
    />
  </Modal>
);

interface DateChoiceProps extends Pick<DatePickerProps, "value" | "iosProps"> {
  onChoose: (date: Date) => void;
}

/** Drawn anew each time the sheet opens, and so at the current value. */
function DateChoice({ value, iosProps, onChoose }: DateChoiceProps) {
  const { type } = useTheme();
  const [pending, setPending] = useState(value);
  return (
    <Box margin="s" gap="s">
      <DateField themeVariant={type} {...iosProps} value={pending} onValueChange={setPending} />
      <Button text="OK" variant="secondary" size="l" onPress={() => onChoose(pending)} />
    </Box>
  );
}
