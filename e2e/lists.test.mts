// What shoppers save, and the collections they keep it in.
import { journey } from "./journey.mts";
import { addRobeToCart, getStarted, signInAsKnownShopper } from "./shopper.mts";

journey("a collection is made, renamed and deleted", "/", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.goto(new URL("/favorites", page.url()).href);
  await page.getByRole("button", { name: "New collection" }).tap();
  await page.getByRole("textbox", { name: "Name" }).fill("Balcony");
  await page.getByRole("button", { name: "Create", exact: true }).tap();
  await page.getByRole("button", { name: "Balcony" }).tap();
  await page.getByText("Nothing in here yet").waitFor();

  await page.getByRole("button", { name: "More options" }).tap();
  await page.getByText("Edit collection").tap();
  await page.getByRole("textbox", { name: "Name" }).fill("Roof garden");
  await page.getByRole("button", { name: "Save", exact: true }).tap();
  await page.getByRole("heading", { name: "Roof garden" }).waitFor();

  await page.getByRole("button", { name: "More options" }).tap();
  await page.getByText("Delete", { exact: true }).tap();
  await page.getByRole("button", { name: "Delete", exact: true }).tap();
  await page.getByRole("button", { name: "Summer house" }).waitFor();
  await page.getByRole("button", { name: "Roof garden" }).waitFor({ state: "detached" });
});

journey("what is saved for later leaves the cart, and goes into a collection", "/", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.goto(new URL("/p/100104", page.url()).href);
  await addRobeToCart(page);
  await page.getByRole("button", { name: /^More options for Birch/ }).tap();
  await page.getByRole("button", { name: "Save for later" }).tap();
  await page.getByRole("switch", { name: "Add to Summer house" }).tap();
  await page.getByRole("switch", { name: "Remove from Summer house" }).waitFor();
  await page.keyboard.press("Escape");
  await page.getByText("Ink / M").waitFor({ state: "detached" });
});

journey(
  "a friend joins a new collection, and sees what came into it from the cart",
  "/",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    await page.goto(new URL("/p/100104", page.url()).href);
    await addRobeToCart(page);
    await page.getByRole("button", { name: /^More options for Birch/ }).tap();
    await page.getByRole("button", { name: "Save for later" }).tap();
    await page.getByText("New collection", { exact: true }).tap();
    await page.getByRole("textbox", { name: "Name" }).fill("For the coast");
    await page.getByRole("button", { name: "Create", exact: true }).tap();
    await page.getByRole("switch", { name: "Remove from For the coast" }).waitFor();
    await page.keyboard.press("Escape");
    await page.getByText("Ink / M").waitFor({ state: "detached" });

    await page.getByRole("button", { name: "View For the coast" }).tap();
    const answer = page.waitForResponse(
      (each) => !!each.request().postData()?.includes("ProductListInviteUrl"),
    );
    await page.getByRole("button", { name: "Invite others", exact: true }).tap();
    const [link] = (await (await answer).text()).match(/\/collections\/[^"]+/) ?? [];

    const friends = await page.context().browser()?.newContext({ hasTouch: true });
    if (!friends || !link) throw new Error("Nobody was invited");
    const friend = await friends.newPage();
    await friend.goto(new URL(link, page.url()).href);
    await getStarted(friend);
    await friend.getByRole("button", { name: "Join collection" }).tap();
    await friend.getByRole("heading", { name: "For the coast" }).waitFor();
    await friend.getByText("Birch Printed House Robe", { exact: true }).last().waitFor();
    await friends.close();
  },
);
