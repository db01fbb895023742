import { journey } from "./journey.mts";

journey(
  "a store's section leaves the home feed once the server knows that the user dislikes the store",
  "/",
  async ({ page, server, expectErrors }) => {
    await page.getByRole("button", { name: "Get started" }).click();
    const label = await page
      .getByLabel(/^More about /)
      .first()
      .getAttribute("aria-label");
    const menu = page.getByLabel(label ?? "", { exact: true });
    const hide = async () => {
      await menu.click();
      await page.getByText("Not interested in this store").click();
      await page.getByText("I don't like this store").click();
    };

    expectErrors(/503/);
    await fetch(`${server}/control`, {
      method: "POST",
      body: JSON.stringify({ operations: { RecommendationHide: { status: 503, times: 1 } } }),
    });
    await hide();
    await page.getByTestId("Toast").getByText("Something went wrong").waitFor();
    await hide();
    await page.getByTestId("Toast").getByText("Thanks, you'll see less").waitFor();
    await menu.waitFor({ state: "detached" });
  },
);
