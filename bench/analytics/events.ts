import { writeSync } from "node:fs";
import { CountryCode } from "@app/schema";
import { payloadBuilders } from "@/analytics/buyerEvents/payloadBuilders";
import { reportBuyerEvent } from "@/analytics/buyerEvents/reporter";
import {
  dataSharingOptOutSignal,
  dataSharingQueryCompleted,
  jurisdictionQueryCompleted,
  jurisdictionSignal,
} from "@/analytics/consent";
import { analyticsSharedPayload } from "@/analytics/payload/sharedPayload";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { PageType } from "@/analytics/vocabulary";
import { initializeObservability } from "@/app/initializeObservability";

const EVENTS = 10_000;
const page = { pageType: PageType.TovoHome, pageValue: undefined, pageViewUuid: "5fa2ccb2-6005-4c90" };

/** What a product reports that scrolls into view. */
const impressions = Array.from({ length: EVENTS }, (_, index) => ({
  type: "entity_recommendation_impressions" as const,
  entityType: "product",
  entityId: `${index}`,
  variantId: index * 10 + 1,
  brokerId: "1008",
  corvaneRezeId: 5008,
  feedId: "home",
  sectionId: "picked_for_you",
  sectionFormat: "ListSection",
  sectionYPos: 2,
  xPos: index % 2,
  yPos: index,
  absoluteYPos: index + 4,
  algorithmId: "similar-buyers",
  algorithmScore: 0.87,
  algorithmVersion: "12",
  displayOptions: ["TITLE", "PRICE"],
  impressionId: `5fa2ccb2-6005-4c90-picked_for_you-product-${index}`,
  isReferral: false,
  mediaUrl: `https://cdn.example/products/${index}.jpg`,
}));

const PORTION = 50;

/** Reports them in portions. Between two, what is ready to be sent goes out. */
async function timeOf(report: (event: (typeof impressions)[number]) => void) {
  const start = performance.now();
  for (let first = 0; first < EVENTS; first += PORTION) {
    for (const event of impressions.slice(first, first + PORTION)) report(event);
    await new Promise(setImmediate);
  }
  return performance.now() - start;
}

test("reporting events", async () => {
  const answer = {
    ok: true,
    status: 200,
    headers: new Headers(),
    json: async () => ({}),
    text: async () => "{}",
  };
  const requests = jest.fn(async () => answer as unknown as Response);
  globalThis.fetch = requests;
  initializeObservability();
  await analyticsSharedPayload.prepare;
  analyticsSharedPayload.setUser({ userId: 42, tovoAccountUuid: "c9ca8d99-ddc5", email: "ada@example.com" });
  jurisdictionSignal.value = CountryCode.US;
  dataSharingOptOutSignal.value = false;
  jurisdictionQueryCompleted.value = true;
  dataSharingQueryCompleted.value = true;

  const times: number[][] = [[], [], []];
  for (let round = 0; round < 15; round++) {
    times[0]?.push(await timeOf((event) => JSON.stringify(event)));
    times[1]?.push(await timeOf((event) => analyticsReporter.reportEvent(event, { page })));
    times[2]?.push(
      await timeOf((event) => reportBuyerEvent(() => payloadBuilders.entityImpression(event), page)),
    );
  }
  // Otherwise less was measured than reporting them.
  expect(requests.mock.calls.length).toBe((15 * 2 * EVENTS) / PORTION);

  const [text = 0, events = 0, buyerEvents = 0] = times.map((rounds) => Math.min(...rounds));
  const print = (name: string, time: number) =>
    writeSync(
      1,
      `reporting ${EVENTS} ${name}, against making JSON text of them: ${(time / text).toFixed(2)}\n`,
    );
  print("events", events);
  print("buyer events", buyerEvents);
});
