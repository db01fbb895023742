import { journey } from "./journey.mts";
import { signInAsKnownShopper } from "./shopper.mts";

journey("an order that has come leaves what is under way, in the list and on home", "/", async ({ page }) => {
  await signInAsKnownShopper(page);
  const onHome = page.getByTestId("feed").getByText("Out for delivery");
  await onHome.first().waitFor();

  await page.getByRole("tab", { name: "Orders" }).tap();
  const inList = page.getByTestId("orders_list").getByRole("button", { name: /^Ottilie & Wrenfield/ });
  await inList.tap();
  await page.getByRole("button", { name: "More for this order" }).tap();
  await page.getByText("Mark as delivered").tap();
  await page.getByText("Order #1132 · Delivered").waitFor();
  await page.goBack();
  await inList.waitFor({ state: "detached" });

  await page.getByRole("tab", { name: "Home" }).tap();
  await onHome.waitFor({ state: "detached" });
});
