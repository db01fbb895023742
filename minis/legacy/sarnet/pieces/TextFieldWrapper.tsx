import { TextField, type TextFieldProps } from "@app/minis-legacy-sdk";
import { useEffect, useState } from "react";
import { type CallbackId, useSession } from "../tree/session";

interface Props extends Omit<TextFieldProps, "onChangeText"> {
  /** Of the typed text that `value` answers. */
  version?: number;
  onChangeText?: CallbackId;
}

/** A text that the page can change too, but never over what was typed meanwhile. */
export function TextFieldWrapper({ value = "", version, onChangeText, ...field }: Props) {
  const { remoteCallbackAfterTyping, sendTyped } = useSession();
  // It counts on from there: for a field that is opened again, an old answer would pass for the one to a new letter.
  const [shown, setShown] = useState({ text: value, version: version ?? 0 });
  if (version === shown.version && value !== shown.text) setShown({ text: value, version });
  useEffect(() => sendTyped, [sendTyped]);
  return (
    <TextField
      {...field}
      value={shown.text}
      onChangeText={(text) => {
        const next = { text, version: shown.version + 1 };
        setShown(next);
        if (onChangeText != null) remoteCallbackAfterTyping(onChangeText, next);
      }}
    />
  );
}
