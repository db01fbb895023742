import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { useActions } from "./hooks";
import { produceEventBusEvent, useEventBusConsumer } from "@/core/eventBus";
import { useState } from "react";
import { act } from "react";

function Counter() {
  const [n, setN] = useState(0);
  useEventBusConsumer({ eventIds: ["order_deleted", "tracker_deleted"], observer: (_p, id) => setN(n + (id === "order_deleted" ? 1 : 10)) });
  return <Text>{`n ${n}`}</Text>;
}
test("x", async () => {
  await render(<Counter />);
  await act(async () => { produceEventBusEvent("order_deleted", { orderId: "1" }); });
  await act(async () => { produceEventBusEvent("tracker_deleted", { trackerId: "1" }); });
  expect(screen.getByText("n 11")).toBeTruthy();
});
