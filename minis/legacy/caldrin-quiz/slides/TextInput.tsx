import { TextField } from "@app/minis-legacy-sdk";
import { useState } from "react";
import type { SlideType } from "../records";
import { useSlide } from "./useSlide";

type Settings = Pick<
  React.ComponentProps<typeof TextField>,
  "label" | "inputMode" | "autoComplete" | "autoCapitalize" | "multiline"
>;

const settings: { [type in SlideType]?: Settings } = {
  EmailSlide: { label: "E-mail", inputMode: "email", autoComplete: "email", autoCapitalize: "none" },
  NameSlide: { label: "Name", autoComplete: "name", autoCapitalize: "words" },
  NumberSlide: { label: "Number", inputMode: "numeric" },
  LongTextSlide: { label: "Your answer", multiline: true },
};

/** Each letter counts, and submitting leads on. An address counts once it is one. */
export function TextInput() {
  const { slide, values, answer } = useSlide();
  const [text, setText] = useState(values[0] ?? "");
  const isEmail = slide.type === "EmailSlide";
  const report = (typed: string, isDone: boolean) => {
    const value = isEmail ? typed.trim() : typed;
    if (isEmail && value && !/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(value)) return;
    if (isEmail && !value && !slide.validations?.optional) return;
    answer(value ? [value] : [], value ? [value] : [], isDone);
  };
  return (
    <TextField
      {...(settings[slide.type] ?? { label: "Your answer" })}
      value={text}
      onChangeText={(typed) => {
        setText(typed);
        report(typed, false);
      }}
      onSubmitEditing={() => report(text, true)}
    />
  );
}
