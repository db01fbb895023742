import type { Answer, SlideRecord } from "../records";

/** The first start slide begins the quiz, and the first end slide ends it. There are no others. */
export function sortSlides(slides: readonly SlideRecord[]): SlideRecord[] {
  const first = (type: string) => slides.filter((slide) => slide.type === type).slice(0, 1);
  const others = slides.filter(({ type }) => type !== "StartSlide" && type !== "EndSlide");
  return [...first("StartSlide"), ...others, ...first("EndSlide")];
}

export const getSlideById = ({ slides, slideId }: { slides: readonly SlideRecord[]; slideId?: string }) =>
  slides.find(({ id }) => id === slideId);

interface OfSlide {
  answers: readonly Answer[];
  slide: Pick<SlideRecord, "id">;
}

const answerTo = ({ answers, slide }: OfSlide) => answers.find(({ id }) => id === slide.id);

export const getValuesBySlide = (of: OfSlide): readonly string[] => answerTo(of)?.values ?? [];

/** Also by an empty answer. */
export const valuesBySlideSet = (of: OfSlide) => Array.isArray(answerTo(of)?.values);
