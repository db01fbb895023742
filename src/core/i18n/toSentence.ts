import { t } from "./translator";

/** "Ada, Ben and Cleo". Written out because the phones' engine cannot join lists. */
export function toSentence(items: readonly (string | number)[]): string {
  const last = items.at(-1);
  if (last === undefined) return "";
  if (items.length === 1) return String(last);
  return t("Common.Sentence", { items: items.slice(0, -1).join(t("Common.SentenceComma")), last });
}
