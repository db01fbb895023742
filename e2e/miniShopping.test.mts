import { journey } from "./journey.mts";
import { choosePhoto, signInAsKnownShopper } from "./shopper.mts";

journey(
  "a photo finds a product, which is then among the favorites",
  "/mini/search-image",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    await page.getByRole("button", { name: "Search with a photo" }).tap();
    await choosePhoto(page, "Choose a photo", "Allow access");
    await page.screenshot({ path: "/tmp/jour-c.png" });
    const find = page.getByRole("button", { name: /, \$/ }).first();
    const [title = ""] = (await find.getAttribute("aria-label"))?.split(",") ?? [];
    const heart = page.getByRole("button", { name: "Favorite", exact: true }).first();
    await heart.tap();
    await heart.and(page.locator("[aria-selected=true]")).waitFor();
    await page.goto(new URL("/favorites", page.url()).href);
    await page.getByText(title).first().waitFor();
  },
);
