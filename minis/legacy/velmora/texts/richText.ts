import type { TextStyle } from "react-native";

/** A text as partners write it: blocks of styled runs, and lists of blocks. */
export interface InlineContent {
  content?: readonly TextNode[] | null;
}

/** A run has the type "text", an entry of a list "listItem". A type with "List" in it is a list, any other a paragraph. */
export interface TextNode {
  type?: string;
  text?: string;
  marks?: readonly Mark[] | null;
  attrs?: BlockAttributes | null;
  content?: readonly TextNode[] | null;
}

interface Mark {
  type: string;
  attrs?: { value?: unknown } | null;
}

export interface BlockAttributes {
  alignment?: TextStyle["textAlign"] | null;
  /** Times the font size. */
  line_height?: number | string | null;
}

type Marks = TextNode["marks"];

/** The text that stands for a node: itself, or how an entry of a list begins. */
export const getData = (node: TextNode | undefined): TextNode | undefined =>
  node?.type === "text" ? node : node?.content?.[0]?.content?.[0];

const getMark = (marks: Marks, type: string) =>
  String(marks?.find((mark) => mark.type === type)?.attrs?.value ?? "");

function getFontWeight(marks: Marks) {
  const weight = getMark(marks, "font_weight");
  return (/^(bold|normal|\d{3})$/.test(weight) ? weight : "normal") as TextStyle["fontWeight"];
}

function getFontSize(marks: Marks) {
  const size = getMark(marks, "font_size");
  return /\d{2}px/.test(size) ? Number(size.replace("px", "")) : 16;
}

function getColor(marks: Marks) {
  const color = getMark(marks, "font_color");
  return /^(rgb|#)/.test(color) && !color.includes("var") ? color : "#000";
}

export const getTextAlign = (alignment: BlockAttributes["alignment"]) => alignment ?? "left";

function getLineHeight(factor: BlockAttributes["line_height"], fontSize: number, name?: string) {
  const usual = name === "description" ? 1.4 : 1.1;
  return fontSize * (Number(factor ?? Number.NaN) || usual);
}

/** How a node's text looks. `name` is the whole text's: descriptions are set wider. */
export function getStyles(
  node: TextNode | undefined,
  block: BlockAttributes | null | undefined,
  name?: string,
) {
  const marks = getData(node)?.marks;
  const fontSize = getFontSize(marks);
  return {
    fontWeight: getFontWeight(marks),
    fontSize,
    lineHeight: getLineHeight(block?.line_height, fontSize, name),
    style: { color: getColor(marks) },
  };
}
