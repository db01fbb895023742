import assert from "node:assert/strict";
import { announcementButton, scrollToAnnouncement } from "./announcement.mts";
import { journey } from "./journey.mts";
import { getStarted, signInAsKnownShopper } from "./shopper.mts";
import { swipe, swipeUp } from "./swipe.mts";

journey("an order leads to its packages, which can be marked as delivered", "/order/1", async ({ page }) => {
  await getStarted(page);
  await page.getByText("Order #1132 · On its way").waitFor();
  await page.getByText("1 of 2").waitFor();
  await page.getByRole("button", { name: "Out for delivery" }).tap();

  const header = page.getByTestId("DeliveryScreenHeader");
  await header.getByText("Out for delivery").waitFor();
  await page.getByRole("button", { name: "See everything" }).tap();
  await page.getByTestId("DeliveryProgressSheet").getByText("Label created").waitFor();
  await page.getByRole("button", { name: "Close" }).tap();

  await page.getByTestId("DeliveryScreenStateButtonDelivery").tap();
  await header.getByText("Delivered", { exact: true }).waitFor();
  await page.goBack();
  await page.getByRole("button", { name: "Delivered, 1 of 2" }).waitFor();
});

journey("an archived package is kept apart, and comes back to the list", "/orders", async ({ page }) => {
  await signInAsKnownShopper(page);
  const list = page.getByTestId("orders_list");
  const parcel = list.getByRole("button", { name: /^Grandma’s quilt/ });
  const { y: place = 0 } = (await parcel.boundingBox()) ?? {};
  await swipeUp(page, parcel, 60);
  await page.waitForFunction(({ row, place }) => row && row.getBoundingClientRect().top < place - 20, {
    row: await parcel.elementHandle(),
    place,
  });
  await swipe(page, parcel, { from: 300, to: 40 });
  await page.getByRole("button", { name: "Archive" }).tap();
  await parcel.waitFor({ state: "detached" });

  await page.getByRole("button", { name: "More", exact: true }).tap();
  await page.getByText("Archived orders").tap();
  const archive = page.getByTestId("archived_deliveries");
  await archive.getByRole("link", { name: /^Grandma’s quilt/ }).tap();
  await page.getByRole("button", { name: "More for this package" }).tap();
  await page.getByText("Take out of the archive").tap();
  await page.goBack();
  await archive.getByRole("link", { name: /^Grandma’s quilt/ }).waitFor({ state: "detached" });
  await page.goBack();
  await parcel.waitFor();
});

journey(
  "an order that was swiped away comes back when the server refuses, and from the archive by its menu",
  "/orders",
  async ({ page, expectErrors, control }) => {
    await signInAsKnownShopper(page);
    const order = page.getByRole("button", { name: /^Velvet Meridian/ });
    const archive = async () => {
      await swipe(page, order, { from: 300, to: 40 });
      await page.getByRole("button", { name: "Archive" }).tap();
    };
    expectErrors(/503/);
    await control({
      operations: { OrderArchivedStateUpdate: { status: 503, times: 1, delay: 1000 } },
    });
    await archive();
    await page.getByTestId("Toast").getByText("Something went wrong").waitFor();
    await archive();
    await order.waitFor({ state: "detached" });

    await page.getByRole("button", { name: "More", exact: true }).tap();
    await page.getByText("Archived orders").tap();
    const archived = page.getByTestId("archived_deliveries").getByRole("link", { name: /^Velvet Meridian/ });
    await archived.tap();
    await page.getByRole("button", { name: "More for this order" }).tap();
    await page.getByText("Take out of the archive").tap();
    await page.goBack();
    await archived.waitFor({ state: "detached" });
    await page.goBack();
    await order.waitFor();
  },
);

journey(
  "notices about the orders open above them, and stay away once cleared",
  "/orders",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    // Where they come too late for the first visit, they wait for the next one.
    await page.waitForLoadState("networkidle");
    await page.getByRole("tab", { name: "Home" }).tap();
    await page.getByRole("tab", { name: "Orders" }).tap();
    await page.getByRole("button", { name: /Show all 2 notices/ }).tap();
    await page.getByText("The carrier doesn’t find your door", { exact: false }).waitFor();
    await page.getByRole("button", { name: "Clear all" }).tap();
    await page.getByText("Needs your attention").first().waitFor({ state: "detached" });
    const answered = page.waitForResponse((answer) =>
      Boolean(answer.request().postData()?.includes("OrdersNotifications")),
    );
    await page.reload();
    await answered;
    await page.getByText("Past orders").waitFor();
    await page.getByText("Needs your attention").waitFor({ state: "detached" });
  },
);

journey("a finger over the stars of an order opens its review once", "/orders", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.getByText("How do you like it?").waitFor();
  await swipe(page, page.getByTestId("Star1"), { from: 5, to: 100 });
  await page.getByText("Item 1 of 2").waitFor();
  await page.getByRole("button", { name: "Close" }).tap();
  await page.getByText("Item 1 of 2").waitFor({ state: "detached" });
});

journey("a receipt adds up, and can be kept", "/order/1", async ({ page }) => {
  await getStarted(page);
  await page.getByText("Receipt", { exact: true }).tap();
  await page.getByText("Tovo Cash offer").first().waitFor();
  const [file] = await Promise.all([
    page.waitForEvent("download"),
    page.getByRole("button", { name: "Share the receipt" }).tap(),
  ]);
  assert.match(file.suggestedFilename(), /^order_receipt_1\./);
});

journey(
  "a late order is made good, to a shopper who adds a card for it",
  "/order/3",
  async ({ page, control }) => {
    await signInAsKnownShopper(page);
    const answerWith = (fields: object) => control({ fields });
    await answerWith({ "Query.payPaymentCards": { nodes: [] } });
    await page.getByText("Late? Claim $5.00 in Tovo Cash").tap();
    await page.getByRole("button", { name: "Add a payment card" }).tap();
    await page.getByLabel("Card number").fill("4242424242424242");
    await page.getByLabel("Expiry").pressSequentially("349");
    await page.getByLabel("Security code").fill("987");
    await page.getByLabel("Name on card").fill("Maya Lindqvist");
    await answerWith({});
    await page.getByRole("button", { name: "Save card" }).tap();

    await page.getByRole("button", { name: "Claim $5.00", exact: true }).tap();
    await page.getByText("Late, and made good").waitFor();
    await page.getByText("Late? Claim").waitFor({ state: "detached" });
    await page.reload();
    await page.getByText("Late, and made good").tap();
    await page.getByText("you got $5.00 in Tovo Cash").waitFor();
  },
);

journey("something that was delivered goes back, for a reason", "/order/1", async ({ page }) => {
  await getStarted(page);
  await page.getByRole("button", { name: "Start a return" }).tap();
  await page.getByRole("checkbox").first().tap();
  await page.getByRole("button", { name: "Ask for the return" }).tap();
  await page.getByText("Please say why.").waitFor();
  await page.getByTestId("return-reason-select").tap();
  await page.getByText("It’s too small").tap();
  await page.getByTestId("return-financial-summary-item-total").waitFor();
  await page.getByRole("button", { name: "Ask for the return" }).tap();
  await page.getByTestId("return-card-button").tap();
  await page.getByText("Reason: too small").waitFor();
});

journey("a delivered order is reviewed, and the product shows it", "/order/1", async ({ page }) => {
  await getStarted(page);
  await page.getByRole("button", { name: "Write a review" }).tap();
  await page.getByRole("button", { name: "4 out of 5 stars" }).tap();
  await page.getByTestId("review-text").fill("Warm, and they survived the dog.");
  await page.getByRole("button", { name: "Send review" }).tap();
  await page.getByText("Thank you!").waitFor();
  await page.getByRole("button", { name: "Done" }).tap();
  await page.getByRole("button", { name: "Edit review" }).waitFor();

  await page.goto(new URL("/p/100102", page.url()).href);
  const all = page.getByRole("button", { name: "See all reviews" });
  await page.mouse.move(200, 400);
  while (!(await all.isVisible())) await page.mouse.wheel(0, 300);
  await all.tap();
  await page.getByTestId("reviews_filters_sortBy").tap();
  await page.getByRole("radio", { name: "Newest first" }).tap();
  await page.getByRole("button", { name: "Show reviews" }).tap();
  await page.getByTestId("review-item").getByText("Warm, and they survived the dog.").first().waitFor();
});

journey("connected mailboxes bring their orders by themselves", "/", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.getByTestId("feed").getByText("Picked for you").waitFor();
  await scrollToAnnouncement(page);
  const card = page.getByTestId(announcementButton).filter({ hasText: "Orders from elsewhere?" });
  await card.getByRole("button", { name: "Dismiss" }).tap();
  await card.waitFor({ state: "detached" });

  // Who didn't want to on home is asked again above the orders.
  await page.goto(new URL("/orders", page.url()).href);
  await page.getByText("Bought something elsewhere?").tap();
  const [outlook] = await Promise.all([
    page.waitForEvent("popup"),
    page.getByRole("button", { name: "Connect Outlook" }).tap(),
  ]);
  await outlook.getByText("Continue as").click();
  await page.getByTestId("Toast").getByText("Your mailbox is connected").waitFor();
  await page.getByText("Bought something elsewhere?").waitFor({ state: "detached" });
  await page.getByRole("button", { name: /^Nordlin Thread/ }).waitFor();

  await page.goto(new URL("/connect_account/gmail_or_outlook", page.url()).href);
  await page.getByRole("link", { name: "Connect Gmail" }).tap();
  await page.getByTestId("Toast").getByText("Your mailbox is connected").waitFor();
});

journey("a package that was followed by its number can be deleted", "/orders", async ({ page }) => {
  await signInAsKnownShopper(page);
  // Home, which lies below, has it too.
  const parcel = page.getByRole("button", { name: /^Grandma’s quilt/ });
  await parcel.tap();
  await page.getByText("PG-220-8841").waitFor();
  await page.getByRole("button", { name: "More for this package" }).tap();
  await page.getByText("Delete", { exact: true }).tap();
  await page.getByText("Delete this package?").waitFor();
  await page.getByRole("button", { name: "Delete", exact: true }).tap();
  await parcel.waitFor({ state: "detached" });
  await page.getByText("Past orders").waitFor();
});

journey("what was bought before is bought again with one press", "/orders", async ({ page }) => {
  await signInAsKnownShopper(page);
  const shelf = page.getByTestId("BuyAgainSection");
  await shelf.getByRole("button", { name: "Add to cart" }).first().dblclick();
  // Beside the three that they had left at another store.
  await page
    .getByRole("button", { name: "Cart", exact: true })
    .getByText("4", { exact: true })
    .first()
    .waitFor();

  await shelf.getByText("See all").tap();
  const all = page.getByTestId("buy_again_products");
  await all.getByText("Alder Cashmere Gloves").tap();
  await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
  await page.goBack();
  // One page opened, not two.
  await page.getByTestId("ADD_TO_CART_BUTTON").waitFor({ state: "detached" });
  await all.getByText("Alder Cashmere Gloves").waitFor();
});

journey("a store's menu leads to what was ordered there", "/store/1006", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.getByRole("button", { name: "More about this store" }).tap();
  await page.getByTestId("OVERFLOW_MENU").getByText("Your orders").tap();
  await page.getByTestId("order_history").getByTestId("OrderHistoryItemOrder").tap();
  await page.getByText("Receipt", { exact: true }).waitFor();
});

journey(
  "the history holds all orders, also those that come page by page",
  "/orders",
  async ({ page, control }) => {
    await signInAsKnownShopper(page);
    const answerWith = (fields: object) => control({ fields });
    // The orders tab as a feed, whose menu leads there.
    await answerWith({ "EnabledFlags.experiments": ["e_497c67b7=v_0b98f90f"] });
    await page.reload();
    await page.getByText("Your last orders").waitFor();
    await answerWith({});
    await page.getByRole("button", { name: "More", exact: true }).tap();
    await page.getByText("Order history").tap();

    const history = page.getByTestId("order_history");
    await history.waitFor();
    const last = history.getByText("Low Hum Audio");
    while (!(await last.isVisible())) {
      await page.mouse.move(200, 400);
      await page.mouse.wheel(0, 600);
      await page.waitForTimeout(50);
    }
    await last.tap();
    await page.getByText("Receipt", { exact: true }).waitFor();
  },
);
