import { writeSync } from "node:fs";
import { CountryCode } from "@app/schema";
import { reportBuyerEvent } from "@/analytics/buyerEvents/reporter";
import { payloadBuilders } from "@/analytics/buyerEvents/payloadBuilders";
import {
  dataSharingOptOutSignal,
  dataSharingQueryCompleted,
  jurisdictionQueryCompleted,
  jurisdictionSignal,
} from "@/analytics/consent";
import type { AppEvent } from "@/analytics/events";
import { analyticsSharedPayload } from "@/analytics/payload/sharedPayload";
import { quilletBatchFlush } from "@/analytics/quillet/pipeline/producer";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { PageType } from "@/analytics/vocabulary";
import { initializeObservability } from "@/app/startObservability";
import { Observability } from "@/observability/client";

const EVENTS = 10_000;
const page = { pageType: PageType.TovoHome, pageValue: undefined, pageViewUuid: "5fa2ccb2-6005-4c90" };

/** What a product reports that scrolls into view. */
const impressions = Array.from({ length: EVENTS }, (_, index) => ({
  type: "entity_recommendation_impressions" as const,
  entityType: "product",
  entityId: `${index}`,
  variantId: `${index}1`,
  brokerId: "1008",
  corvaneRezeId: "5008",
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

/** The fastest of some runs. Between portions, what is ready to be sent goes out. */
async function timeOf(run: (event: (typeof impressions)[number]) => void) {
  let fastest = Number.POSITIVE_INFINITY;
  for (let round = 0; round < 9; round++) {
    const start = performance.now();
    for (let first = 0; first < EVENTS; first += PORTION) {
      impressions.slice(first, first + PORTION).forEach(run);
      await new Promise(setImmediate);
    }
    fastest = Math.min(fastest, performance.now() - start);
  }
  return fastest;
}

test("reporting events", async () => {
  let requests = 0;
  const answer = { ok: true, status: 200, headers: new Headers(), json: async () => ({}), text: async () => "{}" };
  globalThis.fetch = async () => {
    requests += 1;
    return answer as unknown as Response;
  };
  initializeObservability();
  await analyticsSharedPayload.prepare;
  analyticsSharedPayload.setUser({ userId: 42, tovoAccountUuid: "c9ca8d99-ddc5", email: "ada@example.com" });
  jurisdictionSignal.value = CountryCode.US;
  dataSharingOptOutSignal.value = false;
  jurisdictionQueryCompleted.value = dataSharingQueryCompleted.value = true;

  const stringify = await timeOf((event) => JSON.stringify(event));
  const quillet = await timeOf((event) => analyticsReporter.reportEvent(event, { page }));
  console.error(requests);
  const buyer = await timeOf((event) => reportBuyerEvent(() => payloadBuilders.entityImpression(event), page));
  console.error(requests);
  const print = (name: string, time: number) =>
    writeSync(1, `${name}, against their JSON text: ${(time / stringify).toFixed(2)}\n`);
  writeSync(1, `${stringify}\n`);
  print(`reporting ${EVENTS} events`, quillet);
  print(`reporting ${EVENTS} buyer events`, buyer);
});
