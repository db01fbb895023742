import { type FragmentDefinitionNode, parse, type SelectionSetNode } from "graphql";

type Fields = Record<string, unknown>;

/**
 * An operation's answer as a server gives it: every field that is asked for and that the test leaves out is null.
 * `possibleTypes` are those of its schema.
 */
export function completeAnswer(
  query: string,
  answer: unknown,
  possibleTypes: Readonly<Record<string, readonly string[]>>,
): unknown {
  const { definitions } = parse(query);
  const fragments = new Map<string, FragmentDefinitionNode>();
  for (const it of definitions) if (it.kind === "FragmentDefinition") fragments.set(it.name.value, it);
  const operation = definitions.find((it) => it.kind === "OperationDefinition");

  const complete = (value: unknown, set: SelectionSetNode | undefined): unknown => {
    if (!set || !value || typeof value !== "object") return value;
    if (Array.isArray(value)) return value.map((it) => complete(it, set));
    const fields: Fields = { ...value };
    fill(fields, value as Fields, set);
    return fields;
  };
  const fill = (fields: Fields, given: Fields, set: SelectionSetNode) => {
    for (const selection of set.selections) {
      if (selection.kind === "Field") {
        const name = selection.alias?.value ?? selection.name.value;
        if (name === "__typename") continue;
        fields[name] = complete(fields[name] ?? null, selection.selectionSet);
        continue;
      }
      const part = selection.kind === "FragmentSpread" ? fragments.get(selection.name.value) : selection;
      const type = part?.typeCondition?.name.value;
      const isOf =
        !type ||
        !given.__typename ||
        type === given.__typename ||
        possibleTypes[type]?.includes(String(given.__typename));
      if (part && isOf) fill(fields, given, part.selectionSet);
    }
  };
  return complete(answer, operation?.selectionSet);
}
