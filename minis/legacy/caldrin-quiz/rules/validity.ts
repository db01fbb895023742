import type { Answer, SlideRecord } from "../records";
import { getValuesBySlide, valuesBySlideSet } from "./slides";

/** Whether an answer leads on by itself. */
export function shouldMoveOn({ type, preferences }: SlideRecord) {
  if (preferences?.join_with_next) return false;
  if (preferences?.allow_multiple_selection === false) return true;
  return ["YesNoSlide", "LegalSlide", "FileUploadSlide", "EmailSlide"].includes(type);
}

export const isAddress = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

const isWithin = (value: number, min: number, max: number) => min <= value && value <= max && max !== 0;

/** Whoever sets a bound to 0 or leaves it empty wants none. */
const boundOf = (bound: string | number | null | undefined, standard: number) =>
  bound ? Number.parseInt(String(bound), 10) : standard;

export function isSlideValid(slide: SlideRecord, answers: readonly Answer[]): boolean {
  const { type, preferences, validations = {} } = slide;
  const of = { answers, slide };
  if (type === "StatementSlide" || type === "StartSlide" || type === "EndSlide") return true;
  if (type === "EmailSlide") return valuesBySlideSet(of);
  if (validations.optional) return true;

  const values = getValuesBySlide(of);
  const [first] = values;
  const isSingle = preferences?.allow_multiple_selection === false;
  if (!values.length || (isSingle && values.length > 1)) return false;
  switch (type) {
    case "NameSlide":
    case "ShortTextSlide":
    case "LongTextSlide": {
      const { min_length, max_length } = validations;
      const length = typeof first === "string" ? first.length : 0;
      return isWithin(length, boundOf(min_length, 1), boundOf(max_length, 9999));
    }
    case "PictureChoiceSlide":
    case "MultipleChoiceSlide":
    case "DropdownSlide": {
      if (!preferences?.allow_multiple_selection) return isSingle;
      const { min_selection, max_selection } = validations;
      return isWithin(values.length, boundOf(min_selection, 1), boundOf(max_selection, 9999));
    }
    case "NumberSlide": {
      const { min_number, max_number } = validations;
      return isWithin(Number.parseInt(first ?? "", 10), boundOf(min_number, 1), boundOf(max_number, 9999));
    }
    default:
      return type === "DateSlide" || type === "PhoneSlide";
  }
}
