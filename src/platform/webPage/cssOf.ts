import { kebabCase } from "es-toolkit/string/kebabCase";

/** What style sheets call by other names. */
const names: { readonly [name: string]: string } = {
  marginHorizontal: "margin-inline",
  marginVertical: "margin-block",
  paddingHorizontal: "padding-inline",
  paddingVertical: "padding-block",
};
const numbers = ["fontWeight", "opacity"];

/** The style of a native view as a web page has it. */
export const cssOf = (style: object = {}) =>
  Object.entries(style)
    .map(([name, value]) => {
      const isLength = typeof value === "number" && !numbers.includes(name);
      return `${names[name] ?? kebabCase(name)}: ${value}${isLength ? "px" : ""};`;
    })
    .join(" ");
