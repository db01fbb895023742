import { DatePicker } from "@app/minis-legacy-sdk";
import { format } from "date-fns/format";
import { parseISO } from "date-fns/parseISO";
import { useState } from "react";
import { ThemeButton } from "./ThemeButton";
import { useSlide } from "./useSlide";

const textOf = (date: Date) => format(date, "d MMMM yyyy");

export function DateInput() {
  const { values, answer } = useSlide();
  const [isOpen, setOpen] = useState(false);
  const chosen = values[0] ? parseISO(values[0]) : undefined;
  return (
    <>
      <ThemeButton
        text={chosen ? textOf(chosen) : "Choose a date"}
        isFilled={!!chosen}
        onPress={() => setOpen(true)}
      />
      <DatePicker
        isOpen={isOpen}
        value={chosen ?? new Date()}
        onValueChange={(date) => answer([format(date, "yyyy-MM-dd")], [textOf(date)], true)}
        onDismiss={() => setOpen(false)}
      />
    </>
  );
}
