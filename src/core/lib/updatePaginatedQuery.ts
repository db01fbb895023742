import { isEqual } from "es-toolkit/predicate/isEqual";

interface Options {
  /** A connection's members, where a schema calls them otherwise. */
  nodes?: string;
  pageInfo?: string;
  /**
   * What the list asks for at the moment. Needed where that changes while the list stands, as with a search: the
   * cursors of two texts can be the same.
   */
  shown?: () => object | undefined;
}

interface NextPage {
  fetchMoreResult?: unknown;
  /** What the page was asked with; the client hands it over. */
  variables?: object;
}

type Fields = { [name: string]: unknown };

/**
 * The merge for `fetchMore` of every list with cursors: `updateQuery: updatePaginatedQuery("user.orders")`
 * appends the next page's nodes at the dotted path and takes its page info.
 */
export const updatePaginatedQuery =
  (path: string, options?: Options) =>
  <Data>(previous: Data, next: NextPage): Data =>
    updatePaginatedQueryAtPath(previous, next, path, options);

/**
 * The same for callers with an update function of their own. A page with a missing part changes nothing, nor does
 * one that no longer follows: the list was asked for anew meanwhile, and has its own next page.
 */
export function updatePaginatedQueryAtPath<Data>(
  previous: Data,
  { fetchMoreResult, variables }: NextPage,
  path: string,
  { nodes = "nodes", pageInfo = "pageInfo", shown }: Options = {},
): Data {
  const steps = path.split(".");
  const before = read(previous, steps);
  const page = read(fetchMoreResult, steps);
  if (!before || !page?.[pageInfo]) return previous;
  const after = (variables as Fields | undefined)?.after;
  if (after !== undefined && after !== (before[pageInfo] as Fields | null)?.endCursor) return previous;
  if (shown && !isEqual(withoutPage(variables), withoutPage(shown()))) return previous;
  const merged = {
    ...before,
    [nodes]: [...list(before[nodes]), ...list(page[nodes])],
    [pageInfo]: page[pageInfo],
  };
  return replace(previous, steps, merged) as Data;
}

/** Where the list at the dotted path ends, and whether it goes on. */
export const pageInfoAt = (data: unknown, path: string) =>
  read(data, path.split("."))?.pageInfo as
    | { hasNextPage?: boolean; endCursor?: string | null }
    | null
    | undefined;

/** What is asked for, whatever the page. */
const withoutPage = (variables: object | undefined) => ({ ...variables, after: undefined, first: undefined });

const list = (value: unknown) => (Array.isArray(value) ? value : []);

const read = (data: unknown, steps: string[]) =>
  steps.reduce<unknown>((value, step) => (value as Fields | null | undefined)?.[step], data) as
    | Fields
    | null
    | undefined;

/** A copy with another value at the path, which can lead through lists. */
function replace(data: unknown, [step, ...rest]: string[], value: unknown): unknown {
  if (step === undefined) return value;
  const copy = (Array.isArray(data) ? [...data] : { ...(data as Fields) }) as Fields;
  copy[step] = replace(copy[step], rest, value);
  return copy;
}
