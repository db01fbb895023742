/** A connection's members, where a schema calls them otherwise. */
interface Keys {
  nodes?: string;
  pageInfo?: string;
}

type Fields = { [name: string]: unknown };

/**
 * The merge for `fetchMore` of every list with cursors: `updateQuery: updatePaginatedQuery("user.orders")`
 * appends the next page's nodes at the dotted path and takes its page info.
 */
export const updatePaginatedQuery =
  (path: string, keys?: Keys) =>
  <Data>(previous: Data, next: { fetchMoreResult?: unknown }): Data =>
    updatePaginatedQueryAtPath(previous, next, path, keys);

/** The same for callers with an update function of their own. A page with a missing part changes nothing. */
export function updatePaginatedQueryAtPath<Data>(
  previous: Data,
  { fetchMoreResult }: { fetchMoreResult?: unknown },
  path: string,
  { nodes = "nodes", pageInfo = "pageInfo" }: Keys = {},
): Data {
  const steps = path.split(".");
  const before = read(previous, steps);
  const page = read(fetchMoreResult, steps);
  if (!before || !page?.[pageInfo]) return previous;
  const merged = {
    ...before,
    [nodes]: [...list(before[nodes]), ...list(page[nodes])],
    [pageInfo]: page[pageInfo],
  };
  return replace(previous, steps, merged) as Data;
}

const list = (value: unknown) => (Array.isArray(value) ? value : []);

const read = (data: unknown, steps: string[]) =>
  steps.reduce<unknown>((value, step) => (value as Fields | null | undefined)?.[step], data) as
    | Fields
    | null
    | undefined;

/** A copy with another value at the path. */
function replace(data: unknown, [step, ...rest]: string[], value: unknown): unknown {
  if (step === undefined) return value;
  const fields = data as Fields;
  return { ...fields, [step]: replace(fields[step], rest, value) };
}
