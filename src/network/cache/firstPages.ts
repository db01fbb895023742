import type { StoreValue } from "@apollo/client/cache";
import isPlainObject from "es-toolkit/compat/isPlainObject";
import { mapValues } from "es-toolkit/object/mapValues";

type Sections = { nodes: unknown[]; pageInfo: object };

/**
 * A feed as it was before the user scrolled on: the next start reads it before it can show anything. Where it goes on
 * is left open, since the cursor known is that of the last page.
 */
export function toFirstPage(answer: StoreValue): StoreValue {
  if (!isPlainObject(answer) || (answer as { __typename?: string }).__typename !== "Feed") return answer;
  return mapValues(answer as Record<string, StoreValue>, (value, name) => {
    const first = Number(/^sections\(.*"first":(\d+)/.exec(name)?.[1]);
    const { nodes, pageInfo } = (value ?? {}) as Partial<Sections>;
    if (!nodes || !(nodes.length > first)) return value;
    return {
      ...(value as object),
      nodes: nodes.slice(0, first),
      pageInfo: { ...pageInfo, hasNextPage: true, endCursor: null },
    };
  });
}
