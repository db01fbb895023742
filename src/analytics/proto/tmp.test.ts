/*
 * Runs a screen view and a tap through InternalAnalytics and ProtoAnalyticHandler, prints what a
 * local server says it received, then times tracking against plain JSON serialization. It holds no
 * expectations: the console output is the result, and the test fails if nothing listens on port
 * 4377.
 */
import { InternalAnalytics } from "@/observability/facets/InternalAnalytics";
import { Proto } from "./envelope/messages";
import { ProtoAnalyticHandler } from "./ProtoAnalyticHandler";
const http = require("node:http");
// Puts fetch on top of node:http, resolving once the whole body has arrived. It takes http URLs;
// an https one makes http.request throw, which rejects the promise.
globalThis.fetch = ((url: string, init: any = {}) => new Promise((resolve, reject) => {
  const r = http.request(url, { method: init.method ?? "GET", headers: Object.fromEntries(init.headers ?? []) }, (res: any) => {
    let body = ""; res.on("data", (d: any) => { body += d; }); res.on("end", () => resolve(new Response(body, { status: res.statusCode, headers: res.headers })));
  }); r.on("error", reject); r.end(init.body);
})) as never;
const application = { name: "Tovo", os: "ios", buildVersion: "1.2.3" } as never;
test("live", async () => {
  const handler = new ProtoAnalyticHandler({ environment: "production", application, httpOptions: { headers: () => ({ "User-Agent": "Tovo App/1" }) } });
  const a = new InternalAnalytics({ environment: "production", application, devOptions: { handlersDisabled: false }, handlers: [handler] });
  a.trackScreenView({ screenName: "Home" });
  a.trackUserInteraction({ screenName: "Home", interactionType: "tap" });
  a.flush();
  // The flush is not awaited, so the requests get a second to arrive before the server is asked.
  await new Promise((r) => setTimeout(r, 1000));
  const got = await (await fetch("http://localhost:4377/control/received?path=/produce")).text();
  console.log(got.slice(0, 5000));
  const fields = Object.fromEntries(Array.from({ length: 60 }, (_, i) => [`someFieldName${i}`, null]));
  const events = Array.from({ length: 10000 }, () => Proto.createBuyerEvent(fields));
  // The events are built before the clock starts, so their construction does not count. The clock
  // is reset between the two measurements.
  let t = performance.now();
  for (const e of events) a.track(e);
  const track = performance.now() - t; t = performance.now();
  JSON.stringify(events); const str = performance.now() - t;
  console.log({ track, str });
});
