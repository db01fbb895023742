// A generator for codegen.ts: ready-made documents of a file's operations and fragments. Each holds only its own
// definition and names the fragments that it spreads: the usual generator writes them all into every document.
const { dirname, relative } = require("node:path");
const { visit } = require("graphql");

const KINDS = { query: "Query", mutation: "Mutation", subscription: "Subscription" };

module.exports = {
  plugin(_schema, files, { fragmentImports }) {
    const definitions = files.flatMap(({ document }) => document.definitions);
    return {
      prepend: [
        'import type { TypedDocumentNode } from "@graphql-typed-document-node/core";',
        'import { documentOf } from "@/core/lib/graphqlDocument";',
        ...fragmentImports.flatMap(importOf),
      ],
      content: definitions.map(documentOf).join("\n"),
    };
  },
};

function importOf({ outputPath, importSource: { path, identifiers } }) {
  const names = identifiers.filter(({ kind }) => kind === "document").map(({ name }) => name);
  const from = relative(dirname(outputPath), path).replace(/\.ts$/, "");
  return names.length
    ? [`import { ${names.join(", ")} } from "${from.startsWith(".") ? from : `./${from}`}";`]
    : [];
}

function documentOf(definition) {
  const spread = new Set();
  visit(definition, { FragmentSpread: ({ name }) => void spread.add(`${name.value}FragmentDoc`) });
  const text = JSON.stringify(definition, (key, value) =>
    key === "loc" || (Array.isArray(value) && !value.length) ? undefined : value,
  );
  const name = definition.name.value;
  const kind = KINDS[definition.operation];
  const [constant, types] = kind
    ? [`${name}Document`, `${name}${kind}, ${name}${kind}Variables`]
    : [`${name}FragmentDoc`, `${name}Fragment, unknown`];
  return `export const ${constant}: TypedDocumentNode<${types}> = documentOf(${text}, () => [${[...spread].join(", ")}]);`;
}
