// Flings through a long home feed.
import type { Page } from "playwright-core";
import { runApp } from "../e2e/runningApp.mts";
import { fling } from "./scrolling/fling.mts";

const SECTIONS = 200;

const [folder] = process.argv.slice(2);
const app = await runApp(folder);
// A file first: what follows must know the page before the app starts.
const { page } = await app.open("/metadata.json");
await makeFeedLong(page);
await takePhotographs(page);
await page.goto(new URL("/", page.url()).href);
await page.getByRole("button", { name: "Get started" }).tap();
await page.getByTestId("feed").getByText("Picked for you").first().waitFor();
await page.waitForLoadState("networkidle", { timeout: 10_000 }).catch(() => undefined);

const { late, elements } = await fling(page.getByTestId("feed"));
await app.stop();

const middle = Math.floor(elements.length / 2);
const growth = Math.max(...elements.slice(middle)) / Math.max(...elements.slice(0, middle));
console.log(`share of late frames while ${SECTIONS} sections are flung: ${late.toFixed(3)}`);
console.log(`elements in the second half of that feed, against the first: ${growth.toFixed(2)}`);

/** Repeats the server's sections. */
async function makeFeedLong(page: Page) {
  await page.route("**/graphql", async (route) => {
    const operation = route.request().postDataJSON();
    if (operation?.operationName !== "HomeFeed") return route.continue();
    const variables = { ...operation.variables, first: 30 };
    const response = await route.fetch({
      url: `${app.server}/graphql`,
      postData: { ...operation, variables },
    });
    const answer = await response.json();
    const { sections } = answer.data?.feed ?? {};
    if (sections) {
      const { nodes } = sections;
      sections.nodes = Array.from({ length: SECTIONS }, (_, index) => {
        const section = nodes[index % nodes.length];
        return { ...section, id: `${section.id}-${index}` };
      });
      sections.pageInfo.hasNextPage = false;
    }
    await route.fulfill({ response, json: answer });
  });
}

/** Shops have photographs. The server's drawings would cost the browser more than all the rest. */
function takePhotographs(page: Page) {
  return page.route("**/cdn/**", (route) => {
    const url = new URL(route.request().url());
    url.searchParams.set("format", "png");
    return route.continue({ url: url.href });
  });
}
