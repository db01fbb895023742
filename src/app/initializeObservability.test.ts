import { waitFor } from "@testing-library/react-native";
import { Proto } from "@/analytics/proto/envelope/messages";
import { type LoggedDebuggingEvent, readEventLog } from "@/core/eventLog";
import { Observability } from "@/observability/client";
import { fakeNetwork } from "@/testing/fakeNetwork";
import { initializeObservability } from "./initializeObservability";

test("a buyer event reaches the collector, and the developer event log while somebody reads it", async () => {
  const requests = fakeNetwork({ "/produce": {} });
  initializeObservability();
  const seen: LoggedDebuggingEvent[] = [];
  const stopReading = readEventLog((entry) => seen.push(entry));

  Observability.analytics.track(
    Proto.createBuyerEvent({ eventType: "BUYER_EVENT_TYPE_CHECKOUT_COMPLETED", order: null }),
  );
  Observability.analytics.track(Proto.createBuyerEvent({}));
  await new Promise(setImmediate);
  stopReading();
  Observability.flush();
  await waitFor(() => expect(requests).toHaveLength(1));

  const [{ headers, sent } = { headers: new Headers(), sent: {} }] = requests;
  expect(headers.get("User-Agent")).toMatch(/^Tovo App\//);
  expect(JSON.stringify(sent)).toContain("BUYER_EVENT_TYPE_CHECKOUT_COMPLETED");
  expect(JSON.stringify(sent)).toContain("EVENT_APP_TOVO");
  const shown = seen.filter(({ type }) => type === "protobuf");
  expect(shown).toMatchObject([
    { title: "checkout_completed", event: { source: "EVENT_APP_TOVO", rawPayload: { type: "object" } } },
  ]);
  expect(shown[0]?.event).not.toHaveProperty("reze");
  expect(seen.map(({ title }) => title)).toContain("proto-ts ProtoProducer: Producing events");
});
