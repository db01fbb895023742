import { act, renderHook } from "@testing-library/react-native";
import { useState } from "react";
import { crashReporter } from "@/platform/crashReporter";
import { observeEventBus, produceEventBusEvent, useEventBusConsumer } from "./eventBus";

test("a consumer hears its ids with the latest render's observer, until it unmounts", async () => {
  const seen = jest.fn();
  const { unmount } = await renderHook(() => {
    const [count, setCount] = useState(0);
    useEventBusConsumer({
      eventIds: ["order_deleted", "tracker_deleted"],
      observer: (payload, id) => {
        seen(payload, id, count);
        setCount(count + 1);
      },
    });
  });
  await act(async () => produceEventBusEvent("order_deleted", { orderId: "1" }));
  await act(async () => produceEventBusEvent("tracker_deleted", { trackerId: "2" }));
  await act(async () => produceEventBusEvent("order_archived", { orderId: "1" }));
  await unmount();
  produceEventBusEvent("order_deleted", { orderId: "3" });
  expect(seen.mock.calls).toEqual([
    [{ orderId: "1" }, "order_deleted", 0],
    [{ trackerId: "2" }, "tracker_deleted", 1],
  ]);
});

test("an observer that throws is reported, and keeps the event from nobody", () => {
  const notify = jest.spyOn(crashReporter, "notify").mockImplementation();
  const other = jest.fn();
  const ends = [
    observeEventBus(["deep_link_to_home"], () => {
      throw new Error("broken");
    }),
    observeEventBus(["deep_link_to_home"], other),
  ];
  produceEventBusEvent("deep_link_to_home");
  expect(other).toHaveBeenCalledTimes(1);
  expect(notify).toHaveBeenCalledTimes(1);
  for (const end of ends) end();
});
