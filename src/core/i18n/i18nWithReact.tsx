import { Fragment, type ReactNode } from "react";
import { t } from "./translator";

const MARK = "__$__";

/** A translated sentence with views, such as a bold name or a link, in the places of its parameters. */
export function i18nWithReact(key: string, elements: Record<string, ReactNode> = {}): ReactNode[] {
  const params = Object.entries(elements).map(([name, element]) => [
    name,
    // A number can choose the plural form.
    typeof element === "number" ? element : MARK + name + MARK,
  ]);
  return t(key, Object.fromEntries(params))
    .split(MARK)
    .map((piece, position) => (position % 2 === 0 ? piece : elements[piece]))
    .filter((node) => node !== "")
    .map((node, position) => <Fragment key={String(position)}>{node}</Fragment>);
}
