import { TextField } from "@app/minis-legacy-sdk";
import { useState } from "react";
import type { SlideType } from "../records";
import { isAddress } from "../rules/validity";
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

/** Each letter counts, and submitting leads on. */
export function TextInput() {
  const { slide, values, answer } = useSlide();
  const [text, setText] = useState(values[0] ?? "");
  const [isLeft, setLeft] = useState(false);
  const isEmail = slide.type === "EmailSlide";
  const isWrong = isEmail && !!text.trim() && !isAddress(text.trim());
  const report = (typed: string, isDone: boolean) => {
    const value = isEmail ? typed.trim() : typed;
    const given = value ? [value] : [];
    answer(given, given, isDone);
  };
  return (
    <TextField
      {...(settings[slide.type] ?? { label: "Your answer" })}
      value={text}
      error={isLeft && isWrong ? "This isn’t an e-mail address" : undefined}
      onFocus={() => setLeft(false)}
      onBlur={() => setLeft(true)}
      onChangeText={(typed) => {
        setText(typed);
        report(typed, false);
      }}
      onSubmitEditing={() => report(text, true)}
    />
  );
}
