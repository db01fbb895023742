import { Box, ImageMultipleChoice, Picker, Spacing } from "@app/minis-legacy-sdk";
import { useState } from "react";
import type { Choice } from "../records";
import { ThemeButton } from "./ThemeButton";
import { useSlide } from "./useSlide";

/** Where the buttons of the other slides begin. */
const MARGIN = Number(Spacing.s);

/** Chooses one, or adds it to the others and takes it away again. */
function useChoose(choices: readonly Choice[]) {
  const { slide, values, answer } = useSlide();
  const isMultiple = !!slide.preferences?.allow_multiple_selection;
  return (id: string) => {
    const others = isMultiple ? values.filter((value) => value !== id) : [];
    const chosen = isMultiple && values.includes(id) ? others : [...others, id];
    const recalls = choices.filter((choice) => chosen.includes(choice.id)).map(({ label }) => label);
    answer(chosen, recalls, true);
  };
}

export function ChoiceInput({ choices }: { choices: readonly Choice[] }) {
  const { values } = useSlide();
  const choose = useChoose(choices);
  return (
    <Box gap="xs">
      {choices.map(({ id, label }) => (
        <ThemeButton
          key={id}
          text={label}
          isChoice
          isFilled={values.includes(id)}
          onPress={() => choose(id)}
        />
      ))}
    </Box>
  );
}

export function PictureChoiceInput() {
  const { slide, values } = useSlide();
  const { choices = [] } = slide;
  const choose = useChoose(choices);
  return (
    <ImageMultipleChoice
      imageSize={150}
      margin={MARGIN}
      choices={choices.map(({ id, label, image_url }) => ({ value: id, label, imageUrl: image_url }))}
      selectedIndexes={choices.flatMap(({ id }, index) => (values.includes(id) ? index : []))}
      onChoiceSelected={(_, id) => choose(id)}
    />
  );
}

export function DropdownInput() {
  const { slide, values } = useSlide();
  const { choices = [], preferences } = slide;
  const choose = useChoose(choices);
  const [isOpen, setOpen] = useState(false);
  // The sheet closes with the first choice.
  if (preferences?.allow_multiple_selection) return <ChoiceInput choices={choices} />;
  const chosen = choices.find(({ id }) => values.includes(id))?.label;
  return (
    <>
      <ThemeButton text={chosen ?? "Choose one"} isFilled={!!chosen} onPress={() => setOpen(true)} />
      {isOpen && (
        <Picker
          headerText="Choose one"
          items={choices.map(({ label }) => ({ value: label }))}
          selectedValue={chosen}
          onValueChange={(_, index) => {
            const choice = choices[index];
            if (choice) choose(choice.id);
          }}
          handleDismiss={() => setOpen(false)}
        />
      )}
    </>
  );
}
