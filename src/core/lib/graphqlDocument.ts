import type { DocumentNode } from "graphql";

/**
 * A generated document: its own definition, with the fragments that it spreads and theirs. These are looked up when the
 * document is first read, since the fragments of two files can name each other.
 */
export const documentOf = (definition: unknown, fragments: () => readonly DocumentNode[]): DocumentNode => ({
  kind: "Document" as DocumentNode["kind"],
  get definitions() {
    const own = definition as DocumentNode["definitions"][number];
    const definitions = [...new Set([own, ...fragments().flatMap((fragment) => fragment.definitions)])];
    Object.defineProperty(this, "definitions", { value: definitions, enumerable: true });
    return definitions;
  },
});
