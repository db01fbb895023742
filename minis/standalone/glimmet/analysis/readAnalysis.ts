// Models write what they like: nothing of theirs reaches a screen unread.
import type { SkinAnalysisResult } from "../types";
import { NO_PERSON, UselessAnswerError } from "./messages";

type Fields = Record<string, unknown>;

const fieldsOf = (value: unknown): Fields => (typeof value === "object" && value ? (value as Fields) : {});
const textOf = (value: unknown) => (typeof value === "string" ? value : "");
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** The entries that have all these texts. */
const entriesOf = <Name extends string>(value: unknown, names: readonly Name[]) =>
  listOf(value)
    .map(fieldsOf)
    .filter((entry): entry is Record<Name, string> => names.every((name) => textOf(entry[name]).trim()));

const required = [
  "skinType",
  "shortDescription",
  "generalDescription",
  "skinConcerns",
  "productRecommendations",
  "skinRoutine",
  "skincareTips",
] as const satisfies readonly (keyof SkinAnalysisResult)[];

/** An analysis that every screen can show; undefined if a part of it is missing. */
export function readAnalysis(value: unknown): SkinAnalysisResult | undefined {
  const fields = fieldsOf(value);
  // Without the skin's type nothing can be said of it, shared or looked up.
  if (!required.every((name) => fields[name]) || !textOf(fields.skinType)) return undefined;
  const routine = fieldsOf(fields.skinRoutine);
  const stepsOf = (steps: unknown) => entriesOf(steps, ["product", "instruction"]);
  return {
    skinType: textOf(fields.skinType),
    shortDescription: textOf(fields.shortDescription),
    generalDescription: textOf(fields.generalDescription),
    skinConcerns: entriesOf(fields.skinConcerns, ["concern", "simpleExplanation"]),
    productRecommendations: listOf(fields.productRecommendations).map((group) => ({
      recommendations: entriesOf(fieldsOf(group).recommendations, [
        "keyIngredient",
        "explanation",
        "productType",
      ]).map((recommendation) => ({
        ...recommendation,
        searchParams: textOf((recommendation as Fields).searchParams),
      })),
    })),
    skinRoutine: { morning: stepsOf(routine.morning), evening: stepsOf(routine.evening) },
    skincareTips: listOf(fields.skincareTips).map(textOf).filter(Boolean),
  };
}

/** The analysis in a model's text, which may stand in a fence. */
export function readOutput(output: unknown): SkinAnalysisResult {
  const text = textOf(output);
  if (!text) {
    throw new UselessAnswerError("Received invalid response from analysis service. Please try again.");
  }
  const result = readAnalysis(parse(text));
  if (result) return result;
  throw new UselessAnswerError("Incomplete analysis results. Please try again with a clearer picture.");
}

function parse(text: string): unknown {
  const [, fenced] = /```(?:json)?\s*([\s\S]*?)```/.exec(text) ?? [];
  try {
    return JSON.parse(fenced || text);
  } catch (cause) {
    // In place of an analysis the model may say what is wrong with the photo.
    if (text.includes(NO_PERSON)) throw new Error(NO_PERSON, { cause });
    throw new UselessAnswerError("Could not process analysis results. Please try again.", { cause });
  }
}
