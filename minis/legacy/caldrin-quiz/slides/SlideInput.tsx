import { ChoiceInput, DropdownInput, PictureChoiceInput } from "./choiceInputs";
import { DateInput } from "./DateInput";
import { FileInput } from "./FileInput";
import { TextInput } from "./TextInput";
import { ThemeButton } from "./ThemeButton";
import { useSlide } from "./useSlide";

const yesAndNo = [
  { id: "yes", label: "Yes" },
  { id: "no", label: "No" },
];

export function SlideInput() {
  const { slide, values, answer } = useSlide();
  switch (slide.type) {
    case "EmailSlide":
    case "NameSlide":
    case "ShortTextSlide":
    case "LongTextSlide":
    case "NumberSlide":
      return <TextInput />;
    case "DateSlide":
      return <DateInput />;
    case "MultipleChoiceSlide":
      return <ChoiceInput choices={slide.choices ?? []} />;
    case "PictureChoiceSlide":
      return <PictureChoiceInput />;
    case "DropdownSlide":
      return <DropdownInput />;
    case "YesNoSlide":
      return <ChoiceInput choices={yesAndNo} />;
    case "LegalSlide":
      return (
        <ThemeButton
          text="I agree"
          isChoice
          isFilled={values.length > 0}
          onPress={() => answer(["accepted"], ["I agree"], true)}
        />
      );
    case "FileUploadSlide":
      return <FileInput />;
    default:
      return null;
  }
}
