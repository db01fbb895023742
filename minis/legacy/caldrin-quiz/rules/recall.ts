import type { Answer, MessagesRecord } from "../records";

/** The service's texts as HTML, with what the user has answered. */
export const replaceRecallValues = (
  text: string,
  answers: readonly Answer[],
  messages: MessagesRecord | undefined,
  placeholder = "_ _ _ _",
) =>
  toHtml(
    text.replace(/\{\{slide:([A-Za-z0-9_]+)\}\}/g, (_, slideId) => {
      const recalls = answers.find(({ id }) => id === slideId)?.recalls ?? [];
      return recalls.length ? sentenceOf(recalls.map(escapeTyped), messages?.and ?? "and") : placeholder;
    }),
  );

const sentenceOf = (recalls: readonly string[], and: string) =>
  [recalls.slice(0, -1).join(", "), recalls.at(-1)].filter(Boolean).join(` ${and} `);

const entities: { [character: string]: string } = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "[": "&#91;",
};
/** Users type texts, no HTML and no links: a text with a link isn't shown. */
const escapeTyped = (text: string) => text.replace(/[&<>"[]/g, (character) => entities[character] ?? "");

/** Stands for the end of a line. */
const LINE_MARK = "↵";

const toHtml = (text: string) =>
  text
    .replace(/!\[(.+?)\]\((.+?)\)/g, '<img src="$2" alt="$1">')
    .replace(/\[(.+?)\]\((.+?)\)/g, '<a href="$2" target="_blank">$1</a>')
    .replace(/\*\*\*([^*]*)\*\*\*/g, "<b><i>$1</i></b>")
    .replace(/\*\*([^*]*)\*\*/g, "<b>$1</b>")
    .replace(/\*([^*]*)\*/g, "<i>$1</i>")
    .replace(/### ([^↵]*)↵/g, "<h3>$1</h3>")
    .replace(/## ([^↵]*)↵/g, "<h2>$1</h2>")
    .replace(/# ([^↵]*)↵/g, "<h1>$1</h1>")
    .replaceAll(LINE_MARK, "<br>");
