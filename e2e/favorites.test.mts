import { journey } from "./journey.mts";

journey("a product is saved for good, unless it is refused", "/", async ({ page, expectErrors, control }) => {
  await page.getByRole("button", { name: "Get started" }).tap();
  const feed = page.getByTestId("feed");
  const heart = (title: string, isFilled: boolean) =>
    feed.getByLabel(isFilled ? `Remove ${title} from favorites` : `Add ${title} to favorites`).first();
  const nextTitle = async () => {
    const label = await feed
      .getByLabel(/^Add .+ to favorites$/)
      .first()
      .getAttribute("aria-label");
    return label?.replace(/^Add | to favorites$/g, "") ?? "";
  };
  const answerTo = (operation: string) =>
    page.waitForResponse((response) => !!response.request().postData()?.includes(`"${operation}"`));

  const liked = await nextTitle();
  const saved = answerTo("FavoriteAdd");
  await heart(liked, false).tap();
  await heart(liked, true).waitFor();
  await saved;

  const freshFeed = answerTo("HomeFeed");
  await page.reload();
  const told = await (await freshFeed).text();
  if (!told.includes('"inDefaultProductList":true')) throw new Error("The next feed does not know of it");
  await heart(liked, true).waitFor();

  const switches = { operations: { FavoriteAdd: { status: 503 } } };
  await control(switches);
  expectErrors(/503/);
  const refused = await nextTitle();
  await heart(refused, false).tap();
  await page.getByTestId("Toast").getByText("We couldn’t save this").waitFor();
  await heart(refused, false).waitFor();
});
