import { t } from "@/core/i18n/translator";
import { numberFormat } from "./numberFormat";

/** A place where a line may break, though nothing shows there. */
export const linebreakHint = "\u200B";

export const pluralize = (count: number, singular: string, plural: string) =>
  count === 1 ? singular : plural;

export const pluralizeWithNumber = (count: number, singular: string, plural: string) =>
  `${humanReadableLargeNumber(count)} ${pluralize(count, singular, plural)}`;

export const humanReadableLargeNumber = (value: number) => numberFormat().format(value);

export function truncate(text: string, max: number) {
  // Not by the text's own length, which would cut an emoji in half.
  const characters = [...text];
  return characters.length > max ? `${characters.slice(0, max).join("")}...` : text;
}

/** Lets screen readers read a code digit by digit. */
export const numbersAsDigits = (text: string) => [...text].join(" ");

export const toTitleCase = (text: string) =>
  text
    .split(" ")
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(" ");

export const numberOfWords = (text: string) => text.split(" ").filter(Boolean).length;

/** The leading words that fit, after a blank. */
export function stripWordsToFit(text: string, maxLength: number, reserved = 0): string {
  let fitting = "";
  for (const word of text.split(" ")) {
    const candidate = `${fitting} ${word}`;
    if (candidate.length > maxLength - reserved) break;
    fitting = candidate;
  }
  return fitting.trimEnd();
}

interface EllipsisOptions {
  /** The text as it was laid out. */
  textLines: readonly string[];
  appendedString: string;
  lineCutOff?: number;
  maxCharactersPerLine: number;
}

/** A text cut after some lines, with room for what invites to read on. */
export function toEllipsisText({
  textLines,
  appendedString,
  lineCutOff = textLines.length,
  maxCharactersPerLine,
}: EllipsisOptions) {
  const ellipsis = t("Common.Ellipsis");
  const lines = textLines.slice(0, lineCutOff);
  const cutLine = lines[lineCutOff - 1];
  if (cutLine !== undefined) {
    const reserved = (ellipsis + appendedString).length;
    lines[lineCutOff - 1] = stripWordsToFit(cutLine, maxCharactersPerLine, reserved);
  }
  const preEllipsisText = lines.join("").trimEnd();
  const ellipsisText = preEllipsisText + ellipsis;
  return {
    fullText: `${ellipsisText} ${appendedString}`,
    ellipsisText,
    preEllipsisText,
    postEllipsisText: appendedString,
  };
}
