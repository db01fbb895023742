import type { Page } from "playwright-core";

interface List {
  nodes: object[];
  pageInfo: { hasNextPage: boolean; endCursor: string | null };
}

interface LongAnswer {
  /** The local server's address. */
  server: string;
  operation: string;
  /** Of the whole list. */
  length: number;
  /** Default: all at once. */
  pageSize?: number;
  /** Other variables for the server. */
  variables?: object;
  /** Tells the list's requests from those of others, where these ask the same. */
  isOfList?: (variables: { first?: number }) => boolean;
  // The shape of the answer is the operation's.
  // biome-ignore lint/suspicious/noExplicitAny: see above
  list: (data: any) => List | undefined;
}

/** Lets a page get a list of any length, made of the entries that the server has. */
export const answerLong = (
  page: Page,
  { server, operation, length, pageSize = length, variables, isOfList = () => true, list }: LongAnswer,
) =>
  page.route("**/graphql", async (route) => {
    const sent = route.request().postDataJSON();
    if (sent?.operationName !== operation || !isOfList(sent.variables)) return route.fallback();
    const first = Number(sent.variables.after ?? 0);
    const postData = { ...sent, variables: { ...sent.variables, ...variables, after: null } };
    const response = await route.fetch({ url: `${server}/graphql`, postData });
    const answer = await response.json();
    const found = list(answer.data ?? {});
    if (found) {
      const { nodes, pageInfo } = found;
      const end = Math.min(first + pageSize, length);
      found.nodes = Array.from({ length: end - first }, (_, index) =>
        copy(nodes[(first + index) % nodes.length], first + index),
      );
      found.pageInfo = { ...pageInfo, hasNextPage: end < length, endCursor: `${end}` };
    }
    await route.fulfill({ response, json: answer });
  });

/** What has an id of its own is kept on its own. */
const copy = (node: object | undefined, index: number) =>
  JSON.parse(JSON.stringify(node), (key, value) =>
    key === "id" && typeof value === "string" ? `${value}-${index}` : value,
  );

/** Lets a page get a home feed of so many sections at once. */
export const makeFeedLong = (page: Page, server: string, length: number) =>
  answerLong(page, {
    server,
    operation: "HomeFeed",
    length,
    variables: { first: 30 },
    list: (data) => data.feed?.sections,
  });
