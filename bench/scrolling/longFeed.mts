import type { Page } from "playwright-core";

/** Lets a page get a home feed of so many sections at once, made of the server's own. */
export const makeFeedLong = (page: Page, server: string, length: number) =>
  page.route("**/graphql", async (route) => {
    const operation = route.request().postDataJSON();
    if (operation?.operationName !== "HomeFeed") return route.continue();
    const variables = { ...operation.variables, first: 30 };
    const response = await route.fetch({ url: `${server}/graphql`, postData: { ...operation, variables } });
    const answer = await response.json();
    const { sections } = answer.data?.feed ?? {};
    if (sections) {
      const { nodes } = sections;
      sections.nodes = Array.from({ length }, (_, index) => {
        const section = nodes[index % nodes.length];
        return { ...section, id: `${section.id}-${index}` };
      });
      sections.pageInfo.hasNextPage = false;
    }
    await route.fulfill({ response, json: answer });
  });
