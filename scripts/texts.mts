// Checks that every text a user reads comes from the translator, and that the English texts have its key.
import { readFileSync } from "node:fs";
import { type types as Babel, parseSync } from "@babel/core";
import { readSources, report } from "./files.mts";

type Texts = { [key: string]: string | Texts };

const joined = "src/app/roomTexts.ts";
const shownProps = [
  "accessibilityHint",
  "accessibilityLabel",
  "alt",
  "aria-label",
  "label",
  "placeholder",
  "subtitle",
  "text",
  "title",
];

// Node warns about a module in a package that doesn't say which kind its modules are; Metro needs it so.
process.removeAllListeners("warning");
const rooms = [...readFileSync(joined, "utf8").matchAll(/from "@\/(.+texts\.en)"/g)];
const english = await Promise.all(
  rooms.map(async ([, path]): Promise<Texts> => (await import(`../src/${path}.ts`)).default),
);

const findings: string[] = [];
for (const { path, text } of readSources("src/**/*.{ts,tsx}")) {
  if (/\.test\.tsx?$|^src\/(testing|developer)\//.test(path)) continue;
  const isView = path.endsWith("x");
  if (!isView && !text.includes("t(")) continue;
  const tree = parseSync(text, {
    babelrc: false,
    configFile: false,
    parserOpts: { plugins: isView ? ["typescript", "jsx"] : ["typescript"] },
  });
  visit(tree, (node) => {
    for (const fault of faultsOf(node)) findings.push(`${path}:${node.loc?.start.line} ${fault}`);
  });
}
report(findings, "Every text is translated");

function faultsOf(node: Babel.Node): string[] {
  switch (node.type) {
    case "CallExpression": {
      if (node.callee.type !== "Identifier" || node.callee.name !== "t") return [];
      const missing = literalsIn(node.arguments[0]).filter(
        (key) => !english.some((texts) => has(texts, key)),
      );
      return missing.map((key) => `no text "${key}" in the texts.en.ts files that ${joined} joins`);
    }
    case "JSXText":
      return untranslated([node.value]);
    case "JSXElement":
    case "JSXFragment":
      return untranslated(
        node.children.flatMap((child) =>
          child.type === "JSXExpressionContainer" ? literalsIn(child.expression) : [],
        ),
      );
    case "JSXAttribute":
      return shownProps.includes(String(node.name.name))
        ? untranslated(
            literalsIn(node.value?.type === "JSXExpressionContainer" ? node.value.expression : node.value),
          )
        : [];
    default:
      return [];
  }
}

function untranslated(texts: string[]) {
  return texts.filter((text) => /\p{L}/u.test(text)).map((text) => `"${text.trim()}" is not translated`);
}

/** The strings that an expression can give, as far as they stand there. */
function literalsIn(node: Babel.Node | null | undefined): string[] {
  switch (node?.type) {
    case "StringLiteral":
      return [node.value];
    case "ConditionalExpression":
      return [...literalsIn(node.consequent), ...literalsIn(node.alternate)];
    case "LogicalExpression":
      return literalsIn(node.right);
    default:
      return [];
  }
}

function has(texts: Texts, key: string) {
  const found = key.split(".").reduce<string | Texts | undefined>((group, part) => {
    return typeof group === "object" ? group[part] : undefined;
  }, texts);
  // A text with plural forms is a group with an "other".
  return typeof found === "string" || typeof found?.other === "string";
}

function visit(node: unknown, look: (node: Babel.Node) => void) {
  if (Array.isArray(node)) {
    for (const item of node) visit(item, look);
  } else if (node && typeof node === "object" && "type" in node) {
    if ("loc" in node) look(node as Babel.Node);
    for (const value of Object.values(node)) if (typeof value === "object") visit(value, look);
  }
}
