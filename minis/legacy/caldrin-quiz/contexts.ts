import { createContext } from "react";
import type { Answer, MessagesRecord, SlideRecord, ThemeRecord } from "./records";

/** The quiz's, for its slides. */
export const QuizFullContext = createContext<{ theme?: ThemeRecord }>({});

/** What texts recall. */
export const QuizBasicContext = createContext<{
  answers?: readonly Answer[];
  messages?: MessagesRecord;
  theme?: ThemeRecord;
}>({});

/** Hears of an answer. With `isDone` the user has finished it, and the quiz may lead on. */
export type UpdateAnswers = (answer: Answer, isDone: boolean) => void;

interface SlideInputState {
  slide: SlideRecord;
  values: readonly string[];
  /** Of what is chosen, with the colour of a text on it. */
  color: string;
  contrast: string;
  answer: (values: string[], recalls: string[], isDone: boolean) => void;
}

/** What the inputs of one slide share. */
export const SlideContext = createContext<SlideInputState | null>(null);
