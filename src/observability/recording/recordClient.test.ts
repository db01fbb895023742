import { MobileObservabilityClient } from "../client";
import { InternalAnalytics } from "../facets/InternalAnalytics";
import { createRecordingFactories } from "./factories";
import { recordClient } from "./recordClient";
import { sampleStartOptions } from "./samples";

test("a live client goes on working while its calls are recorded", () => {
  const handler = createRecordingFactories({ record: () => jest.fn() }).analyticsHandler();
  const client = new MobileObservabilityClient().bindAnalytics(
    new InternalAnalytics(sampleStartOptions({ handlers: [handler] })),
  );
  const recorded = recordClient(
    {
      wrap: (target, method) => jest.spyOn(target as Record<string, () => void>, method) as jest.Mock,
      clear: (recording) => recording.mockClear(),
    },
    client,
  );
  expect(Object.keys(recorded)).toHaveLength(25);

  client.analytics.track({ a: 1 });
  client.analytics.flush();
  expect(recorded.track.mock.calls).toEqual([[{ a: 1 }]]);
  expect(recorded.flushAnalytics).toHaveBeenCalledTimes(1);
  expect(recorded.flushMeter).not.toHaveBeenCalled();
  expect(handler.handleEvent).toHaveBeenCalledTimes(1);

  recorded.clearRecordings();
  expect(recorded.track).not.toHaveBeenCalled();
});
