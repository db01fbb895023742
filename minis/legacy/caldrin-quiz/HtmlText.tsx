import { HtmlView } from "@app/minis-sdk/html";
import { useContext } from "react";
import { useWindowDimensions } from "react-native";
import { QuizBasicContext } from "./contexts";
import { replaceRecallValues } from "./rules/recall";

export const TEXT_COLOR = "#0F1721";

interface Props {
  text: string | undefined;
  /** The tag around it, which has the style. */
  surround?: string;
  /** CSS, each declaration with its semicolon. */
  style?: string;
}

/** A text of the quiz service. Those with links or films are not shown. */
export function HtmlText({ text, surround = "div", style = "" }: Props) {
  const { width } = useWindowDimensions();
  const { answers = [], messages } = useContext(QuizBasicContext);
  if (!text) return null;
  const body = replaceRecallValues(text, answers, messages, "_ _ _ _");
  if (/<(source|a)[^>]*>/i.test(body)) return null;
  const look = `${style}text-align: center; margin-left: 12px; margin-right: 12px;`;
  const html = surround ? `<${surround} style="${look}">${body}</${surround}>` : body;
  return <HtmlView html={html} width={width} />;
}
