process.env.EXPO_PUBLIC_FLAVOUR = "Green";
const { analyticsReporter } = require("./quillet/pipeline/reporter");
const { analyticsSharedPayload } = require("./payload/sharedPayload");
test("x", async () => {
  globalThis.fetch = (async () => ({ ok: true, status: 200, json: async () => ({}) })) as never;
  await analyticsSharedPayload.prepare;
  const events = Array.from({ length: 10000 }, (_, i) => ({ type: "entity_interaction", entityType: "product", entityId: String(i), interactionType: "tap", brokerId: i, pageType: "store", pageViewUuid: "aaaaaaaa-bbbb-cccc-dddd-eeeeeeeeeeee" }));
  for (let r = 0; r < 5; r++) {
    const a = performance.now(); for (const e of events) JSON.stringify(e); const b = performance.now();
    for (const e of events) analyticsReporter.reportEvent(e, { page: { pageType: "store", pageValue: "1", pageViewUuid: "aaaaaaaa-bbbb-cccc-dddd-eeeeeeeeeeee" } });
    const c = performance.now();
    await new Promise((r) => setTimeout(r, 300));
    console.log((b - a).toFixed(1), (c - b).toFixed(1), ((c - b) / (b - a)).toFixed(1));
  }
});
