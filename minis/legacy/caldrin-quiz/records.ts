// What the quiz service sends and takes.

export interface Quiz {
  id: string;
  slides: SlideRecord[];
  logic?: LogicEntry[];
  results?: ResultRecord[];
  theme?: ThemeRecord;
  messages?: MessagesRecord;
  /** Whoever comes back sees what was recommended to them. */
  save_progress?: boolean;
}

export type SlideType =
  | "StartSlide"
  | "EndSlide"
  | "StatementSlide"
  | "EmailSlide"
  | "NameSlide"
  | "ShortTextSlide"
  | "LongTextSlide"
  | "NumberSlide"
  | "DateSlide"
  | "PhoneSlide"
  | "MultipleChoiceSlide"
  | "PictureChoiceSlide"
  | "DropdownSlide"
  | "YesNoSlide"
  | "LegalSlide"
  | "FileUploadSlide";

/** A decimal whole number. */
type Bound = string | number | null;

export interface SlideRecord {
  id: string;
  type: SlideType;
  /** Like all the service's texts HTML, with some markdown and the answers that it recalls. */
  title?: string;
  description?: string;
  attachment?: { url?: string };
  layout?: { type?: string };
  preferences?: { join_with_next?: boolean; allow_multiple_selection?: boolean };
  validations?: {
    optional?: boolean;
    min_length?: Bound;
    max_length?: Bound;
    min_selection?: Bound;
    max_selection?: Bound;
    min_number?: Bound;
    max_number?: Bound;
  };
  choices?: Choice[];
}

export interface Choice {
  id: string;
  label: string;
  image_url?: string;
}

export interface Answer {
  /** The slide's. */
  id: string;
  /** Of choices their ids. */
  values: string[];
  /** What later texts say in their place. */
  recalls: string[];
}

interface Variable {
  type: string;
  id: string;
}

export interface Condition {
  /** "is", "is_not", "and" or "always". */
  op: string;
  vars?: (Variable | Condition)[];
}

export interface LogicEntry {
  id: string;
  actions: LogicAction[];
}

export interface LogicAction {
  /** "skip" passes the slide over; any other leads from it. */
  action: string;
  condition: Condition;
  details?: { to?: { type?: string; id?: string; url?: string } };
}

export interface ResultRecord {
  id: string;
}

export interface ThemeRecord {
  colors?: { question?: string; background?: string };
  /** Its opacity is a percentage. */
  attachment?: { url?: string; opacity?: number };
}

export interface MessagesRecord {
  and?: string;
  noResults?: string;
}

export interface ResponseRecord {
  messages?: MessagesRecord;
  answers?: Answer[];
  theme?: ThemeRecord;
  blocks: BlockRecord[];
  /** Where it can be read again. */
  api_permalink?: string;
}

export interface BlockRecord {
  id: string;
  type: string;
  content?: string;
  level?: number;
  image_url?: string;
  /** A percentage. */
  opacity?: number;
  title?: string;
  description?: string;
  products?: ProductEntry[];
  slots?: SlotRecord[];
}

export interface SlotRecord {
  id: string;
  title?: string;
  description?: string;
  products?: ProductEntry[];
}

export interface ProductEntry {
  /** Its number in the store. */
  id: number | string;
  variants?: { variant_id: number | string }[];
}

const listIn = (answer: unknown, name: string) =>
  Array.isArray((answer as Record<string, unknown> | null)?.[name]);

export const isQuiz = (answer: unknown): answer is Quiz => listIn(answer, "slides");
export const isResponse = (answer: unknown): answer is ResponseRecord => listIn(answer, "blocks");
