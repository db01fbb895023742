import { useProductSearchDeprecated } from "@app/minis-sdk";
import { uniqBy } from "es-toolkit/array/uniqBy";
import { useMemo, useState } from "react";
import { PRODUCT_IDENTIFICATION_ERROR } from "./readAnswer";

type Products = NonNullable<ReturnType<typeof useProductSearchDeprecated>["products"]>;

interface Options {
  queries?: readonly string[];
  /** Of each search. Default 20. */
  first?: number;
  /** Default true. */
  includeSensitive?: boolean;
}

/** Searches for products in six ways at once. One set of queries is searched for once. */
export function useProductQueries({ queries = [], first = 20, includeSensitive = true }: Options = {}) {
  const [one, two, three, four, five, six] = queries;
  // The second one then finds only what the first has.
  const firstOfAll = one === two ? 2 * first : first;
  const lists = [
    useFirstAnswer(one, firstOfAll, includeSensitive),
    useFirstAnswer(two, first, includeSensitive),
    useFirstAnswer(three, first, includeSensitive),
    useFirstAnswer(four, first, includeSensitive),
    useFirstAnswer(five, first, includeSensitive),
    useFirstAnswer(six, first, includeSensitive),
  ];
  // What comes in above a product would move it away from under the finger: a list waits for those before it.
  const missing = lists.indexOf(undefined);
  const shown = missing < 0 ? lists : lists.slice(0, missing);
  const numberOfQueries = lists.filter(Boolean).length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each list comes once and stays.
  const products = useMemo(
    () =>
      uniqBy(
        shown.flatMap((list) => (Array.isArray(list) ? list : [])),
        ({ id }) => id,
      ),
    [shown.length],
  );
  return {
    products,
    isLoading: missing >= 0,
    /** No search has answered, and one at least should have. */
    hasFailed: missing < 0 && lists.includes("failed") && !lists.some((list) => Array.isArray(list)),
    numberOfQueries,
  };
}

/** A newer answer that follows one from the cache changes nothing. */
function useFirstAnswer(query: string | undefined, first: number, includeSensitive: boolean) {
  const skip = !query || query === PRODUCT_IDENTIFICATION_ERROR;
  const { loading, products } = useProductSearchDeprecated({ query, first, includeSensitive, skip });
  const answer: Products | "failed" | "skipped" | undefined = skip
    ? "skipped"
    : (products ?? (loading ? undefined : "failed"));
  const [settled, setSettled] = useState(answer);
  if (!settled && answer) setSettled(answer);
  return settled ?? answer;
}
