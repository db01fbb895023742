import { journey } from "./journey.mts";

interface Envelope {
  source: string;
  payload: {
    eventType: string;
    buyer: { userIdentities: { tovoUserId: { userId: string } }[] };
    buyerConsents: { consentType: string }[];
  };
}

journey("buyer events reach the collector once it is known who consents", "/", async ({ page, server }) => {
  await page.getByRole("button", { name: "Get started" }).waitFor();
  const userId = await page.evaluate(() => localStorage.getItem("lastSignedInUserId"));

  const { source, payload } = await firstEnvelope(server);
  const found = {
    source,
    eventType: payload.eventType,
    userId: payload.buyer.userIdentities[0]?.tovoUserId.userId,
    consents: payload.buyerConsents.map(({ consentType }) => consentType.replace("USER_CONSENT_TYPE_", "")),
  };
  const expected = {
    source: "EVENT_APP_TOVO",
    eventType: "BUYER_EVENT_TYPE_APP_USER_ACTIVITY",
    userId,
    consents: ["ANALYTICS", "PREFERENCES", "MARKETING", "SALE_OF_DATA"],
  };
  if (JSON.stringify(found) !== JSON.stringify(expected)) {
    throw new Error(`The collector received ${JSON.stringify(found)}, not ${JSON.stringify(expected)}`);
  }
});

/** The app holds its events for some seconds, to send them together. */
async function firstEnvelope(server: string) {
  for (let second = 0; second < 15; second++) {
    const received: { path: string; body?: Envelope[] }[] = await (
      await fetch(`${server}/control/received`)
    ).json();
    const produced = received.find(({ path }) => path === "/produce");
    if (produced?.body?.[0]) return produced.body[0];
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
  throw new Error("No event has reached the collector");
}
