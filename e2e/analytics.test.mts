import assert from "node:assert/strict";
import { uniqBy } from "es-toolkit";
import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { patience } from "./runningApp.mts";
import { signInAsKnownShopper } from "./shopper.mts";

interface Received {
  at: number;
  path: string;
  operation?: string;
  refused?: number;
  body: unknown;
}

interface QuilletEvent {
  schemaId: string;
  payload: Record<string, unknown>;
  metadata: { clientMessageId: string; eventCreatedAtMs: number; userAgent: string };
}

interface Envelope {
  source: string;
  client: {
    message: { id: string; createdAt: string; sentAt: string };
    native: { screenName: string };
    tokens: { pageViewToken: string };
  };
  user: { deviceInstall: { id: string } };
  payload: {
    eventType: string;
    buyer: { userIdentities: { tovoUserId: { userId: string } }[] };
    buyerConsents: { consentType: string }[];
    tovo: { appUserActivityEvent: { activityTransition: string } | null };
  };
}

const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

/**
 * What the collectors have taken from this browser, each kind in the order of its coming. What was on its way when a
 * page was left may come again, since nobody heard the answer: an event counts once, by its id.
 */
async function collect(page: Page, server: string) {
  const requests: Received[] = await (await fetch(`${server}/control/received`)).json();
  const device = await stored(page, "deviceId");
  const taken = (path: string) => requests.filter((request) => request.path === path && !request.refused);
  const events = taken("/unstable/produce_batch")
    .flatMap(({ body }) => (body as { events: QuilletEvent[] }).events)
    .filter(({ payload }) => payload.deviceId === device);
  const buyerEvents = taken("/produce")
    .flatMap(({ at, body }) => (body as Envelope[]).map((envelope) => ({ at, ...envelope })))
    .filter(({ user }) => user.deviceInstall.id === device);
  const once = {
    events: uniqBy(events, ({ metadata }) => metadata.clientMessageId),
    buyerEvents: uniqBy(buyerEvents, ({ client }) => client.message.id),
  };
  return {
    ...once,
    requests,
    repeats: events.length + buyerEvents.length - once.events.length - once.buyerEvents.length,
    metrics: taken("/v1/metrics").map(({ body }) => JSON.stringify(body)),
  };
}

type Collected = Awaited<ReturnType<typeof collect>>;

/** The app holds its events for some seconds, to send them together. */
async function collectUntil(page: Page, server: string, isEnough: (collected: Collected) => boolean) {
  for (const began = Date.now(); Date.now() - began < patience; ) {
    const collected = await collect(page, server);
    if (isEnough(collected)) return collected;
    await new Promise((done) => setTimeout(done, 300));
  }
  throw new Error("The events have not reached the collectors");
}

const openTab = async (page: Page, name: string) => {
  await page.getByRole("tab", { name }).click();
  await page.getByRole("tab", { name, selected: true }).waitFor();
};

const transitionsOf = ({ buyerEvents }: Collected) =>
  buyerEvents.flatMap(({ payload }) => payload.tovo.appUserActivityEvent?.activityTransition ?? []);

const consentsOf = ({ payload }: Envelope) =>
  payload.buyerConsents.map(({ consentType }) => consentType.replace("USER_CONSENT_TYPE_", ""));

journey("what a user does is told once, in order, and with its page", "/", async ({ page, server }) => {
  await page.getByRole("button", { name: "Get started" }).click();
  await page.getByTestId("feed").getByText("Picked for you").first().waitFor();
  await openTab(page, "Categories");
  await page.reload();
  await openTab(page, "Home");
  const collected = await collectUntil(
    page,
    server,
    (found) => transitionsOf(found).length === 3 && found.events.at(-1)?.payload.pageType === "tovo_home",
  );
  const { events, buyerEvents, metrics } = collected;

  const told = events.filter(({ schemaId }) => /^(user_activity|page_load)\//.test(schemaId));
  assert.deepEqual(
    told.map(({ schemaId, payload }) => [
      schemaId.split("/")[0],
      payload.pageType,
      payload.activityTransition ?? payload.previousPageType,
    ]),
    [
      ["user_activity", "unknown", "app_launch"],
      ["page_load", "smart_onboarding_splash", undefined],
      ["page_load", "smart_onboarding_get_started", "smart_onboarding_splash"],
      ["page_load", "tovo_home", "smart_onboarding_get_started"],
      ["page_load", "category", "tovo_home"],
      ["user_activity", "category", "inactive"],
      ["user_activity", "unknown", "app_launch"],
      ["page_load", "tovo_home", undefined],
    ],
  );
  const firstLaunch = events.find(({ payload }) => payload.interactionType === "first_launch");
  assert.equal(firstLaunch?.payload.pageType, "app_boot");
  const userId = await stored(page, "lastSignedInUserId");
  for (const { payload, metadata } of told.slice(1)) {
    assert.equal(String(payload.userId), userId);
    assert.match(metadata.userAgent, /^Tovo App\//);
  }

  assert.deepEqual(transitionsOf(collected), ["app_launch", "inactive", "app_launch"]);
  const home = told.find(({ payload }) => payload.pageType === "tovo_home");
  const seen = buyerEvents.find(({ payload }) => payload.eventType === "BUYER_EVENT_TYPE_ENTITY_IMPRESSION");
  assert.equal(seen?.source, "EVENT_APP_TOVO");
  assert.equal(seen.client.native.screenName, "tovo_home");
  assert.equal(seen.client.tokens.pageViewToken, home?.payload.pageViewUuid);
  assert.ok(seen.client.message.createdAt <= seen.client.message.sentAt);
  assert.equal(seen.payload.buyer.userIdentities[0]?.tovoUserId.userId, userId);
  assert.deepEqual(consentsOf(seen), ["ANALYTICS", "PREFERENCES", "MARKETING", "SALE_OF_DATA"]);
  assert.match(metrics.join(), /PerformanceNavigationToInteractiveInferred/);
});

journey(
  "home tells again what the user sees on coming back, and not what lies beside it",
  "/",
  async ({ page, server }) => {
    await signInAsKnownShopper(page);
    await page.getByTestId("MERCHANT_CARD_TOUCHABLE").first().tap();
    await page.getByRole("button", { name: "Search in this store" }).waitFor();
    await page.goBack();
    // Home may have been in sight before, as soon as they were signed in.
    const sinceLaunch = ({ events }: Collected) =>
      events.slice(events.findLastIndex(({ payload }) => payload.activityTransition === "app_launch"));
    // A swipe would bring in a button for the package.
    const seen = (found: Collected) =>
      sinceLaunch(found).flatMap(({ payload }) => (payload.entityId === "9001" ? payload.entityType : []));
    const collected = await collectUntil(
      page,
      server,
      (found) => seen(found).filter((type) => type === "delivery").length === 2,
    );
    assert.deepEqual(seen(collected), ["delivery", "delivery"]);
  },
);

journey("nothing of home counts as seen while it is lifted off the cart", "/", async ({ page, server }) => {
  // Phones have none, and measure also what home cuts off at its end.
  await page.addInitScript(() => Reflect.deleteProperty(globalThis, "IntersectionObserver"));
  await signInAsKnownShopper(page);
  await page.getByText("Picked for you").first().waitFor();
  await page.getByRole("button", { name: "Cart", exact: true }).tap();
  const { events } = await collectUntil(page, server, (found) =>
    found.events.some(({ schemaId }) => schemaId.startsWith("cart_line_item_impression/")),
  );
  const inCart = events.filter(({ payload }) => payload.pageType === "cart_list");
  assert.deepEqual(
    inCart.flatMap(({ payload }) => (payload.feedId ? payload.sectionId : [])),
    [],
  );
});

journey(
  "collectors that fail, ask for patience or are slow lose no event, and the user sees nothing of it",
  "/",
  async ({ page, server, expectErrors, control }) => {
    expectErrors(/429|503/);
    await control({ collectors: { status: 503, times: 2 } });
    await page.getByRole("button", { name: "Get started" }).click();
    await openTab(page, "Categories");
    await collectUntil(page, server, ({ requests }) => requests.some(({ refused }) => refused === 503));
    await control({ collectors: { status: 429, retryAfter: 1, times: 3 } });
    await openTab(page, "Home");
    await collectUntil(page, server, ({ requests }) => requests.some(({ refused }) => refused === 429));
    await control({ collectors: { delay: 2000 } });
    await openTab(page, "Categories");

    const pages = ({ events }: Collected) =>
      events.filter(({ schemaId }) => schemaId === "page_load/1.0").map(({ payload }) => payload.pageType);
    const collected = await collectUntil(
      page,
      server,
      (found) => pages(found).length === 6 && transitionsOf(found).length === 1,
    );
    await control({ collectors: null });
    assert.equal(collected.repeats, 0, "An event came twice");
    assert.deepEqual(pages(collected).sort(), [
      "category",
      "category",
      "smart_onboarding_get_started",
      "smart_onboarding_splash",
      "tovo_home",
      "tovo_home",
    ]);
  },
);

journey("buyer events wait for the user's consent, and tell it", "/", async ({ page, server, control }) => {
  await page.getByRole("button", { name: "Get started" }).waitFor();
  await collectUntil(page, server, (found) => transitionsOf(found).length === 1);
  const delay = 5000;
  await control({
    operations: { UserPrivacySettingsQuery: { delay } },
    fields: { "UserPrivacySettings.dataSharingOptOut": true, "Jurisdiction.countryCode": "DE" },
  });
  await page.reload();
  const { requests, buyerEvents } = await collectUntil(
    page,
    server,
    (found) => transitionsOf(found).length === 3,
  );
  await control({ operations: null, fields: null });

  const asked = requests.findLast(({ operation }) => operation === "UserPrivacySettingsQuery");
  const held = buyerEvents.at(-1);
  assert.ok(asked && held);
  const answeredAt = asked.at + delay;
  assert.ok(held.at >= answeredAt, "An event left before the answer");
  assert.ok(Date.parse(held.client.message.createdAt) >= answeredAt - 100);
  assert.deepEqual(consentsOf(held), ["ANALYTICS", "PREFERENCES"]);
});
